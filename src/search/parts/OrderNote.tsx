import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';

import type { OrderState } from '../orderState';

/** Why a restaurant can't take the order, or that it takes it only for later. */
export function OrderNote({ state: { canOrder, note, opensAt } }: { state: OrderState }) {
  if (!note) return null;
  return (
    <View style={[styles.box, canOrder && styles.hint]}>
      <Text numberOfLines={2} style={styles.text}>
        {note}
      </Text>
      {opensAt && (
        <Text numberOfLines={1} style={[styles.text, styles.opensAt]}>
          {opensAt}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'flex-start',
    marginTop: fontRatio(6),
    paddingHorizontal: fontRatio(7),
    paddingVertical: fontRatio(3),
    borderRadius: fontRatio(4),
    backgroundColor: colorPalette.antiWhite,
  },
  hint: { backgroundColor: colorPalette.newLightYellow },
  text: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(14),
    color: colorPalette.black,
  },
  opensAt: { fontFamily: fontFamilies.secondaryPoppinsRegular },
});
