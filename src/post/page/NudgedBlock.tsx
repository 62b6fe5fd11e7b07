import { Image } from 'expo-image';
import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';

interface Props {
  /** Points at the button that follows the author, who stands on top of the block. */
  isNudging: boolean;
  /** Of the block, for a story that shows it. */
  view?: RefObject<View | null>;
  children: ReactNode;
}

/** What somebody has posted, above what others say to it. */
export const NudgedBlock = ({ isNudging, view, children }: Props) => (
  <View ref={view} collapsable={false} style={[styles.block, isNudging && styles.lowered]}>
    {isNudging && (
      <Image
        source={imageRegistry.followForMore}
        accessibilityLabel="Follow for more"
        contentFit="contain"
        style={styles.bubble}
      />
    )}
    {children}
  </View>
);

const BUBBLE = percentOfHeight(5);

const styles = StyleSheet.create({
  block: {
    paddingTop: percentOfHeight(1),
    paddingBottom: fontRatio(6),
    paddingHorizontal: percentOfWidth(5),
    backgroundColor: colorPalette.pureWhite,
  },
  /** Room for the bubble. */
  lowered: { paddingTop: BUBBLE },
  bubble: {
    position: 'absolute',
    top: 0,
    right: percentOfWidth(3),
    width: percentOfWidth(50),
    height: BUBBLE,
  },
});
