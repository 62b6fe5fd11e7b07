/*
 * Shows community posts in a looping carousel, with a way to the feed tab below it. A skeleton
 * stands in until the posts are there. The carousel's index drives two things: how many cards are
 * built, and which views analytics hears of. Pressing a card reports the opening and the page
 * before it navigates to the post.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { viewer } from '@/core/session/viewer';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { memo } from '@/platform/memo';
import { Press } from '@/ui/buttons/Press';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { LoopingCarousel } from '@/ui/carousel/LoopingCarousel';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

import { prepareDefaultData, type FeedSnapshot } from './snapshot';
import { SnapshotCard } from './SnapshotCard';

interface Props {
  /** Of `useFeedSnapshots`. Undefined while they are on their way. */
  feeds: readonly FeedSnapshot[] | undefined;
  /** Ends in a large button rather than a bar. */
  isForZeroState?: boolean;
}

const WIDTH = percentOfWidth(100);
/**
 * The whole carousel's height. The bubble takes 65 percent of the window's width, which leaves 10
 * for its tail.
 */
const FEED_SNAPSHOT_CARD_HEIGHT = percentOfWidth(75);

/**
 * Joins the data of the snapshot with that of the viewer. For a guest the viewer's fields are
 * undefined. Only an opened post gets a source: for a view the condition is false, and spreading
 * false adds nothing.
 */
function triggerEvent(
  eventName: 'feed_snapshot_post_viewed' | 'post_detail_viewed',
  feedData: FeedSnapshot,
): void {
  const user = viewer();
  void combinedEvents(eventName, {
    ...prepareDefaultData(feedData, {
      id: user?.id,
      displayName: user?.profile?.display_name,
      username: user?.profile?.username,
    }),
    ...(eventName === 'post_detail_viewed' && { Post_source: 'Feed snapshot' }),
  });
}

const reportPage = (page: string) =>
  void combinedEvents('page_view', { Page_name: page, Page_source: 'Feed snapshot' });

/** A few posts of the community, one after another, and the way to the rest. */
export const FeedSnapshots = memo(function FeedSnapshots({ feeds, isForZeroState = false }: Props) {
  const navigation = useNavigation();
  // The highest index seen so far. Of six posts, 0, 1 and 5 are built at first, the last because
  // the loop can go backwards from the first. At index 1, post 2 joins them; a step back from 0 to
  // 5 builds them all.
  const [reached, setReached] = useState(0);
  // A ref, since changing it needs no new render.
  const isFirstReport = useRef(true);

  const openFeedDetails = (feed: FeedSnapshot) => {
    triggerEvent('post_detail_viewed', feed);
    reportPage('Post details');
    navigation.navigate('HorizontalFeed', { type: feed.type, slug: feed.post.slug });
  };
  const openFeedsTab = () => {
    reportPage('Feed page');
    navigation.navigate('FeedTab');
  };

  // The hooks have to stay above this return, so that each render calls the same ones.
  if (!feeds) return <Skeleton />;
  return (
    <View>
      <LoopingCarousel
        width={WIDTH}
        height={FEED_SNAPSHOT_CARD_HEIGHT}
        // The neighbours of those seen are enough: the others would only hold up the page.
        data={feeds.map(
          (feed, index) =>
            (index <= reached + 1 || index === feeds.length - 1) && (
              <SnapshotCard key={feed.post.id} data={feed} onPress={openFeedDetails} />
            ),
        )}
        onIndexChange={(index) => {
          // It never shrinks, so cards that have been built stay when the person goes back.
          setReached((before) => Math.max(before, index));
          // The carousel begins with a report of its first item.
          if (!isFirstReport.current) triggerEvent('feed_snapshot_post_viewed', feeds[index]!);
          // Cleared only after the check above; the other way round, the first report would
          // already count as a view.
          isFirstReport.current = false;
        }}
      />
      {isForZeroState ? (
        <View style={styles.button}>
          <PrimaryButton
            next
            label={strings.lblCheckOutTheFeed.toUpperCase()}
            onPress={openFeedsTab}
          />
        </View>
      ) : (
        <Press onPress={openFeedsTab} style={styles.bar}>
          <View style={styles.invitation}>
            <Text style={textStyles.label}>Eat, chat, explore!</Text>
            <Text style={textStyles.body}>
              with <Text style={styles.strong}>10K+ food lovers</Text> now.
            </Text>
          </View>
          <Image source={imageRegistry.newRightArrow} style={styles.arrow} contentFit="contain" />
        </Press>
      )}
    </View>
  );
});

/**
 * Takes the height of the carousel and the bar together, so that the page doesn't jump when the
 * posts replace it. The button of the zero state has a height of its own.
 */
const Skeleton = () => (
  <View style={styles.skeleton}>
    <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.skeletonCard]} />
    <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.bar]} />
  </View>
);

/**
 * Shared by the bar and the skeleton, which have to agree. It stands before the styles because
 * they read it as soon as they are created.
 */
const BAR = fontRatio(52);

const styles = StyleSheet.create({
  skeleton: { height: FEED_SNAPSHOT_CARD_HEIGHT + BAR, justifyContent: 'space-between' },
  skeletonCard: { height: percentOfWidth(65), marginHorizontal: percentOfWidth(5) },
  button: { alignItems: 'center' },
  bar: {
    height: BAR,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: percentOfWidth(5),
    paddingHorizontal: fontRatio(14),
    borderRadius: fontRatio(10),
    backgroundColor: colorPalette.newLightYellow,
  },
  invitation: { flex: 1 },
  strong: { fontFamily: fontFamilies.secondaryExtraBold },
  arrow: { width: fontRatio(18), height: fontRatio(18) },
});
