/*
 * Builds the scrolling page of one order out of its latest status. The parent owns that status and
 * the refreshing: a pull on the page calls its refresh, and the new answer comes back through the
 * props. Sections whose data is missing are left out, and the others get just the part of the
 * status that they need. Support chat and order details are reached by link rows at the end, both
 * with the same order id.
 */
import { Image } from 'expo-image';
import { RefreshControl, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

import { askAboutOrder } from '../askAboutOrder';
import { OrderedItems } from './OrderedItems';
import { Destination, Restaurant, Rider } from './places';
import { StageSection } from './StageSection';
import { TrackingMap } from './TrackingMap';
import type { KnownOrder } from './useOrderTracking';
import { usePushAllowed } from './usePushAllowed';

interface Props extends KnownOrder {
  isFocused: boolean;
  /**
   * Goes on through StageSection to VideoComponent, where it decides whether the film may open by
   * itself.
   */
  isNewOrder: boolean;
  /**
   * RefreshControl shows its spinner as long as this is true. The page never changes it, so
   * whoever passes refresh has to set it and clear it again, also after a failure.
   */
  isRefreshing: boolean;
  refresh: () => void;
  openDetails: (id: Id) => Promise<void>;
}

/** Everything that is known of an order under way. */
export function TrackingContent({
  orderId,
  status,
  isFocused,
  isNewOrder,
  isRefreshing,
  refresh,
  openDetails,
}: Props) {
  // Only the bottom inset is used, as padding inside the scrolled content, so the last row can be
  // scrolled clear of the system's bar.
  const insets = useSafeAreaInsets();
  const isPushAllowed = usePushAllowed(isFocused);
  const { order_details: order, item_details: items, map_data: map } = status;
  // The id in the answer wins over the one the page was opened with: opened with 7 and answered
  // with "A-7", the chat, the items and the details all use "A-7". Only null and undefined fall
  // back to orderId.
  const shownId = items.order_id ?? orderId;

  // Made anew at each render, so the chat starts with the overall status that was drawn last.
  const startChat = () =>
    askAboutOrder(shownId, status.overall_status.current_overall_status, 'Order Track Screen');

  // The cash line needs both the offline gateway and a known total, so its sentence is never
  // printed without a sum. The sections after the stage section carry their divider as their own
  // top border, so one that is left out takes its divider along and no double line remains.
  return (
    <ScrollView
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      contentContainerStyle={{ paddingBottom: insets.bottom }}
    >
      {order.order_payment_gateway === 'offline' && order.order_total !== undefined && (
        <View style={styles.cash}>
          <Image source={imageRegistry.codIcon} contentFit="contain" style={styles.cashIcon} />
          <Text style={[textStyles.body, styles.rest]}>
            Please keep ₹{order.order_total} in cash to pay your delivery agent.
          </Text>
        </View>
      )}
      {map?.show_map && <TrackingMap status={status} />}
      <View style={styles.section}>
        <StageSection status={status} isPushAllowed={isPushAllowed} isNewOrder={isNewOrder} />
      </View>
      {status.delivery_details?.name && (
        <View style={[styles.section, styles.next]}>
          <Rider rider={status.delivery_details} map={map} />
        </View>
      )}
      {status.destination_details && (
        <View style={[styles.section, styles.next]}>
          <Destination place={status.destination_details} />
        </View>
      )}
      <View style={[styles.section, styles.next]}>
        <Restaurant status={status} />
        <OrderedItems orderId={shownId} items={items.items} payment={order} />
        <LinkRow label={strings.LBLVIEW_ORDER_DETAILS} onPress={() => openDetails(shownId)} />
      </View>
      <View style={[styles.section, styles.next]}>
        <LinkRow label={strings.lblSupport} onPress={startChat} isWide />
      </View>
    </ScrollView>
  );
}

/**
 * Defined below its use, which works because TrackingContent reads it only when it renders, after
 * the whole module has run. With isWide the label stretches over the free width and so moves the
 * arrow to the far end; otherwise the arrow follows right after the label.
 */
const LinkRow = ({
  label,
  onPress,
  isWide = false,
}: {
  label: string;
  onPress: () => unknown;
  /** The arrow stands at the far end. */
  isWide?: boolean;
}) => (
  <Press hitSlop={8} onPress={onPress} style={styles.link}>
    <Text style={isWide ? [textStyles.label, styles.rest] : textStyles.link}>{label}</Text>
    <Image source={imageRegistry.rightArrowBlue} contentFit="contain" style={styles.arrow} />
  </Press>
);

/**
 * `rest` serves two places, the cash sentence and the wide link. In both it takes the width that
 * the icon beside it leaves.
 */
const styles = StyleSheet.create({
  cash: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    paddingVertical: fontRatio(10),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: colorPalette.accent,
  },
  cashIcon: { width: fontRatio(26), height: fontRatio(18) },
  rest: { flex: 1 },
  section: {
    gap: fontRatio(14),
    paddingVertical: fontRatio(18),
    paddingHorizontal: percentOfWidth(5),
  },
  next: { borderTopWidth: fontRatio(8), borderColor: colorPalette.ligthGrey },
  link: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(6) },
  arrow: { width: fontRatio(12), height: fontRatio(12) },
});
