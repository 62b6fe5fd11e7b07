/*
 * Sets a PrimaryButton in a white strip; the caller's props are spread after next, so they can
 * override it.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

/** The way on, below all that there is to choose from. */
export const PaymentFooter = (props: ComponentProps<typeof PrimaryButton>) => (
  <View style={styles.footer}>
    <PrimaryButton next {...props} />
  </View>
);

/**
 * The negative offset throws the shadow upwards, over what lies above the strip.
 */
const styles = StyleSheet.create({
  footer: {
    alignItems: 'center',
    paddingVertical: fontRatio(12),
    backgroundColor: colorPalette.pureWhite,
    boxShadow: '0px -4px 12px rgba(0, 0, 0, 0.08)',
  },
});
