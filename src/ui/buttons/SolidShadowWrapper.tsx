import type { ReactNode } from 'react';
import { StyleSheet, View, type ColorValue } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { percentOfWidth } from '@/core/tables/windowShare';

/** Names the side to which a solid shadow falls. */
export const SHADOW_DIRECTION = { left: 'left', right: 'right' } as const;

interface Props {
  children: ReactNode;
  shadowColor?: ColorValue;
  /** How far the shadow lies below its owner, and as far to the side. */
  shadowWidth?: number;
  shadowRadius?: number;
  shadowDirection?: keyof typeof SHADOW_DIRECTION;
}

/** Sets its children on a hard block of their own size. The block takes no room in the layout. */
export function SolidShadowWrapper({
  children,
  shadowColor = colorPalette.black,
  shadowWidth = percentOfWidth(1),
  shadowRadius = percentOfWidth(2),
  shadowDirection = 'right',
}: Props) {
  const aside = shadowDirection === 'left' ? -shadowWidth : shadowWidth;
  return (
    <View>
      <View
        style={[
          styles.block,
          {
            top: shadowWidth,
            bottom: -shadowWidth,
            left: aside,
            right: -aside,
            borderRadius: shadowRadius,
            backgroundColor: shadowColor,
          },
        ]}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { position: 'absolute' },
});
