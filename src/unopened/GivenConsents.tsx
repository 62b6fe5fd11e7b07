/*
 * Draws two statements, each beside a ticked box that doesn't react to presses. A row wraps
 * whatever it is given in one Text, and links are Texts nested in it, so the second statement
 * wraps as a single paragraph.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { showDialog } from '@/platform/dialogs/dialogs';

const Row = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    <Image source={imageRegistry.checked_blackbox} contentFit="contain" style={styles.box} />
    <Text style={styles.text}>{children}</Text>
  </View>
);

/**
 * Both links open the same dialog: the child text changes the words shown, not where the press
 * leads.
 */
const Link = ({ children }: { children: string }) => (
  <Text
    accessibilityRole="link"
    style={styles.link}
    onPress={() => showDialog({ title: 'privacy' })}
  >
    {children}
  </Text>
);

/** What everybody with a profile has agreed to: it can't be taken back here. */
export const GivenConsents = () => (
  <View style={styles.rows}>
    <Row>{strings.lblAgeConfirmation}</Row>
    <Row>
      I agree with the <Link>privacy policy</Link> and <Link>community guidelines.</Link>
    </Row>
  </View>
);

/**
 * `flex: 1` holds the text to the width beside the box, so long statements wrap instead of running
 * off the edge.
 */
const styles = StyleSheet.create({
  rows: { gap: fontRatio(10), marginVertical: fontRatio(20) },
  row: { flexDirection: 'row', gap: fontRatio(10) },
  box: { width: fontRatio(18), height: fontRatio(18) },
  text: { ...textStyles.body, flex: 1 },
  link: { textDecorationLine: 'underline' },
});
