/*
 * Draws a simple post as a card: pin, author, media, text, time and foot. Presses on the media
 * open the post at that photo or video; the text area and the line with the time open the post
 * itself. A rejected post keeps its content but is dimmed, gets a notice and no longer opens.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';
import { getSmartBold } from '@/core/text/smartBold';
import { memo } from '@/platform/memo';
import { Press } from '@/ui/buttons/Press';

import type { PostCardProps } from '../types';
import { AddedPostAttachment } from './AddedPostAttachment';
import { CardAuthor } from './CardAuthor';
import { FeedTypeAndTimeBar } from './FeedTypeAndTimeBar';
import { MoreLessText } from './MoreLessText';
import { openSimplePost } from './openFromCard';
import { PinPost } from './PinPost';
import { PostFoot } from './PostFoot';
import { RemovedNotice } from './RemovedNotice';

/** What somebody ate: photos and videos, and a few words. */
export const FeedPostItem = memo(function FeedPostItem(props: PostCardProps) {
  const { post, host, actions } = props;
  const navigation = useNavigation<AppNavigation>();
  // Points at the whole card and is handed to the foot. `collapsable={false}` keeps Android from
  // flattening that view away, which would leave the ref without a native view.
  const card = useRef<View>(null);
  const isRejected = post.status === 'rejected';

  // `undefined` takes the press handler off both the text area and the time line at once. It is
  // wrapped in a function so that the press event isn't passed on as the position.
  const open = isRejected ? undefined : () => openSimplePost(navigation, props);
  // The media need a function in any case, so here the check for a rejected post sits inside. The
  // position counts from 0: a press on the second photo passes 1.
  const openMedia = (position: number) => {
    if (!isRejected) openSimplePost(navigation, props, position);
  };

  // Media and text are keyed by the post's id, so a card reused for another post doesn't keep the
  // old page or the old text state. Opacity multiplies through nested views: the foot of a
  // rejected post comes to 0.4 × 0.4 = 0.16.
  return (
    <View ref={card} collapsable={false} style={[styles.card, isRejected && styles.dimmed]}>
      <PinPost strTitle="PINNED" isVisible={post.is_pinned && host.showsPins} />
      <CardAuthor post={post} actions={actions} />
      {post.media_data && post.media_data.length > 0 && (
        <View style={styles.below}>
          <AddedPostAttachment key={post.id} data={post.media_data} onMediaClick={openMedia} />
        </View>
      )}
      {/* Its parts are reached one by one; the line with the time opens the post, too. */}
      <Pressable accessible={false} tabIndex={-1} onPress={open} style={styles.below}>
        {post.body !== '' && (
          <MoreLessText key={post.id} numberOfLines={4} stored={post.body}>
            {getSmartBold(post, {
              fontSize: fontRatio(12),
              onBoldPress: (name) => actions.pressName(post, name),
            })}
          </MoreLessText>
        )}
        <Press
          accessibilityRole="link"
          accessibilityLabel={`Post, ${post.created_date}`}
          onPress={open}
        >
          <FeedTypeAndTimeBar type="Post" profile={post} />
        </Press>
        <View style={isRejected && styles.dimmed}>
          <PostFoot {...props} card={card} />
        </View>
        {isRejected && <RemovedNotice post={post} />}
      </Pressable>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { paddingHorizontal: percentOfWidth(5) },
  below: { marginTop: fontRatio(16) },
  dimmed: { opacity: 0.4 },
});
