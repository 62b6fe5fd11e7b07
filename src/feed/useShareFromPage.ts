import type { RefObject } from 'react';
import type { View } from 'react-native';

import type { FeedPost } from '@/core/store/socialTypes';
import { useSharePost } from '@/sharing/useSharePost';

import { reportShare } from './events/reportShare';
import { rememberShare } from './shareNudge';

/** For the own page of a post, question or list, which reports call `page`. */
export function useShareFromPage(post: FeedPost, view: RefObject<View | null>, page: string) {
  const { share, sheet } = useSharePost(post, view);
  return {
    sheet,
    share(): void {
      void rememberShare();
      share();
      reportShare(post, { occasion: 'onOwnPage', source: 'Post page', page });
    },
  };
}
