import { useState, type RefObject } from 'react';
import type { View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { viewer } from '@/core/session/viewer';
import type { FeedPost } from '@/core/store/socialTypes';
import { strings } from '@/core/tables/strings';
import { FeedShare } from '@/sharing/FeedShare';
import { postShareText } from '@/sharing/postShareText';

import { postEventProperties } from '../events/postEventProperties';
import { postSourceOf } from '../postActions';
import type { PostCardProps, PostHost } from '../types';
import { SocialState } from './SocialState';

interface Props extends PostCardProps {
  /** The whole card, which a story shows. */
  card: RefObject<View | null>;
}

function reportShare(post: FeedPost, host: PostHost): void {
  if (post.post_type !== 'list') {
    void combinedEvents('pop_up_shown', {
      Pop_up_type: 'Share drawer - popup',
      Pop_up_page: post.post_type === 'question' ? 'Social feed' : host.screenName,
    });
  }
  void combinedEvents('post_shared', {
    ...postEventProperties(post, 'shared'),
    Post_source: postSourceOf(host),
    Share_destination: '',
  });
  void combinedEvents('invite_link_share_cta_clicked', {
    User_ID: viewer()?.id,
    Source: 'Feed page',
  });
}

/** The social bar of a card, and the sheet that its share button opens. */
export function PostFoot({ post, index, host, actions, card }: Props) {
  const [message, setMessage] = useState('');

  const share = () => {
    setMessage(postShareText(post));
    reportShare(post, host);
  };
  return (
    <>
      <SocialState
        item={post}
        onComment={() => actions.openComments(post)}
        onFollow={() => actions.like(post)}
        onShare={share}
        onLikedUserPress={() => actions.openLikers(post, index)}
        showPulse={host.pulses}
      />
      <FeedShare
        isShowModal={message !== ''}
        message={message}
        headerTitle={strings.LBLSHAREPOST}
        feedRef={card}
        feedData={post}
        onRequestClose={() => setMessage('')}
      />
    </>
  );
}
