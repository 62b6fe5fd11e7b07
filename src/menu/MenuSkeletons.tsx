/*
 * Draws placeholder shapes for the parts of a menu from plain views, without props, state or data.
 * MenuSkeleton stacks the banner, the order types and the categories into a whole page, while the
 * row for a dish isn't part of it and stands on its own. Sizes follow the window or the font
 * ratio, so the shapes scale with the device.
 */
import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';

/** Stands in for the banners. */
export const OrderImageSkelton = () => <View style={[skeletonStyles.block, styles.banner]} />;

/** The buttons for delivery and pickup, and a line of details. */
export const OrderTypeSkelton = () => (
  <View>
    <View style={[skeletonStyles.row, styles.buttons]}>
      <View style={[styles.block, styles.button]} />
      <View style={[styles.block, styles.button]} />
    </View>
    <View style={[skeletonStyles.spread, styles.details]}>
      <View style={[skeletonStyles.row, styles.fact]}>
        <View style={[styles.block, styles.circle]} />
        <View style={[styles.block, styles.bar]} />
      </View>
      <View style={[styles.block, styles.box]} />
    </View>
  </View>
);

/** A large card over two smaller ones. */
export const OrderCategorySkeleton = () => (
  <View>
    <View style={[styles.block, styles.card]} />
    <View style={[skeletonStyles.row, styles.smallCards]}>
      <View style={[styles.block, styles.smallCard]} />
      <View style={[styles.block, styles.smallCard]} />
    </View>
  </View>
);

/** A dish. */
export const FoodItemSkelton = () => (
  <View style={[skeletonStyles.row, styles.dish]}>
    <View style={styles.texts}>
      <View style={[styles.block, styles.name]} />
      <View style={[styles.block, styles.name, styles.price]} />
      <View style={[styles.block, styles.line]} />
      <View style={[styles.block, styles.line]} />
      <View style={[styles.block, styles.line]} />
    </View>
    <View style={[styles.block, styles.picture]} />
  </View>
);

/** What there is to see of a menu before anything is known of it. */
export const MenuSkeleton = () => (
  <View>
    <OrderImageSkelton />
    <View style={styles.inset}>
      <OrderTypeSkelton />
      <OrderCategorySkeleton />
    </View>
  </View>
);

/**
 * The circle and the box across from it share this height, so the two sides of the details row
 * match. Half of it as the radius makes the square round.
 */
const CIRCLE = fontRatio(32);
/**
 * Width and height both come from the window's width, which keeps the picture square on any
 * window.
 */
const PICTURE = percentOfWidth(30);

/**
 * The components above use these styles only when they render, after the module has been
 * evaluated. In a list of styles the later one wins: a line takes its smaller radius over that of
 * the block, and the price keeps the height of `name` but sets its own width. The banner's height
 * comes from its ratio: 360 wide gives 202.5.
 */
const styles = StyleSheet.create({
  block: { ...skeletonStyles.block, borderRadius: fontRatio(8) },
  inset: { padding: percentOfWidth(5) },
  banner: { width: '100%', aspectRatio: 16 / 9, marginBottom: percentOfHeight(0.5) },
  buttons: { gap: fontRatio(10), marginBottom: fontRatio(16) },
  button: { flex: 1, height: fontRatio(30) },
  details: { alignItems: 'center', marginBottom: fontRatio(32) },
  fact: { alignItems: 'center', gap: fontRatio(10) },
  circle: { width: CIRCLE, height: CIRCLE, borderRadius: CIRCLE / 2 },
  bar: { width: percentOfWidth(30), height: fontRatio(16) },
  box: { width: percentOfWidth(30), height: CIRCLE },
  card: { height: percentOfHeight(20), marginBottom: fontRatio(24) },
  smallCards: { gap: fontRatio(15), marginBottom: percentOfHeight(10) },
  smallCard: { flex: 1, height: percentOfHeight(7) },
  dish: { gap: percentOfWidth(5), marginBottom: percentOfHeight(3) },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { height: fontRatio(20) },
  price: { width: percentOfWidth(30) },
  line: { height: fontRatio(6), borderRadius: fontRatio(4) },
  picture: { width: PICTURE, height: PICTURE },
});
