/*
 * Shows a picture with a title, a subtitle, an optional button and whatever children follow.
 * Upright, the panel has a fixed share of the window's height, and the picture and its texts are
 * centred in what the button and children leave. Turned, both shrink to their content and
 * TurnedScroll lets it scroll.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { useRoom } from '@/core/tables/room';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { isStringNonEmpty } from '@/core/util/values';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

import { TurnedScroll } from './TurnedScroll';

interface Props {
  /**
   * If empty, its line is left out, as with the subtitle. An empty `actionLabel` likewise leaves
   * out the button.
   */
  title: string;
  subtitle: string;
  /** The button needs both its label and its action. */
  actionLabel?: string;
  onAction?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Stands below the button. */
  children?: ReactNode;
}

/** What a list shows while it has nothing to show. */
export function ZeroState({
  title,
  subtitle,
  actionLabel,
  onAction,
  containerStyle,
  children,
}: Props) {
  // TurnedScroll asks `useRoom` as well, so the heights change together with the switch to
  // scrolling. In a list of styles the later one wins: `low` undoes the height of `panel`, and
  // `containerStyle` can override both.
  const { isTurned } = useRoom();
  return (
    <TurnedScroll style={[styles.panel, isTurned && styles.low, containerStyle]}>
      <View style={[styles.middle, isTurned && styles.low]}>
        <Image source={imageRegistry.imgNoData} style={styles.picture} contentFit="contain" />
        {isStringNonEmpty(title) && <Text style={styles.title}>{title}</Text>}
        {isStringNonEmpty(subtitle) && <Text style={styles.subtitle}>{subtitle}</Text>}
      </View>
      {Boolean(actionLabel) && onAction && (
        <PrimaryButton label={actionLabel!.toUpperCase()} onPress={() => onAction()} />
      )}
      {children}
    </TurnedScroll>
  );
}

/**
 * With `contain`, the whole picture fits into its box, 25 by 40 percent of the window's width,
 * without cropping.
 */
const styles = StyleSheet.create({
  panel: {
    height: percentOfHeight(60),
    alignItems: 'center',
    paddingHorizontal: percentOfWidth(5),
  },
  /** No higher than its content. */
  low: { flex: 0, height: 'auto', gap: fontRatio(10) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: percentOfWidth(25), height: percentOfWidth(40) },
  title: {
    textAlign: 'center',
    ...textStyles.heading,
  },
  subtitle: {
    marginTop: percentOfWidth(5),
    textAlign: 'center',
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(14),
    color: colorPalette.black,
  },
});
