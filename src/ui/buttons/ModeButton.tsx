import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { unSelectedStateBorder } from '@/core/tables/chipStyles';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfHeight } from '@/core/tables/windowShare';
import { SolidShadowWrapper } from '@/ui/buttons/SolidShadowWrapper';

import { Press } from './Press';

interface Props {
  isOn: boolean;
  onPress: () => void;
  width: number;
  /** Names the button, and stands on it unless there is something else to draw. */
  label: string;
  children?: ReactNode;
  /** One of several modes, of which one is on, rather than a switch of its own. */
  isChoice?: boolean;
}

/** Delivery, pickup, or a time for later: raised and yellow while it is on. */
export function ModeButton({ isOn, onPress, width, label, children, isChoice = false }: Props) {
  const content = children ?? (
    <Text numberOfLines={1} style={[styles.label, isOn && styles.labelOn]}>
      {label}
    </Text>
  );
  return (
    <Press
      accessibilityRole={isChoice ? 'radio' : 'button'}
      aria-label={label}
      aria-checked={isChoice ? isOn : undefined}
      aria-pressed={isChoice ? undefined : isOn}
      onPress={onPress}
      hitSlop={4}
      style={{ width }}
    >
      {isOn ? (
        <SolidShadowWrapper shadowWidth={SHADOW} shadowRadius={RADIUS}>
          <View style={[styles.face, styles.faceOn]}>{content}</View>
        </SolidShadowWrapper>
      ) : (
        <View style={[unSelectedStateBorder, styles.face]}>{content}</View>
      )}
    </Press>
  );
}

const SHADOW = 2;
const RADIUS = 4;

const styles = StyleSheet.create({
  face: {
    height: percentOfHeight(5.3) - SHADOW,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS,
  },
  faceOn: {
    borderWidth: 1,
    borderColor: colorPalette.black,
    backgroundColor: colorPalette.newYellow,
  },
  label: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(17),
    color: colorPalette.newSilver,
  },
  labelOn: { fontFamily: fontFamilies.secondarySemiBold, color: colorPalette.darkBlack },
});
