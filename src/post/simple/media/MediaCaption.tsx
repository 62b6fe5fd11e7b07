/*
 * Draws the lower end of the page over a dark gradient: page dots, a row with an arrow and the
 * sound button, the author and two lines of the text. It holds no state, so muting and opening the
 * comments are left to the callbacks it gets. The author comes in as children, between that row
 * and the text.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { FeedPost } from '@/core/store/socialTypes';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { getSmartBoldWithCustomColors } from '@/core/text/smartBold';
import { VectorAnimation } from '@/platform/animation/VectorAnimation';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { PageDots } from '@/ui/carousel/PageDots';

interface Props {
  post: FeedPost;
  /**
   * Counts from 0, unlike the number in the header.
   */
  index: number;
  count: number;
  /** Left out, there is nothing to hear. */
  sound?: { isMuted: boolean; toggle: () => void };
  /** The text opens the comments, which have all of it on top. */
  onPressText: () => void;
  /** The author. */
  children: ReactNode;
}

/** Who posted the photos, and what they say about them. */
export function MediaCaption({ post, index, count, sound, onPressText, children }: Props) {
  // The inset goes into the padding and not below the block, so the gradient reaches the screen's
  // edge while the text stays clear of it.
  const { bottom } = useSafeAreaInsets();
  // The gradient darkens fast and then slowly, from nothing to about 65% black at 35% of the
  // height and 90% at the bottom. It takes no touches. Below the dots, an empty slot on the left
  // balances the one for the sound button.
  return (
    <View style={[styles.block, { paddingBottom: bottom + fontRatio(18) }]}>
      <LinearGradient
        colors={['transparent', '#000000a6', '#000000e6']}
        locations={[0, 0.35, 1]}
        pointerEvents="none"
        style={StyleSheet.absoluteFill}
      />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.dots}
        contentContainerStyle={styles.dotRow}
      >
        <PageDots count={count} index={index} />
      </ScrollView>
      <View style={styles.row}>
        <View style={styles.slot} />
        <VectorAnimation
          source={imageRegistry.upArrowAnimation}
          loop={false}
          style={styles.arrow}
        />
        <View style={styles.slot}>
          {sound && (
            <IconButton
              label={sound.isMuted ? 'Unmute' : 'Mute'}
              icon={sound.isMuted ? imageRegistry.videoMute : imageRegistry.videoUnmute}
              size={fontRatio(30)}
              box={44}
              onPress={sound.toggle}
              style={styles.press}
            />
          )}
        </View>
      </View>
      {children}
      {post.body !== '' && (
        <Press onPress={onPressText} style={styles.text}>
          <Text numberOfLines={2} style={styles.lines}>
            {getSmartBoldWithCustomColors(post, {
              boldColor: colorPalette.pureWhite,
              textColor: colorPalette.pureWhite,
              fontSize: fontRatio(14),
            })}
          </Text>
        </Press>
      )}
    </View>
  );
}

/**
 * Both slots are 44 wide, which keeps the arrow in the middle, and 44 high with or without a
 * button, so the caption doesn't jump between a photo and a video. In the dots' scroller, flexGrow
 * on the content centres a few dots, while a longer row can still scroll.
 */
const styles = StyleSheet.create({
  block: { paddingTop: fontRatio(24), paddingHorizontal: percentOfWidth(5) },
  dots: { flexGrow: 0 },
  dotRow: { flexGrow: 1, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  slot: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  press: { borderRadius: 22 },
  arrow: { width: fontRatio(32), height: fontRatio(32) },
  text: { minHeight: 44, justifyContent: 'center', marginTop: fontRatio(4) },
  lines: { lineHeight: fontRatio(20), color: colorPalette.pureWhite },
});
