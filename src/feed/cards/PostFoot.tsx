/*
 * Joins the social bar of a card to what its buttons do. Comments, likes and the list of likers go
 * to the screen's `actions`, while sharing is handled here and its sheet is drawn beside the bar.
 * In `SocialState`, `onFollow` is the prop that carries the like.
 */
import type { RefObject } from 'react';
import type { View } from 'react-native';

import type { FeedPost } from '@/core/store/socialTypes';
import { useSharePost } from '@/sharing/useSharePost';

import { reportShare } from '../events/reportShare';
import { postSourceOf } from '../postActions';
import type { PostCardProps, PostHost } from '../types';
import { SocialState } from './SocialState';

interface Props extends PostCardProps {
  /** The whole card, which a story shows. */
  card: RefObject<View | null>;
}

function pageOfSheet({ post_type: type }: FeedPost, { screenName }: PostHost): string | undefined {
  if (type === 'list') return undefined;
  return type === 'question' ? 'Social feed' : screenName;
}

/** The social bar of a card, and the sheet that its share button opens. */
export function PostFoot({ post, index, host, actions, card }: Props) {
  // `card` is handed on as a ref, not read here: it is still null during the first render.
  const { share, sheet } = useSharePost(post, card);

  const onShare = () => {
    // Nothing waits for the sheet, so the report tells of the press, not of a finished share.
    share();
    reportShare(post, {
      occasion: 'shared',
      source: postSourceOf(host),
      page: pageOfSheet(post, host),
    });
  };
  return (
    <>
      <SocialState
        item={post}
        onComment={() => actions.openComments(post)}
        onFollow={() => actions.like(post)}
        onShare={onShare}
        onLikedUserPress={() => actions.openLikers(post, index)}
        showPulse={host.pulses}
      />
      {sheet}
    </>
  );
}
