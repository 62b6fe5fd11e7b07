/*
 * Draws a band with a speech bubble that advises pinning close friends; PersonRow places it right
 * below the row whose button it is about.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { DialogueWithShadow } from '@/ui/widgets/DialogueWithShadow';

import { ACTION_WIDTH } from './MemberAction';

/**
 * Taken off half the button's width so that the middle of the tail, not its edge, meets the middle
 * of the button. Where ACTION_WIDTH comes to 68, the position is 34 - 10 = 24.
 */
const HALF_TAIL = 10;

/** Points up at the button of the row above. */
export const PinTip = () => (
  <View style={styles.band}>
    <DialogueWithShadow rightPosition={ACTION_WIDTH / 2 - HALF_TAIL}>
      <View style={styles.content}>
        <Image source={imageRegistry.pinFriend} contentFit="contain" style={styles.pin} />
        <Text style={styles.text}>Pin close friends to filter out the crowd.</Text>
      </View>
    </DialogueWithShadow>
  </View>
);

/**
 * The band's side padding equals that of the row in PersonRow, so both share a right edge to
 * measure from. Changing one alone moves the tail away from the button.
 */
const styles = StyleSheet.create({
  band: {
    marginTop: fontRatio(6),
    paddingTop: fontRatio(16),
    paddingBottom: fontRatio(12),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: colorPalette.newLightGrey,
  },
  content: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(8) },
  pin: { width: fontRatio(18), height: fontRatio(18) },
  text: { flexShrink: 1, ...textStyles.strongBody },
});
