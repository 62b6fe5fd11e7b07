/*
 * Centres a `PrimaryButton` with a gap above it; the props are spread after `width`, so a caller's
 * own width replaces the default `percentOfWidth(86)`.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';

import { PrimaryButton } from '../buttons/PrimaryButton';

/** The main button at the foot of a pop-up's card. */
export const PopupButton = (props: ComponentProps<typeof PrimaryButton>) => (
  <View style={styles.place}>
    <PrimaryButton width={percentOfWidth(86)} {...props} />
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', marginTop: fontRatio(20) },
});
