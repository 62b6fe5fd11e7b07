/*
 * Keeps the shimmer's props, pace and band the same on all platforms.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { percentOfWidth } from '@/core/tables/windowShare';

export interface ShimmerProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const SWEEP_MS = 1600;
export const BAND_WIDTH = percentOfWidth(45);
/**
 * The last two digits are opacity: clear edges, 60% in the middle.
 */
export const BAND_COLORS = ['#FDFDFA00', '#FDFDFA99', '#FDFDFA00'] as const;
