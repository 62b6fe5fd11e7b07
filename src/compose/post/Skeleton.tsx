/*
 * Lays out empty blocks in three sections with dividers between them: a picture over two bars, two
 * bars over a text box, and a row of four tiles. It takes no props and holds no state, so the page
 * that shows it decides when it goes.
 */
import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { screenStyles } from '@/ui/frame/screenStyles';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

/** Stands there until the draft of a post has come, which then takes the same places. */
export const Skeleton = () => (
  <View accessibilityRole="progressbar" accessibilityLabel="Loading" style={styles.page}>
    <View style={[screenStyles.spaceHorizontal, styles.offer]}>
      <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.picture]} />
      <View style={[skeletonStyles.block, styles.bar, { width: '100%' }]} />
      <View style={[skeletonStyles.block, styles.bar, styles.title, { width: '70%' }]} />
    </View>
    <View style={screenStyles.divider} />
    <View style={[screenStyles.spaceHorizontal, styles.draft]}>
      <View style={[skeletonStyles.block, styles.bar, { width: '50%' }]} />
      <View style={[skeletonStyles.block, styles.bar, { width: '60%' }]} />
      <View style={[skeletonStyles.block, skeletonStyles.rounded, styles.text]} />
    </View>
    <View style={screenStyles.divider} />
    <View style={[screenStyles.spaceHorizontal, skeletonStyles.spread]}>
      {[0, 1, 2, 3].map((tile) => (
        <View key={tile} style={[skeletonStyles.block, skeletonStyles.rounded, styles.picture]} />
      ))}
    </View>
  </View>
);

/**
 * `picture` sizes the single picture as well as the four tiles, so a change shows in both places.
 * Four tiles at 20 percent take 80 percent of the width, which leaves 20 for the side space and
 * the gaps. The bars share only their height here; each gets its width where it is drawn.
 */
const styles = StyleSheet.create({
  page: { paddingTop: percentOfHeight(2) + fontRatio(18) },
  offer: { alignItems: 'center', gap: fontRatio(12) },
  picture: { width: percentOfWidth(20), height: percentOfWidth(20) },
  bar: { height: fontRatio(16), borderRadius: percentOfWidth(1) },
  title: { marginVertical: fontRatio(18) },
  draft: { gap: fontRatio(11) },
  text: { height: percentOfHeight(15) },
});
