/*
 * Runs a tag field: typed text passes through a debounced search into suggestions, and a picked
 * suggestion joins the tags and empties the field. Each search gets its own abort signal, so a
 * late answer can't overwrite what newer typing brought.
 */
import { useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { apiEndpoints } from '@/core/net/endpoints';
import { listOf, text as aText } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { useLatestOnly } from '@/core/paging/latestOnly';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { useDebounce } from '@/core/util/debounce';
import { showToastMessage } from '@/core/util/toast';

const MOST_TAGS = 5;
const SEARCH_PAUSE_MS = 400;

/** Searches tags while one types, and keeps those that were chosen. */
export function useTagPicker(savedTags: readonly string[] = []) {
  const [text, setText] = useState('');
  const [suggestions, setSuggestions] = useState<readonly string[]>([]);
  // The last of the saved ones is what their owner was still typing.
  const [tags, setTags] = useState(savedTags[0] ? savedTags.slice(0, -1) : []);
  const turns = useLatestOnly();

  const search = useDebounce(async (term: string) => {
    const signal = turns.next();
    // An empty term clears the list without a request; the turn taken above still replaces the
    // previous one.
    if (!term) {
      setSuggestions([]);
      return;
    }
    const { status, data } = await getRequestCall(
      apiEndpoints.SEARCH_TAGs,
      { search_query: term },
      'v1/',
      { read: listOf(aText), signal },
    );
    // Must come before any state is set, since an aborted search may still get this far.
    if (signal.aborted) return;
    const found = data ?? [];
    // The typed term is offered first unless already found: 'tea' with ['teapot'] gives ['tea',
    // 'teapot']. After a failed request it is not added.
    setSuggestions(status && !found.includes(term) ? [term, ...found] : found);
    if (!status) return;
    void combinedEvents('post_tag_searched', {
      Search_term: term,
      Result_tags_count: found.length,
    });
  }, SEARCH_PAUSE_MS);

  const type = (typed: string) => {
    setText(typed);
    // Stops the running search at once rather than after the pause, during which its answer could
    // still land.
    turns.stop();
    search(typed);
  };

  const add = (tag: string, place: 'first' | 'last') => {
    // Checked before duplicates, so with five tags even a repeated one brings up the alert. Below
    // the limit, a duplicate changes nothing.
    if (tags.length >= MOST_TAGS) {
      showToastMessage({
        type: AlertType.Error,
        title: strings.lblAlert,
        message: strings.errorMaxFiveTag,
      });
    } else if (!tags.includes(tag)) {
      setTags(place === 'first' ? [tag, ...tags] : [...tags, tag]);
      setSuggestions([]);
      type('');
    }
  };

  return {
    text,
    suggestions,
    tags,
    type,
    choose: (tag: string) => add(tag, 'first'),
    /** The keyboard's "done" takes the first suggestion. */
    finish: () => suggestions[0] && add(suggestions[0], 'last'),
    remove: (tag: string) => setTags(tags.filter((one) => one !== tag)),
  };
}
