/*
 * Draws a post as one block of up to three parts, leaving out an absent author, an empty list of
 * media and an empty text. Each file becomes a square tile in a horizontal strip, drawn by
 * `Medium` as a photo or as a video with a play icon. The component keeps no state: presses on
 * names go up through `onNamePress`, and the outer view is handed to the parent through `ref`.
 */
import { Image } from 'expo-image';
import type { Ref } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { FeedPost, PostMediaItem } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import type { PressedName } from '@/core/text/mentions';
import { getSmartBold } from '@/core/text/smartBold';
import { MoreLessText } from '@/feed/cards/MoreLessText';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';
import { UserProfileImage } from '@/ui/images/UserProfileImage';

interface Props {
  post: FeedPost;
  onNamePress: (name: PressedName) => void;
  /** A shared story shows it as a picture. */
  ref: Ref<View>;
}

/** What the feed now shows: who wrote it, the photos and videos, the text. */
export const PostPreview = ({ post, onNamePress, ref }: Props) => {
  const { user_data: author, media_data: media = [] } = post;
  return (
    <View ref={ref} collapsable={false} style={styles.preview}>
      {author && (
        <View style={styles.author}>
          <UserProfileImage
            name={author.name}
            url={author.image_url}
            size={Math.round(percentOfHeight(5))}
          />
          <View style={styles.names}>
            <Text numberOfLines={1} style={textStyles.cardTitle}>
              {author.name}
            </Text>
            {author.username && (
              <Text numberOfLines={1} style={textStyles.detail}>
                {`@${author.username.toLowerCase()}`}
              </Text>
            )}
          </View>
        </View>
      )}
      {media.length > 0 && (
        <ScrollView
          horizontal
          scrollEnabled={media.length > FITTING}
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
          contentContainerStyle={styles.media}
        >
          {media.map((item, position) => (
            <Medium key={position} item={item} />
          ))}
        </ScrollView>
      )}
      {post.body !== '' && (
        <MoreLessText numberOfLines={4}>
          {getSmartBold(post, { fontSize: fontRatio(12), onBoldPress: onNamePress })}
        </MoreLessText>
      )}
    </View>
  );
};

/**
 * Whatever isn't marked as an image is drawn as a video. The still is positioned absolutely and
 * comes first, so the play icon lies centred on top of it; without a still, the icon stands on the
 * tile's plain background.
 */
const Medium = ({ item }: { item: PostMediaItem }) =>
  item.media_type === 'image' ? (
    <GumletScaledImage
      source={{ uri: item.media_url }}
      accessibilityLabel="Photo"
      style={styles.medium}
    />
  ) : (
    <View accessible accessibilityLabel="Video" style={[styles.medium, styles.video]}>
      {item.thumbnail_url && (
        <GumletScaledImage source={{ uri: item.thumbnail_url }} style={styles.still} />
      )}
      <Image source={imageRegistry.playVideo} style={styles.play} />
    </View>
  );

/**
 * The strip scrolls only beyond this many tiles. If `fontRatio` left sizes unchanged, three tiles
 * would take 3 × 80 + 2 × 8 = 256, which with edges of 18 fits a width of 360; four would take 344
 * and no longer fit.
 */
const FITTING = 3;
const SIDE = fontRatio(80);
/**
 * The block's padding, the strip's negative margin and the padding inside the strip must stay
 * equal. The first two cancel out, so tiles scroll to the screen's edge, while the third lines the
 * first tile up with the text.
 */
const EDGE = percentOfWidth(5);

const styles = StyleSheet.create({
  preview: { gap: fontRatio(14), padding: EDGE, backgroundColor: colorPalette.pureWhite },
  author: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(10) },
  names: { flex: 1 },
  /** Scrolls from edge to edge of the screen. */
  strip: { flexGrow: 0, marginHorizontal: -EDGE },
  media: { gap: fontRatio(8), paddingHorizontal: EDGE },
  medium: {
    width: SIDE,
    height: SIDE,
    overflow: 'hidden',
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.antiWhite,
  },
  video: { alignItems: 'center', justifyContent: 'center' },
  still: { position: 'absolute', width: SIDE, height: SIDE },
  play: { width: fontRatio(28), height: fontRatio(28) },
});
