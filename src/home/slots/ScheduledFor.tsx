/*
 * Writes the scheduling label and the start of the chosen slot as one centred line of small text.
 */
import { StyleSheet, Text } from 'react-native';

import type { PreOrderFilter } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { percentOfHeight } from '@/core/tables/windowShare';
import { slotText } from '@/listings/slots/slots';

/** The slot that the lists are narrowed to. */
export function ScheduledFor({ slot }: { slot: PreOrderFilter }) {
  // The end of the slot is left out. With a single line allowed, adjustsFontSizeToFit shrinks a
  // long text to the width it has, where it would otherwise be cut off.
  return (
    <Text numberOfLines={1} adjustsFontSizeToFit style={styles.text}>
      {strings.lblScheduleFor}: {slotText(slot.pre_order_start_time)}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    marginTop: percentOfHeight(1),
    textAlign: 'center',
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(16),
    color: colorPalette.black,
  },
});
