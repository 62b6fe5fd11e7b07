/*
 * Draws the card of one order: restaurant and status, dishes, time and total, a main button, and
 * the feedback row where a review is possible. Whether the order is over decides the main button:
 * it either repeats the order or opens its tracking. The card keeps no state; the busy flag and
 * the functions for details and repeating come from the screen, and the rest is done by
 * navigation.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { showDialog } from '@/platform/dialogs/dialogs';
import { Press } from '@/ui/buttons/Press';
import { PrimaryButtonOutline } from '@/ui/buttons/PrimaryButtonOutline';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { beginReview } from '../beginReview';
import type { OrderHistoryItem } from '../historyTypes';
import { isOver } from '../isOver';
import { OrderItems } from '../OrderItems';
import { ShareFeedback } from '../ShareFeedback';
import type { OrderRepeat } from '../useRepeatOrder';
import { OrderStatus } from './OrderStatus';

/** What analytics call the list. */
export const SOURCE = 'Order Items';

/**
 * The notice is left out because the screen draws it once for the whole list.
 */
interface Props extends Omit<OrderRepeat, 'notice'> {
  navigation: ScreenProps<'OrderHistory'>['navigation'];
  order: OrderHistoryItem;
  /**
   * Shared by the cards, so that of two details asked for in a row the later one can win.
   */
  openDetails: (orderId: number) => Promise<void>;
}

/** One of all orders, and what can be done about it. */
export function OrderListing({ navigation, order, openDetails, repeat, isRepeating }: Props) {
  // Reading fills in a restaurant with an empty name when the backend sends none, so
  // `restaurant.name` can be read without a check.
  const { id, merchant_id: merchantId, restaurant_details: restaurant } = order;
  // "Delivered" and "Cancelled" offer the order again. "Processing", an unknown word or no status
  // at all offers tracking.
  const buttonLabel = isOver(order) ? strings.btnPlaceThisOrderAgain : strings.btnTrackOrder;

  const onTrackClick = async () => {
    // Not awaited, so neither tracking nor repeating waits for analytics.
    void combinedEvents('button_clicked', { Button_source: SOURCE, Button_title: buttonLabel });
    // The same test that chose the label, so the press does what the button says.
    if (!isOver(order)) {
      navigation.navigate('OrderStatusNoMapProfile', { isTrackOrder: true, orderId: id });
      return;
    }
    // `repeat` tells of failure by resolving to false; the dialog belongs to that case alone.
    if (!(await repeat(id, merchantId))) {
      showDialog({ title: 'Something wents wrong, Please try again later.' });
    }
  };

  // With a time and an amount of 250 the foot reads the time, two spaces, then "• ₹250", the dot
  // tied to the amount by a no-break space; without a time it is "₹250". An amount of 0 is shown,
  // as just undefined is left out. The button is busy on cards of finished orders while any repeat
  // runs, but tracking stays open. For a review the merchant is put together from two fields,
  // since the order has no `merchant` of its own.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Press
          accessibilityRole="link"
          style={styles.restaurant}
          onPress={() =>
            navigation.navigate('RestaurantsDetails', {
              merchantId,
              orderType: 'delivery',
              source: SOURCE,
            })
          }
        >
          <Text style={[textStyles.cardTitle, styles.name]}>{restaurant.name}</Text>
          {!!restaurant.outlet_address && (
            <Text style={textStyles.detail}>{restaurant.outlet_address}</Text>
          )}
        </Press>
        <OrderStatus status={order.order_status} />
      </View>
      {order.item_details.map((line, place) => (
        <OrderItems key={place} line={line} />
      ))}
      <View style={styles.foot}>
        <Text numberOfLines={2} style={[textStyles.body, styles.total]}>
          {order.completed_time && `${order.completed_time}  `}
          {/* A line never ends with the dot. */}
          {order.gross_amount !== undefined &&
            `${order.completed_time ? '•\u00a0' : ''}₹${order.gross_amount}`}
        </Text>
        <Press hitSlop={12} style={styles.details} onPress={() => openDetails(id)}>
          <Text style={textStyles.link}>{strings.lblViewDetails}</Text>
          <Image
            source={imageRegistry.newRightArrow}
            tintColor={colorPalette.eggPlant}
            style={styles.arrow}
            contentFit="contain"
          />
        </Press>
      </View>
      <PrimaryButtonOutline
        label={buttonLabel}
        isBusy={isRepeating && isOver(order)}
        onPress={onTrackClick}
      />
      {order.order_review_possible && (
        <>
          <DashBorder />
          <Text accessibilityRole="header" style={textStyles.label}>
            {strings.feedback.toUpperCase()}
          </Text>
          <ShareFeedback
            centered
            ratingId={order.order_review_rating}
            onSelectRating={(rating) =>
              beginReview(
                navigation,
                { ...order, merchant: { id: merchantId, name: restaurant.name } },
                rating,
                'Order history',
              )
            }
          />
        </>
      )}
    </View>
  );
}

const ARROW = fontRatio(10);

/**
 * `restaurant` and `total` take the free width, which pushes the status and the details link to
 * the right edge and wraps long names instead of shoving them out.
 */
const styles = StyleSheet.create({
  card: {
    gap: fontRatio(10),
    marginHorizontal: percentOfWidth(5),
    marginBottom: fontRatio(16),
    padding: fontRatio(14),
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(12),
    backgroundColor: colorPalette.pureWhite,
  },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: fontRatio(10) },
  restaurant: { flex: 1, gap: fontRatio(2) },
  name: { color: colorPalette.eggPlant },
  foot: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(10) },
  total: { flex: 1 },
  details: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(4) },
  arrow: { width: ARROW, height: ARROW },
});
