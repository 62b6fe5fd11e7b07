/*
 * Turns a post into the text that goes out with it, worded by its kind and by whether the viewer
 * is its author.
 */
import { isViewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';
import { DeeplinkType } from '@/core/tables/enums';

import { CreateSingularLink } from './shareTexts';

const KIND = {
  simple_post: DeeplinkType.POSTS,
  question: DeeplinkType.QUESTION,
  list: DeeplinkType.LISTS,
} as const;

/** The `message` with which a post, question or list goes to `FeedShare`. */
export function postShareText(post: FeedPost): string {
  // The author may be missing; name and username then fall back to empty strings in
  // `CreateSingularLink`.
  const { user_data: author } = post;
  return CreateSingularLink({
    title: post.share_message_content,
    type: KIND[post.post_type],
    isCreator: isViewer(author?.id),
    creatorName: author?.name,
    creatorUsername: author?.username,
    link: post.deep_link_url,
  });
}
