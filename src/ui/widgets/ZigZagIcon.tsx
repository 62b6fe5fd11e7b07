import type { ComponentProps } from 'react';
import Svg, { Path } from 'react-native-svg';

import { colorPalette } from '@/core/tables/colors';

import { TAG, TAG_HEIGHT, TAG_WIDTH } from './zigZagTag';

/** A coupon's tag with a hard shadow. It stretches to the size given. */
export const ZigZagIcon = (props: ComponentProps<typeof Svg>) => (
  <Svg
    width={TAG_WIDTH}
    height={TAG_HEIGHT}
    viewBox={`0 0 ${TAG_WIDTH} ${TAG_HEIGHT}`}
    preserveAspectRatio="none"
    {...props}
  >
    <Path d={TAG} fill={colorPalette.darkBlack} transform="translate(3 2)" />
    <Path d={TAG} fill={colorPalette.offerColor} />
  </Svg>
);
