import { DeeplinkType, type DeeplinkKind } from '@/core/tables/enums';

export interface SharedRecord {
  /** The list's title, as its `share_message_content` has it. */
  title?: string | null;
  type: DeeplinkKind;
  /** Whether the one who shares made the record. */
  isCreator?: boolean;
  creatorName?: string;
  creatorUsername?: string;
  /** The record's `deep_link_url`. */
  link?: string | null;
}

/** What friends outside the app read with the link to a post, list or question. Empty for anything else. */
export function CreateSingularLink({
  title,
  type,
  isCreator = false,
  creatorName = '',
  creatorUsername = '',
  link,
}: SharedRecord): string {
  const creator = `${creatorName} (@${creatorUsername})`;
  const address = link ?? '';
  switch (type) {
    case DeeplinkType.POSTS: {
      const post = isCreator ? 'my post' : `this post by ${creator}`;
      return `Check out ${post} on the Morsle feed! 👀 Join the conversation on Morsle, and spill the beans on all things food here: ${address}`;
    }
    case DeeplinkType.LISTS:
      return isCreator
        ? `I posted a list ${title ?? ''} on the Morsle feed! Live it, love it, inhale it 🙂: ${address}`
        : `I came across this epic list on the Morsle feed, posted by ${creator}! Check out ${title ?? ''} here 👀: ${address}`;
    case DeeplinkType.QUESTION:
      return isCreator
        ? `Help a friend out! I'm looking for recommendations, check out my ask on the Morsle feed! ${address}`
        : `On the lookout for reccos? 👀 Here's an ask put up by ${creator} on the Morsle feed! ${address}`;
    default:
      return '';
  }
}
