/*
 * Draws a picture whole within its box, tinted white on request, and offers it to screen readers
 * only when a label is given.
 */
import { Image } from 'expo-image';

import { colorPalette } from '@/core/tables/colors';

import type { SmallPictureProps } from './smallPictureProps';

export const SmallPicture = ({ source, label, isWhite = false, style }: SmallPictureProps) => (
  <Image
    accessible={label !== undefined}
    accessibilityLabel={label}
    source={source}
    tintColor={isWhite ? colorPalette.pureWhite : undefined}
    style={style}
    contentFit="contain"
  />
);
