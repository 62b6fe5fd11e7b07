/*
 * Asks for a last confirmation before a pickup or scheduled order goes on to payment. It reads the
 * cart and its outlet from the store and puts together an outlet block, a time block or both. The
 * parent owns the visibility: dismissing the sheet and closing the card both end in
 * onRequestClose, and only the button leads to onConfirm.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { formatIndianTime } from '@/core/util/dates';
import { getNumberFromString, getTimeDistanceColor } from '@/listings/cards/deliveryColors';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { PopupCard } from '@/ui/popups/PopupCard';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';
import { DotSeparator } from '@/ui/widgets/DotSeparator';

/**
 * Analytics receives this text in lower case and the button shows it in capitals. Rewording it
 * changes the reported title too.
 */
const GO_ON = 'got it. proceed to payment';

interface Props {
  isShowModal: boolean;
  onRequestClose: () => void;
  onConfirm: () => void;
}

/** Before a pickup or a scheduled order is paid: when and where it will be ready. */
export function OrderConfirmationPopup({ isShowModal, onRequestClose, onConfirm }: Props) {
  const { cart, activeRestaurant } = useAppSelector(({ cartReducer }) => cartReducer);
  const isPickup = cart.ordering_type === 'take_away';
  // Also what makes the non-null assertion on schedule_time below valid: the Schedule block is
  // rendered only when this is true.
  const isScheduled = cart.schedule_time !== undefined;
  // Used for pickups only; a scheduled delivery has its own heading. A scheduled pickup gets this
  // title and both blocks.
  const pickupTitle = isScheduled ? 'Pick your scheduled order' : 'Pick your order from';

  // The event isn't awaited, so slow reporting can't hold up the payment.
  const confirm = () => {
    void combinedEvents('button_clicked', { Button_source: 'cart', Button_title: GO_ON });
    onConfirm();
  };

  return (
    <SlidingSheet isVisible={isShowModal} onDismiss={onRequestClose}>
      <PopupCard
        heading={isPickup ? pickupTitle : 'Order is scheduled for'}
        onClose={onRequestClose}
      >
        <View style={styles.blocks}>
          {isPickup && <Outlet outlet={activeRestaurant} />}
          {isScheduled && <Schedule time={cart.schedule_time!} />}
        </View>
        <PrimaryButton
          next
          label={GO_ON.toUpperCase()}
          width={percentOfWidth(85)}
          onPress={confirm}
        />
      </PopupCard>
    </SlidingSheet>
  );
}

interface OutletFacts {
  name?: string;
  outlet_address?: string;
  /** "2.5 Kms" */
  delivery_distance?: string;
}

/**
 * Without a distance the separator goes as well, so no dot trails the name. The number is turned
 * into a string and trimmed before " km" is added, which avoids a double space.
 */
const Outlet = ({
  outlet: { name, outlet_address, delivery_distance: far },
}: {
  outlet: OutletFacts;
}) => (
  <View style={styles.block}>
    <View style={styles.row}>
      <Image source={imageRegistry.cartPickup} style={styles.icon} contentFit="contain" />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {far !== undefined && (
        <>
          <DotSeparator />
          <Text
            style={[textStyles.strongBody, { color: getTimeDistanceColor(far, 'Kms', 'distance') }]}
          >
            {`${String(getNumberFromString(far, 'Kms')).trim()} km`}
          </Text>
        </>
      )}
    </View>
    <Text style={textStyles.detail}>{outlet_address}</Text>
  </View>
);

/**
 * The space that ends the date format keeps the year apart from the weekday, which is nested to
 * take the same font in a paler colour. Square brackets mark "At" as plain text, so half past
 * seven in the evening reads "At 07:30 PM".
 */
const Schedule = ({ time }: { time: string }) => (
  <View style={styles.block}>
    <View style={styles.row}>
      <Image source={imageRegistry.cartClock} style={styles.icon} contentFit="contain" />
      <Text style={styles.name}>
        {formatIndianTime(time, 'MMMM DD, YYYY ')}
        <Text style={styles.weekday}>{formatIndianTime(time, '(dddd)')}</Text>
      </Text>
    </View>
    <Text style={textStyles.detail}>{formatIndianTime(time, '[At] hh:mm A')}</Text>
  </View>
);

const styles = StyleSheet.create({
  blocks: { gap: fontRatio(14), paddingVertical: fontRatio(16) },
  block: { gap: fontRatio(4) },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: fontRatio(18), height: fontRatio(18), marginRight: fontRatio(8) },
  name: { ...textStyles.label, flexShrink: 1 },
  weekday: { color: colorPalette.newSilver },
});
