import { useState, type ReactNode, type RefObject } from 'react';
import type { View } from 'react-native';

import type { FeedPost } from '@/core/store/socialTypes';
import { strings } from '@/core/tables/strings';

import { FeedShare } from './FeedShare';
import { postShareText } from './postShareText';

/** Hands on a post, question or list. A story shows the `view`. */
export function useSharePost(
  post: FeedPost,
  view: RefObject<View | null>,
): {
  share: () => void;
  /** To be drawn beside the button. */
  sheet: ReactNode;
} {
  const [message, setMessage] = useState('');
  return {
    share: () => setMessage(postShareText(post)),
    sheet: (
      <FeedShare
        isShowModal={message !== ''}
        message={message}
        headerTitle={strings.LBLSHAREPOST}
        feedRef={view}
        feedData={post}
        onRequestClose={() => setMessage('')}
      />
    ),
  };
}
