/*
 * Loads the people suggested for following and keeps them in one pager for the whole app, so a
 * strip that is mounted again finds them there. The hook starts the load when needed and redraws
 * its component as the pager changes. Forgetting the people, also at the end of a session, stops
 * the pager.
 */
import { useEffect } from 'react';

import { apiEndpoints } from '@/core/net/endpoints';
import { id, listOf, needed, or, personName, record, text, type Read } from '@/core/net/records';
import { getRequestCall } from '@/core/net/requests';
import { createPager, type PagedList } from '@/core/paging/pager';
import { onSessionEnd } from '@/core/session/sessionEnd';
import { useWatched } from '@/platform/watched';

export type SuggestedPerson = Read<typeof readPerson>;
const readPerson = record({
  id: needed(id),
  display_name: or(personName, ''),
  username: or(personName, ''),
  image_url: text,
});

/** Kept outside the strip, which goes whenever it is scrolled out of view. */
const people = createPager<SuggestedPerson>({ keyOf: (person) => person.id });
people.use(async (_page, signal) => {
  const { data } = await getRequestCall(apiEndpoints.SUGGEST_PEOPLE, {}, 'v1/', {
    read: listOf(readPerson),
    signal,
  });
  if (!data) return null;
  // People without a display name or username are left out; a name of mere spaces counts as none,
  // since it trims to nothing.
  const items = data.filter((person) => person.display_name.trim() && person.username.trim());
  return { items, hasNextPage: false };
});

/** The next visit of the feed has others. */
export const forgetSuggestedPeople = (): void => people.stop();
onSessionEnd(forgetSuggestedPeople);

export function useSuggestedPeople(): PagedList<SuggestedPerson> {
  useEffect(() => {
    // An answer says that no page follows, so even an empty one is not asked for again at each
    // mount.
    const { hasNextPage, items } = people.current();
    if (hasNextPage && items.length === 0) void people.reload();
  }, []);
  return useWatched(people);
}
