import { globalSession } from '@/core/session/globalSession';

import type { SearchSuggestion } from '../searchTypes';
import { SearchRow, SearchRowSkeleton } from './SearchRow';

interface Props {
  text: string;
  /** Undefined while none have come, null after a failure. */
  suggestions: SearchSuggestion[] | null | undefined;
  /** `position` counts from 0. */
  onPress: (suggestion: SearchSuggestion, position: number) => void;
  /** Searches for the text as it stands. */
  onSearch: () => void;
}

/** Suggestions for the text that is being typed. */
export function Suggestions({ text, suggestions, onPress, onSearch }: Props) {
  return (
    <>
      <SearchRow name={`See all results for “${text.trim()}”`} onPress={onSearch} />
      {suggestions === undefined && (
        <>
          <SearchRowSkeleton />
          <SearchRowSkeleton />
          <SearchRowSkeleton />
        </>
      )}
      {suggestions?.map((suggestion, position) => {
        const { type, id, name, image_url: image, username } = suggestion;
        const isFromFeed = type === 'Feed';
        return (
          <SearchRow
            key={`${type} ${id}`}
            name={name}
            // Posts have none.
            image={isFromFeed ? image || undefined : (image ?? null)}
            detail={isFromFeed ? username && `@${username}` : type}
            term={text.trim()}
            // Posts about the same thing differ in how they begin.
            isFromStart={isFromFeed}
            isPerson={suggestion.record_type === 'User'}
            isRound={isFromFeed || type === globalSession.CUISINE}
            onPress={() => onPress(suggestion, position)}
          />
        );
      })}
    </>
  );
}
