/*
 * Draws one card per order in a sideways paging strip, with dots below and a button that closes
 * the whole strip. The scroll offset decides which dot is filled, while a press on a card hands
 * its order to the parent. Closing stores the dismissal first and then passes the merged list up;
 * the parent decides whether the strip goes away.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { ActiveOrderBumperItem } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { useMouseScroll } from '@/ui/carousel/mouseScroll';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import { dismissOrders } from './activeOrders';

interface Props {
  orderData: readonly ActiveOrderBumperItem[];
  /** Called with everything that was ever dismissed. */
  onDismiss: (dismissed: ActiveOrderBumperItem[]) => void;
  /** Until its promise is settled, the order shows that it is being opened. */
  onViewDetails: (order: ActiveOrderBumperItem) => Promise<void>;
}

/**
 * Pages without an entry here, such as order_status or a missing one, get the label VIEW DETAILS.
 */
const LABELS: Record<string, string> = { track_order: 'TRACK ORDER', view_cart: 'VIEW CART' };

/** The orders under way and open carts, a page for each, at the foot of the listing. */
export function BottomBumper({ orderData, onDismiss, onViewDetails }: Props) {
  // Serves the dots only; the scroll view keeps its own position.
  const [page, setPage] = useState(0);

  const strip = useRef<ScrollView>(null);
  useMouseScroll(strip, PAGE);

  // Dismisses all the orders in the strip, not just the one in view. The parent hears of it once
  // the stored list has been dealt with.
  const hideBottomBumper = () => void dismissOrders(orderData).then(onDismiss);

  /** A page counts once it is nearly all in view. */
  const follow = (offset: number) => {
    // With a PAGE of 400, offset 430 gives 1.075, which is 0.075 from page 1, so page 1 is set.
    // Offset 600 gives 1.5, too far from either neighbour, and the former dot stays filled.
    const nearest = Math.round(offset / PAGE);
    if (Math.abs(offset / PAGE - nearest) <= 0.1) setPage(nearest);
  };

  // With box-none the strip itself takes no touches, so those beside the cards and the button
  // reach the list beneath.
  return (
    <View pointerEvents="box-none" style={styles.strip}>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      >
        {orderData.map((order, index) => (
          <Press key={index} onPress={() => onViewDetails(order)} style={styles.card}>
            <GumletScaledImage
              source={{ uri: order.image }}
              style={styles.picture}
              contentFit="cover"
            />
            <View style={styles.texts}>
              <Text numberOfLines={1} style={textStyles.label}>
                {order.name}
              </Text>
              <Text numberOfLines={1} style={textStyles.detail}>
                {order.message}
              </Text>
            </View>
            <Text style={styles.action}>
              {LABELS[order.redirect_url.page ?? ''] ?? 'VIEW DETAILS'}
            </Text>
          </Press>
        ))}
      </ScrollView>
      {orderData.length > 1 && (
        <View style={styles.dots}>
          {orderData.map((_, index) => (
            <View key={index} style={[styles.dot, index === page && styles.here]} />
          ))}
        </View>
      )}
      <IconButton
        label="Close"
        icon={imageRegistry.popupClose}
        size={CLOSE}
        onPress={hideBottomBumper}
        style={styles.close}
      />
    </View>
  );
}

/**
 * A card's 0.95 plus two margins of 0.025 make exactly one PAGE. If that sum changed, the cards
 * would drift from the paging stops and from the division in follow.
 */
const PAGE = percentOfWidth(100);
const PICTURE = percentOfHeight(5);
/**
 * Half of this lifts the strip and the same half pushes the cards down again. At 24 the strip
 * starts 12 higher, the cards stay in place, and the button is centred on their upper edge.
 */
const CLOSE = fontRatio(24);
const PADDING = fontRatio(10);
const DOT = percentOfHeight(0.7);
/**
 * Also the height of the row of dots, so the larger, filled dot does not make the row grow.
 */
const HERE = percentOfHeight(1);

const styles = StyleSheet.create({
  // Only the close button reaches over the list.
  strip: { marginTop: -CLOSE / 2, paddingBottom: fontRatio(6) },
  card: {
    // With the space beside it, a whole page.
    width: 0.95 * PAGE,
    marginHorizontal: 0.025 * PAGE,
    marginTop: CLOSE / 2,
    marginBottom: fontRatio(4),
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    padding: PADDING,
    borderWidth: 1,
    borderColor: colorPalette.black,
    borderRadius: fontRatio(10),
    backgroundColor: colorPalette.newLightYellow,
  },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderRadius: fontRatio(6),
    backgroundColor: colorPalette.ligthGrey,
  },
  texts: { flex: 1 },
  action: { ...textStyles.link },
  dots: { height: HERE, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: {
    width: DOT,
    height: DOT,
    marginHorizontal: HERE / 2,
    borderWidth: 1,
    borderColor: colorPalette.black,
    borderRadius: DOT,
    backgroundColor: colorPalette.white,
  },
  here: { width: HERE, height: HERE, backgroundColor: colorPalette.black },
  close: { position: 'absolute', top: 0, right: percentOfWidth(4) },
});
