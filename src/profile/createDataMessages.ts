/*
 * Builds the texts for all tabs at once, with the person's name filled in, so that a caller picks
 * its tab from the record.
 */
import type { Profile, ProfileTab } from './types';

/** What somebody's profile says while there is nothing to show on a tab. */
export function createDataMessages({
  name,
  profile,
}: Profile): Record<ProfileTab, { heading: string; subheading: string }> {
  // An empty display name falls back to `name` too, not just a missing one.
  const who = profile?.display_name || name;
  // `later('questions')` gives "Once they do, their questions will show up here."
  const later = (what: string) => `Once they do, their ${what} will show up here.`;
  return {
    question: {
      heading: `${who} hasn't asked any questions yet.`,
      subheading: later('questions'),
    },
    list: {
      heading: `${who} hasn't created any lists yet.`,
      subheading: later('recommendations'),
    },
    simple_post: {
      heading: `${who} hasn't created any posts yet.`,
      subheading: later('recommendations'),
    },
    comments: {
      heading: `${who} hasn't posted any comments yet.`,
      subheading: later('comments'),
    },
  };
}
