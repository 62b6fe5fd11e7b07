import { StyleSheet, View } from 'react-native';

import type { MerchantDetail } from '@/cart/outletTypes';
import { ServiceabilityMessage } from '@/cart/ServiceabilityMessage';
import { useAppSelector } from '@/core/store/hooks';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

import { usePresentSlot } from '../slots/presentSlot';
import { missedSlotNotice, obstacle } from './orderability';

interface Props {
  restaurantData: MerchantDetail;
  /** The outlet has no slot for the time that was chosen on Home. */
  isSlotMissed: boolean;
  /** Stands in the header that stays in view while the menu scrolls, from edge to edge. */
  fromMainScreen?: boolean;
}

/** Why the order can't be taken as it is, or not for the time that was chosen before. */
export function ServiceabilityMessageContainer({
  restaurantData,
  isSlotMissed,
  fromMainScreen = false,
}: Props) {
  const answer = useAppSelector(({ cartReducer }) => cartReducer.serviceAble);
  const hasSlot = usePresentSlot() !== null;
  const message =
    obstacle(restaurantData, answer, hasSlot) ||
    (isSlotMissed && !hasSlot ? missedSlotNotice(restaurantData) : '');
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
