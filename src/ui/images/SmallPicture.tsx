import { Image } from 'expo-image';

import { colorPalette } from '@/core/tables/colors';

import type { SmallPictureProps } from './smallPictureProps';

export const SmallPicture = ({ source, isWhite = false, style }: SmallPictureProps) => (
  <Image
    source={source}
    tintColor={isWhite ? colorPalette.pureWhite : undefined}
    style={style}
    contentFit="contain"
  />
);
