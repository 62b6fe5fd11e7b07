/*
 * Shows the stage an order has reached and offers the actions that fit it. Each block hangs on its
 * own part of the status, so a missing part leaves out that block and not the rest. The two large
 * buttons ask for different values of current_stage, so at most one of them shows. No state is
 * kept here: a new status from the parent redraws everything.
 */
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { callNumber } from '@/restaurant/callNumber';
import { GameCard } from '@/rewards/game/GameCard';
import { ReferralCard } from '@/rewards/ReferralCard';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

import type { OrderTrackingStatus } from '../trackingTypes';
import { detectCurrentLocation } from './detectCurrentLocation';
import { NotificationsBanner } from './NotificationsBanner';
import { StagesBar } from './StagesBar';
import { StarredText } from './StarredText';
import { pointOf } from './trackingMarkers';
import { VideoComponent } from './VideoComponent';

interface Props {
  status: OrderTrackingStatus;
  isPushAllowed: boolean;
  /** The order was paid a moment ago. */
  isNewOrder: boolean;
}

/** How far the order is, and what the person can do about it. */
export function StageSection({ status, isPushAllowed, isNewOrder }: Props) {
  // The merchant's id is put in once more after the spread further down, because the check against
  // undefined narrows that property alone and not the type of the whole object.
  const { merchant_details: merchant, map_data: map, order_details: order } = status;
  // May be missing. The texts and the bar are then left out, and so are both large buttons, since
  // an undefined current_stage equals neither of their stage names.
  const stage = status.current_order_status.stage_details;
  // Without a point there is no button to navigate, so detectCurrentLocation is called from here
  // only with a real place.
  const restaurant = pointOf(map?.merchant_coordinates);
  // An outlet without a contact gets no call button, even when self_delivery is set and the stage
  // is rider_picked_up.
  const contact = merchant?.outlet_contact;
  return (
    <>
      {stage && (
        <>
          <View style={styles.texts}>
            <Text style={textStyles.heading}>{stage.order_state}</Text>
            {!!stage.message && <StarredText text={stage.message} style={textStyles.detail} />}
          </View>
          <StagesBar details={stage} />
        </>
      )}
      <GameCard fromOrderStatus />
      <ReferralCard source="Order Status" />
      {merchant?.id !== undefined && (
        <VideoComponent merchant={{ ...merchant, id: merchant.id }} opensByItself={isNewOrder} />
      )}
      {!isPushAllowed && <NotificationsBanner />}
      {order.order_type === 'take_away' &&
        stage?.current_stage === 'ready_for_pickup' &&
        restaurant && (
          <PrimaryButton
            next
            label={strings.BTNNAVIGATETORESTUARANT}
            onPress={() => detectCurrentLocation(restaurant)}
          />
        )}
      {map?.self_delivery && stage?.current_stage === 'rider_picked_up' && contact && (
        <PrimaryButton
          next
          label={strings.BTNCALLRESTUARANT}
          onPress={() => void callNumber(contact)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ texts: { gap: fontRatio(4) } });
