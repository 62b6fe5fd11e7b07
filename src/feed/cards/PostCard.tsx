import { useRef, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

import type { PostCardProps } from '../types';
import { CardAuthor } from './CardAuthor';
import { FeedTypeAndTimeBar } from './FeedTypeAndTimeBar';
import { PinPost } from './PinPost';
import { PostFoot } from './PostFoot';
import { RemovedNotice } from './RemovedNotice';
import { TagRow } from './TagRow';

interface Props extends PostCardProps {
  type: 'Recco' | 'List';
  onOpen: () => void;
  onTagPress: (tag: string) => void;
  hideHeader?: boolean;
  hideFoot?: boolean;
  /** What the post says. */
  text: ReactNode;
  restaurants: ReactNode;
}

/**
 * What the cards of questions and lists have in common. A press that nothing on the card takes opens
 * the post, unless the moderators took it down.
 */
export function PostCard({
  type,
  onOpen,
  onTagPress,
  hideHeader = false,
  hideFoot = false,
  text,
  restaurants,
  ...props
}: Props) {
  const { post, host, actions } = props;
  const card = useRef<View>(null);
  const isRejected = post.status === 'rejected';
  const open = isRejected ? undefined : onOpen;

  return (
    // Its parts are reached one by one; the line with the time opens the post, too.
    <Pressable ref={card} accessible={false} tabIndex={-1} onPress={open} style={styles.card}>
      <PinPost strTitle="PINNED" isVisible={post.is_pinned && host.showsPins} />
      <Dimmed isOn={isRejected}>
        {!hideHeader && (
          <View style={styles.header}>
            <CardAuthor post={post} actions={actions} />
          </View>
        )}
        {text}
        <FeedTypeAndTimeBar type={type} profile={post} onPress={open} />
        <TagRow tags={post.tag_names} onPress={onTagPress} />
        {restaurants}
      </Dimmed>
      {isRejected && <RemovedNotice post={post} />}
      {!hideFoot && (
        <Dimmed isOn={isRejected}>
          <PostFoot {...props} card={card} />
        </Dimmed>
      )}
    </Pressable>
  );
}

/** One view less in all other cards. */
const Dimmed = ({ isOn, children }: { isOn: boolean; children: ReactNode }) =>
  isOn ? <View style={styles.dimmed}>{children}</View> : children;

const styles = StyleSheet.create({
  card: { paddingHorizontal: percentOfWidth(5) },
  header: { marginBottom: percentOfHeight(2) },
  dimmed: { opacity: 0.4 },
});
