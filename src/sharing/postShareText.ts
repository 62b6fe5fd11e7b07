import { globalSession } from '@/core/session/globalSession';
import type { PostType } from '@/core/store/socialTypes';
import type { Id } from '@/core/store/types';
import { DeeplinkType } from '@/core/tables/enums';

import { CreateSingularLink } from './shareTexts';

interface SharedPost {
  post_type: PostType;
  share_message_content?: string;
  deep_link_url?: string;
  user_data?: { id?: Id; name?: string; username?: string };
}

const KIND = {
  simple_post: DeeplinkType.POSTS,
  question: DeeplinkType.QUESTION,
  list: DeeplinkType.LISTS,
} as const;

/** The `message` with which a post, question or list goes to `FeedShare`. */
export function postShareText(post: SharedPost): string {
  const { id, name, username } = post.user_data ?? {};
  return CreateSingularLink({
    title: post.share_message_content,
    type: KIND[post.post_type],
    isCreator: id !== undefined && id === globalSession.userObject?.id,
    creatorName: name,
    creatorUsername: username,
    link: post.deep_link_url,
  });
}
