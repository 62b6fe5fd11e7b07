import type { PickOptions } from './types';

interface Size {
  width: number;
  height: number;
}

/** The size that fits the asked limits in the same proportions, or nothing when it fits already. */
export function scaledDown(
  { width, height }: Size,
  { compressImageMaxWidth = Infinity, compressImageMaxHeight = Infinity }: PickOptions,
): Size | undefined {
  const share = Math.min(compressImageMaxWidth / width, compressImageMaxHeight / height);
  if (!(share < 1)) return undefined;
  return {
    width: Math.max(1, Math.round(width * share)),
    height: Math.max(1, Math.round(height * share)),
  };
}
