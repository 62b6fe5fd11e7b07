import { StyleSheet, View } from 'react-native';

import type { MerchantDetail } from '@/cart/outletTypes';
import { ServiceabilityMessage } from '@/cart/ServiceabilityMessage';
import { useAppSelector } from '@/core/store/hooks';
import type { OrderingType } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { useRoom } from '@/core/tables/room';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { TourClock } from '@/ui/buttons/TourClock';
import { ModalLayer } from '@/ui/popups/ModalLayer';

import { usePresentSlot } from '../slots/presentSlot';
import { ModeButtons } from './ModeButtons';
import { obstacle } from './orderability';

interface Props {
  restaurantData: MerchantDetail;
  deliveryMethod: OrderingType;
  /** Takes the coachmark away as well. */
  setDeliveryMethod: (mode: OrderingType) => void;
  closeCoachmark: () => void;
  onSelectPreOrder: () => void;
}

/** Shows once what can be done when nobody delivers now: another mode, or another time. */
export function ServiceabilityCoachmark({
  restaurantData,
  deliveryMethod,
  setDeliveryMethod,
  closeCoachmark,
  onSelectPreOrder,
}: Props) {
  const serviceAble = useAppSelector(({ cartReducer }) => cartReducer.serviceAble);
  const slot = usePresentSlot();
  const { isTurned } = useRoom();
  const message = obstacle(restaurantData, serviceAble, slot !== null);
  const { ordering_types: offered, pre_order: takesPreOrders } = restaurantData;
  return (
    <ModalLayer animationType="fade" onClose={stay}>
      <View style={styles.dim}>
        <View accessibilityViewIsModal style={[styles.card, isTurned && styles.turnedCard]}>
          {!!message && (
            <View style={styles.message}>
              <ServiceabilityMessage msg={message} />
            </View>
          )}
          {offered.length > 0 && (
            <ModeButtons offered={offered} mode={deliveryMethod} onChoose={setDeliveryMethod}>
              {takesPreOrders && (
                <TourClock
                  isOn={slot?.strDate !== undefined}
                  height={percentOfHeight(5.3)}
                  onPress={onSelectPreOrder}
                />
              )}
            </ModeButtons>
          )}
        </View>
        {/* After the card, so that a browser gives the focus to its buttons. */}
        <Press accessibilityLabel="Close" style={styles.outside} onPress={closeCoachmark} />
      </View>
    </ModalLayer>
  );
}

/** The back button: the way out is a touch beside the card. */
const stay = () => undefined;

const styles = StyleSheet.create({
  // Without a level of its own, a phone would put `outside` behind it, where no touch arrives.
  dim: { flex: 1, zIndex: 0, backgroundColor: 'rgba(0, 0, 0, 0.85)' },
  outside: { ...StyleSheet.absoluteFill, zIndex: -1 },
  card: {
    marginTop: percentOfHeight(45),
    marginHorizontal: percentOfWidth(2),
    paddingVertical: percentOfHeight(2),
    paddingHorizontal: percentOfWidth(3),
    borderRadius: percentOfWidth(3),
    backgroundColor: colorPalette.pureWhite,
  },
  turnedCard: {
    alignSelf: 'center',
    width: percentOfWidth(96),
    marginTop: 'auto',
    marginBottom: 'auto',
  },
  message: { marginBottom: percentOfHeight(2), marginHorizontal: percentOfWidth(-5) },
});
