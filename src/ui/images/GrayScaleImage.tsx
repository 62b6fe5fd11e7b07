import type { ReactNode } from 'react';

import { Greyscale } from '@/platform/greyscale/Greyscale';

interface Props {
  disabled?: boolean;
  children: ReactNode;
}

/** Draws its content, usually one picture, without colours when what it shows cannot be ordered. */
export const GrayScaleImage = ({ disabled = false, children }: Props) => (
  <Greyscale isOn={disabled}>{children}</Greyscale>
);
