import { combinedEvents } from '@/core/analytics/combinedEvents';
import { viewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';

import { postEventProperties } from './postEventProperties';

interface Share {
  /** From a card, or from the page of the post. */
  occasion: 'shared' | 'onOwnPage';
  source: string;
  /** Where the sheet lies, as reports call it. That of a list's card isn't told. */
  page?: string;
}

/** The sheet to share a post has opened. */
export function reportShare(post: FeedPost, { occasion, source, page }: Share): void {
  if (page !== undefined) {
    void combinedEvents('pop_up_shown', {
      Pop_up_type: 'Share drawer - popup',
      Pop_up_page: page,
    });
  }
  void combinedEvents('post_shared', {
    ...postEventProperties(post, occasion),
    Post_source: source,
    Share_destination: '',
  });
  void combinedEvents('invite_link_share_cta_clicked', {
    User_ID: viewer()?.id,
    Source: 'Feed page',
  });
}
