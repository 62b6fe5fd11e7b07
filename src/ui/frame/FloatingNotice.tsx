/*
 * Lays a short message over the page and passes the same text on to be announced.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

import { useAnnounced } from './useAnnounced';

/** A dark box near the foot of a page that says why a press did nothing. */
export const FloatingNotice = ({ text }: { text: string | null }) => {
  // Called with null too, as a hook has to run on every render.
  useAnnounced(text);
  // The outer view stays mounted without a text. It takes no touches, so what lies under it can
  // still be pressed.
  return (
    <View pointerEvents="none" style={styles.place}>
      {text !== null && <Text style={styles.text}>{text}</Text>}
    </View>
  );
};

/**
 * `overflow: 'hidden'` makes the text's background follow the rounded corners.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    right: percentOfWidth(5),
    bottom: percentOfHeight(10),
    left: percentOfWidth(5),
  },
  text: {
    ...textStyles.strongBody,
    overflow: 'hidden',
    padding: fontRatio(12),
    borderRadius: fontRatio(8),
    textAlign: 'center',
    color: colorPalette.white,
    backgroundColor: colorPalette.black,
  },
});
