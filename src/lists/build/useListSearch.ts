import { useEffect, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { Page } from '@/core/paging/page';
import { usePagedList } from '@/core/paging/usePagedList';
import { useDebounce } from '@/core/util/debounce';

import { listDraft } from '../draft';
import { findRestaurant, toSearchRow } from '../draftRules';
import type { ListSearchRestaurant } from '../types';
import { searchForList } from './listSearch';

const PAUSE_MS = 1000;

/** One row for each. */
export const keyOfRow = ({ restaurant_id: id, place_id: placeId }: ListSearchRestaurant): string =>
  id === undefined ? `place ${placeId}` : `restaurant ${id}`;

/**
 * Restaurants to put in a list. While nothing is searched for, those that it held at first lead. The
 * newest text decides what shows, and what was found before stays until there is an answer.
 */
export function useListSearch(slug: string | undefined, listId: number | undefined) {
  const [begunWith] = useState(() => listDraft(slug).begunWith.restaurants);
  const [rows, setRows] = useState<readonly ListSearchRestaurant[]>(() =>
    begunWith.map(toSearchRow),
  );
  const [text, setText] = useState('');
  const [query, setQuery] = useState('');
  const search = useDebounce(setQuery, PAUSE_MS);

  async function findKnown(signal: AbortSignal): Promise<Page<ListSearchRestaurant> | null> {
    const found = await searchForList(query, { list_id: listId ?? '' }, signal);
    if (!found) return null;
    const { restaurants, from_places: isFromPlaces } = found;
    void combinedEvents('list_restaurant_searched', {
      Search_term: query,
      Result_count: restaurants.length,
    });
    const leading = query === '' ? begunWith : [];
    return {
      items: [
        ...leading.map(toSearchRow),
        ...restaurants.filter((row) => !findRestaurant(leading, row)),
      ],
      hasNextPage: isFromPlaces === false && query !== '',
    };
  }

  async function findPlaces(signal: AbortSignal): Promise<Page<ListSearchRestaurant> | null> {
    const found = await searchForList(query, { from_places: true }, signal);
    if (!found) return null;
    void combinedEvents('google_places_requested', {
      Content_type: 'List',
      Search_text: query,
      Reccos_received_count: found.restaurants.length,
    });
    const { restaurants: picked } = listDraft(slug);
    return {
      items: found.restaurants.filter((row) => !findRestaurant(picked, row)),
      hasNextPage: false,
    };
  }

  const { items, loading, failed, hasNextPage, loadNext } = usePagedList({
    query,
    keyOf: keyOfRow,
    load: (page, signal) => (page === 1 ? findKnown(signal) : findPlaces(signal)),
  });
  const isSearching = loading === 'first';
  if (!isSearching && !failed && items !== rows) setRows(items);

  return {
    text,
    /** What the rows were found by. */
    query,
    changeText: (typed: string) => {
      setText(typed);
      search(typed);
    },
    rows,
    isLoading: useLingering(isSearching, PAUSE_MS),
    /** There is nothing to show, until `retry` asks again. */
    hasFailed: failed && rows.length === 0,
    retry: loadNext,
    /** Places of the map service follow when somebody asks for them. */
    canLoadMore: query !== '' && !isSearching && hasNextPage,
    isLoadingMore: loading === 'next',
    loadMore: loadNext,
  };
}

/** True while it is on, and for a moment after. */
function useLingering(isOn: boolean, ms: number): boolean {
  const [isOver, setIsOver] = useState(!isOn);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(!isOn), isOn ? 0 : ms);
    return () => clearTimeout(timer);
  }, [isOn, ms]);
  return isOn || !isOver;
}
