/*
 * Shows the photos and videos of a post as a strip that fills the screen, with a header, actions
 * and a caption above it and the comments in a sheet. One index says which item is in view: swipes
 * and keys both go through step, which moves it or hands over to turnPage at the ends. The sheet's
 * animated upper edge drives the layout, as the cards move with it and the caption and restaurants
 * fade. A tap on the strip hides or shows the header and the foot.
 */
import { useState, type ReactElement } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isVideo } from '@/compose/postMedia';
import type { FeedPost } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { useRoom } from '@/core/tables/room';
import { Covered } from '@/platform/covered/Covered';
import { Press } from '@/ui/buttons/Press';
import { ringInside } from '@/ui/buttons/ringInside';
import { panX, panY } from '@/ui/carousel/panStyles';
import { ScreenStatusBar } from '@/ui/frame/ScreenStatusBar';
import { useEver } from '@/ui/frame/useEver';
import { PlayedShare } from '@/ui/media/PlayedShare';
import { DraggedSheet } from '@/ui/popups/DraggedSheet';

import { CoachMark } from '../page/CoachMark';
import { authorProps, type FollowNudge } from '../page/useFollowNudge';
import type { PostPageProps } from '../types';
import { MediaActions } from './media/MediaActions';
import { MediaCaption } from './media/MediaCaption';
import { halfTop } from './media/mediaFit';
import { MediaFullViewCard } from './media/MediaFullViewCard';
import { MediaHeader } from './media/MediaHeader';
import { useCommentSheet } from './media/useCommentSheet';
import { useMediaKeys } from './media/useMediaKeys';
import { useMediaSwipe } from './media/useMediaSwipe';
import { usePageViews } from './media/usePageViews';
import { useShownMedia } from './media/useShownMedia';
import { useTapFade } from './media/useTapFade';
import { PostHeader } from './PostHeader';

interface Props {
  post: FeedPost;
  /** In view on a screen that nothing covers: only there a video plays. */
  isVisible: boolean;
  isSelfPost: boolean;
  /** The comments, below the post itself: a list that scrolls and fills the room that it gets. */
  childComponent: ReactElement;
  /** Where comments are written. */
  renderFooter: () => ReactElement;
  onUserProfilePress: () => void;
  onLike: () => void;
  /** Puts the cursor into the composer. */
  onComment: () => void;
  onShare: () => void;
  editPost: () => void;
  setIsVisiblePostDeletePopup: (isVisible: boolean) => void;
  /** Of the pager, which leaves all swipes to this view. */
  turnPage: PostPageProps['turnPage'];
  /** The photo that was pressed, from 0. */
  activeMedia: number;
  postSectionClicked?: 'content' | 'media';
  /** Somebody has begun to write. */
  keyboardFocus: boolean;
  nudge: FollowNudge;
}

/** A post with photos or videos, which fill the screen. Its comments slide up over them. */
export function PostWithMediaDetails(props: Props) {
  const { post, isVisible, keyboardFocus: isWriting } = props;
  // Without media the list is empty, so current is undefined and hasSound false whatever the
  // index.
  const media = post.media_data ?? [];
  const room = useRoom();
  const { left, right } = useSafeAreaInsets();
  // Stays undefined unless a photo was pressed, even though activeMedia is always given. Compare
  // it with undefined and not by truthiness, because 0 is the first photo.
  const opened = props.postSectionClicked === 'media' ? props.activeMedia : undefined;
  // One value for the whole life of the page: the film in view writes its share into it and
  // PlayedShare draws it, without a render for each step.
  const [played] = useState(() => new Animated.Value(0));
  const { index, step } = useShownMedia({
    count: media.length,
    opened,
    isWriting,
    // Otherwise the bar would show the share of the video just left until the next one reports its
    // own.
    onStep: () => played.setValue(0),
    turnPage: props.turnPage,
  });
  const { offset, handlers } = useMediaSwipe({ index, count: media.length, onSwipe: step });
  // The pull handlers go on the outer view and the swipe handlers on the one inside it, so each
  // direction has its own view. The sheet object is shared by the keys, the cards, the foot and
  // the coach mark.
  const { sheet, pull } = useCommentSheet(isVisible, isWriting);
  const fade = useTapFade();
  // Kept here and not in a card, so the choice holds from one video to the next.
  const [isMuted, setIsMuted] = useState(true);
  // Goes to true with the first share and is not set back here.
  const [isShared, setIsShared] = useState(false);
  // Remembers that the last item has been in view: index 2 of three, or index 0 at once for a
  // single photo. It stays true after the page has left the view, so the coach mark asks for
  // isVisible again.
  const hasSeenLast = useEver(isVisible && index === media.length - 1);
  const current = media[index];
  const hasSound = !!current && isVideo(current);
  usePageViews({ isVisible, isOpenedOnMedia: opened !== undefined, isWriting });
  // The keys learn whether the sheet is anything but closed, and they turn with the same step as a
  // swipe.
  useMediaKeys(isVisible, sheet.point !== 'closed', step);

  // Opacity alone would leave buttons that can still be pressed on some phones, so display takes
  // the layers out once the fade has ended.
  const over = {
    display: fade.isGone ? ('none' as const) : ('flex' as const),
    opacity: fade.opacity,
  };
  /** Makes room for the comments as they come. */
  const makingRoom = sheet.top.interpolate({
    inputRange: [halfTop(room), room.height],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  // The strip is one screen wide and its cards run on to the right, where the page cuts them off
  // until translateX brings them in. In the foot, the last opacity replaces the one from over with
  // a product: a tap fade at 0.5 and a sheet halfway up, also 0.5, give 0.25.
  return (
    <View style={styles.page}>
      {isVisible && <ScreenStatusBar backgroundColor={colorPalette.darkBlack} />}
      <Covered isCovered={sheet.coversPage}>
        <View {...pull} style={[styles.fill, panY]}>
          <View {...handlers} style={[styles.fill, panX]}>
            <Press
              {...ringInside}
              accessibilityLabel={`${hasSound ? 'Video' : 'Photo'} ${index + 1} of ${media.length}`}
              onPress={fade.toggle}
              style={() => styles.fill}
            >
              <Animated.View
                style={[
                  styles.strip,
                  { width: room.width, height: room.height, transform: [{ translateX: offset }] },
                ]}
              >
                {media.map((item, position) => (
                  <MediaFullViewCard
                    key={`${position} ${item.media_url}`}
                    item={item}
                    active={isVisible && position === index}
                    isNear={Math.abs(position - index) <= 1}
                    muteVideo={isMuted}
                    played={played}
                    sheetTop={sheet.top}
                  />
                ))}
              </Animated.View>
            </Press>
            {!sheet.isUp && (
              <Animated.View
                style={[
                  styles.foot,
                  { left, right },
                  over,
                  { opacity: Animated.multiply(fade.opacity, makingRoom) },
                ]}
              >
                <MediaActions
                  post={post}
                  onLike={props.onLike}
                  onShare={() => {
                    // From now on the sheet counts as needed even while closed, because the shared
                    // picture includes the comments.
                    setIsShared(true);
                    props.onShare();
                  }}
                  onComment={() => {
                    // The composer is the sheet's footer, so the sheet has to come up for the
                    // cursor to be seen there. A press on the caption's text opens the sheet only,
                    // without the cursor.
                    sheet.moveTo('open');
                    props.onComment();
                  }}
                />
                <MediaCaption
                  post={post}
                  index={index}
                  count={media.length}
                  sound={hasSound ? { isMuted, toggle: () => setIsMuted(!isMuted) } : undefined}
                  onPressText={() => sheet.moveTo('open')}
                >
                  <PostHeader
                    {...authorProps(post, props.nudge)}
                    onMedia
                    onOpenProfile={props.onUserProfilePress}
                  />
                </MediaCaption>
              </Animated.View>
            )}
          </View>
          <Animated.View style={[styles.head, { left, right }, over]}>
            <MediaHeader
              post={post}
              index={index}
              count={media.length}
              room={makingRoom}
              isSelfPost={props.isSelfPost}
              onEdit={props.editPost}
              onDelete={() => props.setIsVisiblePostDeletePopup(true)}
            />
          </Animated.View>
        </View>
        {hasSound && !sheet.isUp && <PlayedShare value={played} />}
      </Covered>
      {/* A shared story is a picture of the post as it stands here, comments included. */}
      <DraggedSheet sheet={sheet} isNeeded={isShared} footer={props.renderFooter()}>
        {props.childComponent}
      </DraggedSheet>
      <CoachMark
        postType="media_post"
        coachMarkVisible={hasSeenLast && isVisible}
        isHeld={sheet.point !== 'closed'}
      />
    </View>
  );
}

/**
 * With box-none the head and the foot take no touches themselves, so a tap between their buttons
 * reaches the photo underneath.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colorPalette.darkBlack },
  fill: { flex: 1 },
  strip: { flexDirection: 'row' },
  foot: { position: 'absolute', bottom: 0, pointerEvents: 'box-none' },
  head: { position: 'absolute', top: 0, pointerEvents: 'box-none' },
});
