/*
 * Draws one card in two stages: first an empty box, then the media row with the author and a text
 * laid over it, and the restaurant chip. A press marks the post as viewed, reports the press and
 * opens the post. The card holds no playing state of its own: which item is in view and whether it
 * plays come in as props and go straight on to the media row.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useDeferredValue } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import type { FeedPost } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { getSmartBoldWithCustomColors } from '@/core/text/smartBold';
import { memo } from '@/platform/memo';
import { Press } from '@/ui/buttons/Press';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

import { markedPostViewed, reportCardPressed } from './mediaPostEvents';
import { MediaRow } from './MediaRow';
import { RestaurantChip } from './RestaurantChip';
import { LARGE_STRIP, SMALL_STRIP } from './stripSizes';

interface Props {
  postData: FeedPost;
  /** In the strip, from 0. */
  position: number;
  /** Its photo or video in view. */
  mediaIndex: number;
  /**
   * True for one card of the strip at most, the active one, and only while the strip is seen.
   */
  isPlaying: boolean;
  /**
   * Picks the set of measures and, when true, leaves out the text at the bottom.
   */
  small: boolean;
}

/** A post of the strip: its photos and videos, who posted them and where they ate. */
export const MediaPostItem = memo(function MediaPostItem({
  postData,
  position,
  mediaIndex,
  isPlaying,
  small,
}: Props) {
  const navigation = useNavigation<AppNavigation>();
  // The strip comes into view between two frames, its cards when there is time.
  const isDue = useDeferredValue(true, false);
  const { width, height, chip } = small ? SMALL_STRIP : LARGE_STRIP;
  // A post without media gets an empty row, so the black background shows behind the texts.
  const { post_type: type, slug, user_data: author, media_data: media = [] } = postData;

  // Only type and slug travel to the screen, the same two that a link to a post hands over.
  const onPostClick = () => {
    markedPostViewed(postData);
    reportCardPressed(postData, position);
    navigation.navigate('HorizontalFeed', { type, slug });
  };

  // The first render gets false from useDeferredValue's initial value; React then renders again
  // with true at a lower priority. The box adds half a chip to the height, as the card below does
  // with its bottom padding: a height of 200 and a chip of 30 give 215 in both. A different sum
  // here would make the strip jump when the card appears. The return stands after all hooks, which
  // React needs to run in every render.
  if (!isDue) return <View style={{ width, height: height + chip / 2 }} />;
  return (
    <View style={{ width, paddingBottom: chip / 2 }}>
      <Press
        accessibilityRole="link"
        onPress={onPostClick}
        style={[styles.media, { width, height }]}
      >
        <MediaRow
          media={media}
          width={width}
          height={height}
          index={mediaIndex}
          isPlaying={isPlaying}
        />
        <LinearGradient colors={['#000000cc', 'transparent']} style={styles.top}>
          <UserProfileImage
            name={author?.name ?? ''}
            url={author?.image_url}
            size={fontRatio(16)}
          />
          <Text numberOfLines={1} style={styles.author}>
            {author?.name}
          </Text>
        </LinearGradient>
        <LinearGradient
          colors={['transparent', '#000000cc']}
          style={[styles.bottom, { minHeight: chip * 1.6, paddingBottom: chip / 2 + 4 }]}
        >
          {!small && (
            <Text numberOfLines={1} style={styles.text}>
              {getSmartBoldWithCustomColors(postData, {
                boldColor: colorPalette.white,
                fontSize: fontRatio(11),
              })}
            </Text>
          )}
        </LinearGradient>
      </Press>
      <RestaurantChip post={postData} position={position} small={small} />
    </View>
  );
});

/**
 * Both gradients lie over the media, and overflow 'hidden' cuts them to its rounded corners. The
 * top one has more padding below (20) than around (7), which gives the dark colour room to fade
 * out under the name.
 */
const styles = StyleSheet.create({
  media: {
    overflow: 'hidden',
    borderRadius: fontRatio(10),
    backgroundColor: colorPalette.black,
  },
  top: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    flexDirection: 'row',
    gap: fontRatio(5),
    padding: fontRatio(7),
    paddingBottom: fontRatio(20),
  },
  author: {
    flex: 1,
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(16),
    color: colorPalette.white,
  },
  bottom: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'flex-end',
    paddingHorizontal: fontRatio(8),
  },
  text: { lineHeight: fontRatio(16), color: colorPalette.white },
});
