/*
 * Puts together the part of the menu screen that tells and changes how an order comes: a notice on
 * top, then the mode buttons with the clock, then the chosen time. Mode and handlers come from the
 * parent, while the slot and the cart's time are read from shared state, so a slot chosen
 * elsewhere shows up here, too. With a slot present, the clock is on and the line with the time
 * appears. An outlet that offers no mode gets nothing at all, not even the notice.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { MerchantDetail } from '@/cart/outletTypes';
import { useAppSelector } from '@/core/store/hooks';
import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { formatIndianTime } from '@/core/util/dates';
import { ClockButton } from '@/ui/buttons/ClockButton';

import { usePresentSlot } from '../slots/presentSlot';
import { ModeButtons } from './ModeButtons';
import { ServiceabilityMessageContainer } from './ServiceabilityMessageContainer';

interface Props {
  restaurantData: MerchantDetail;
  /** Empty until the outlet has said what it offers. */
  deliveryMethod: OrderingType | '';
  /**
   * Goes straight to the notice, where it counts only while no slot is present and no other
   * obstacle has a message to show.
   */
  isSlotMissed: boolean;
  setDeliveryMethod: (mode: OrderingType) => void;
  /**
   * Pressing the clock calls this, also when a slot is already chosen. The clock is there if the
   * outlet takes pre-orders or a slot is present.
   */
  onSelectPreOrder: () => void;
}

/** How and when the order is to come, and why it can't come now. */
export function OrderMode({
  restaurantData,
  deliveryMethod,
  isSlotMissed,
  setDeliveryMethod,
  onSelectPreOrder,
}: Props) {
  // Only read for the text when the slot has no `strDate` of its own. The hooks stand before the
  // early return, as React needs the same ones at every render.
  const cartTime = useAppSelector(({ cartReducer }) => cartReducer.cart.schedule_time);
  const slot = usePresentSlot();
  const { name, ordering_types: offered, pre_order: takesPreOrders } = restaurantData;
  if (offered.length === 0) return null;
  return (
    <>
      <ServiceabilityMessageContainer restaurantData={restaurantData} isSlotMissed={isSlotMissed} />
      <View style={styles.frame}>
        <ModeButtons
          offered={offered}
          mode={deliveryMethod}
          onChoose={setDeliveryMethod}
          whyNoPickup={`${name} is not available for pick-up orders.`}
        >
          {(slot || takesPreOrders) && <ClockButton isOn={!!slot} onPress={onSelectPreOrder} />}
        </ModeButtons>
        {slot && (
          <Text style={styles.scheduled}>
            <Text style={styles.scheduledFor}>{strings.lblScheduleFor}: </Text>
            {slot.strDate === undefined
              ? formatIndianTime(cartTime, 'MMMM DD, YYYY (dddd) [at] hh:mm A')
              : `${slot.strDate} ${slot.strTime.id}`}
          </Text>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  frame: { paddingHorizontal: percentOfWidth(5) },
  scheduled: {
    marginTop: percentOfHeight(1.2),
    textAlign: 'center',
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(16),
    color: colorPalette.silver,
  },
  scheduledFor: { fontFamily: fontFamilies.secondaryBold, color: colorPalette.eggPlant },
});
