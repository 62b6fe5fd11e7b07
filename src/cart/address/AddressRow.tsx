/*
 * Draws one saved address as a pressable row with its icon, title, delivery time, address line and
 * arrow. It holds no state: whoever renders it passes a refusal once no outlet serves the address,
 * and this disables the press, fades the parts and hides the time. The refusal's own text stands
 * outside the faded block, so it keeps its full strength.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import type { UserAddress } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { getTimeDistanceColor } from '@/listings/cards/deliveryColors';
import { addressIcon, addressTitle } from '@/location/savedAddresses';
import { Press } from '@/ui/buttons/Press';

interface Props {
  address: UserAddress;
  /** No outlet goes there; the text tells why, and may be missing. */
  refusal?: { message: string | undefined };
  onPick: () => Promise<void>;
}

/** A saved address that the cart can be delivered to. */
export function AddressRow({ address, refusal, onPick }: Props) {
  // Missing parts drop out without leaving a stray comma: house "12", no building and area "Baner"
  // are shown as "12, Baner".
  const { address_name: name, house, building_name: building, delivery_area: area } = address;
  // A time of "35 Minutes" is shown as "35 mins". The replacement is case-sensitive, so any other
  // wording appears as it came.
  const { delivery_time: time } = address;
  // The presence of the refusal decides, not its message: one without words still disables and
  // fades the row.
  return (
    <Press disabled={refusal !== undefined} onPress={onPick} style={styles.row}>
      <Image
        source={addressIcon(name)}
        style={[styles.icon, refusal && styles.faint]}
        contentFit="contain"
      />
      <View style={styles.texts}>
        <View style={refusal && styles.faint}>
          <Text numberOfLines={1} style={textStyles.label}>
            {addressTitle(name)}
            {!refusal && time !== undefined && (
              <Text style={textStyles.strongBody}>
                {' • '}
                <Text style={{ color: getTimeDistanceColor(time, ' ', 'time') }}>
                  {time.replace('Minutes', 'mins')}
                </Text>
              </Text>
            )}
          </Text>
          <Text numberOfLines={2} style={textStyles.detail}>
            {[house, building, area].filter(Boolean).join(', ')}
          </Text>
        </View>
        {refusal?.message && <Text style={styles.refusal}>{refusal.message}</Text>}
      </View>
      <Image
        source={imageRegistry.newRightArrow}
        style={[styles.arrow, refusal && styles.faint]}
        contentFit="contain"
      />
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: fontRatio(12) },
  faint: { opacity: 0.4 },
  icon: { alignSelf: 'flex-start', width: fontRatio(20), height: fontRatio(20) },
  texts: { flex: 1, marginHorizontal: fontRatio(12), gap: fontRatio(3) },
  refusal: { ...textStyles.detail, color: colorPalette.meatRed },
  arrow: { width: fontRatio(14), height: fontRatio(14) },
});
