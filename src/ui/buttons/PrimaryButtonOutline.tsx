/*
 * Draws an outlined button whose presses go straight to `Press`, without the pause that
 * `PrimaryButton` adds. There are two ways to be busy: `Press` sees to a promise given back by
 * `onPress`, while `isBusy` comes from the parent.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

import { Press } from './Press';

interface Props {
  label: string;
  onPress?: () => unknown;
  /** At work for another reason than its own press, which shows by itself. */
  isBusy?: boolean;
  /** An arrow after the label. */
  next?: boolean;
  /** Left out or 0: as wide as the parent. */
  width?: number;
  /**
   * Left out or 0: six percent of the window's height.
   */
  height?: number;
  /**
   * The line height follows it at 1.2 times, so 20 gives 24.
   */
  fontSize?: number;
}

/** The second choice beside a main button. */
export function PrimaryButtonOutline({
  label,
  onPress,
  isBusy = false,
  next = false,
  width,
  height: ownHeight,
  fontSize = percentOfHeight(2),
}: Props) {
  // `||` rather than `??`, so that 0 falls back as well. The touch area below grows from the
  // result: a height of 30 adds 7 on each side, and one of 44 or more adds nothing.
  const height = ownHeight || percentOfHeight(6);
  return (
    <Press
      aria-busy={isBusy}
      disabled={isBusy}
      hitSlop={Math.max(0, (44 - height) / 2)}
      onPress={onPress}
      style={[styles.button, { width: width || '100%', height }, isBusy && styles.faint]}
    >
      <Text numberOfLines={2} style={[styles.label, { fontSize, lineHeight: fontSize * 1.2 }]}>
        {label}
      </Text>
      {next && <Image source={imageRegistry.next} style={styles.next} contentFit="contain" />}
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: percentOfHeight(0.2),
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: percentOfHeight(0.5),
  },
  faint: { opacity: 0.25 },
  label: {
    flexShrink: 1,
    textAlign: 'center',
    fontFamily: fontFamilies.sofiaBold,
    color: colorPalette.eggPlant,
  },
  next: {
    width: percentOfHeight(1.5),
    height: percentOfHeight(1.5),
    marginLeft: percentOfWidth(1.5),
  },
});
