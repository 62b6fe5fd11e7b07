import { StyleSheet, View } from 'react-native';

import type { GreyscaleProps } from './types';

/** Takes the colours out of its content. */
export const Greyscale = ({ isOn, children }: GreyscaleProps) => (
  <View style={isOn && styles.grey}>{children}</View>
);

const styles = StyleSheet.create({ grey: { filter: 'grayscale(1)' } });
