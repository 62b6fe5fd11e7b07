import { StyleSheet, View } from 'react-native';

import type { MerchantDetail } from '@/cart/outletTypes';
import { ServiceabilityMessage } from '@/cart/ServiceabilityMessage';
import { useAppSelector } from '@/core/store/hooks';
import type { PreOrderSelection } from '@/core/store/types';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

import { isScheduled, missedSlotNotice, obstacle } from './orderability';

interface Props {
  restaurantData: MerchantDetail;
  selectedPreOrderData: PreOrderSelection | null;
  /** The outlet has no slot for the time that was chosen on Home. */
  isSlotMissed: boolean;
  /** Stands in the header that stays in view while the menu scrolls, from edge to edge. */
  fromMainScreen?: boolean;
}

/** Why the order can't be taken as it is, or not for the time that was chosen before. */
export function ServiceabilityMessageContainer({
  restaurantData,
  selectedPreOrderData,
  isSlotMissed,
  fromMainScreen = false,
}: Props) {
  const message = useAppSelector(({ cartReducer: { serviceAble, cart } }) => {
    const hasSlot = isScheduled(selectedPreOrderData, cart);
    const reason = obstacle(restaurantData, serviceAble, hasSlot);
    return reason || (isSlotMissed && !hasSlot ? missedSlotNotice(restaurantData) : '');
  });
  if (!message) return null;
  return (
    <View style={fromMainScreen ? styles.inHeader : styles.inMenu}>
      <ServiceabilityMessage msg={message} />
    </View>
  );
}

const styles = StyleSheet.create({
  inMenu: { marginBottom: percentOfHeight(2) },
  inHeader: { marginHorizontal: percentOfWidth(-5), marginBottom: percentOfHeight(1) },
});
