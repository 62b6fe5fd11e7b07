import type { ComponentProps } from 'react';
import Svg, { Path } from 'react-native-svg';

import { colorPalette } from '@/core/tables/colors';

/** Round corners at the left, three notches at the right, and room for the shadow. */
const TAG =
  'M7 1H39.2L33.7 6.47L39.2 11.93L33.7 17.4L39.2 22.87L33.7 28.33L39.2 33.8H7a5 5 0 0 1-5-5V6a5 5 0 0 1 5-5Z';

/** A coupon's tag with a hard shadow. It stretches to the size given. */
export const ZigZagIcon = (props: ComponentProps<typeof Svg>) => (
  <Svg width={46} height={37} viewBox="0 0 46 37" preserveAspectRatio="none" {...props}>
    <Path d={TAG} fill={colorPalette.darkBlack} transform="translate(3 2)" />
    <Path d={TAG} fill={colorPalette.offerColor} />
  </Svg>
);
