import { pictureFormat, type ReadBytes } from './pictureFormat';
import type { PickOptions, SendOptions } from './types';

interface Size {
  width: number;
  height: number;
}

interface CopyPlan {
  /** Where it has to become smaller. */
  size?: Size;
  mime: 'image/png' | 'image/jpeg';
  /** The picture must not go as it is, not even if no copy can be made. */
  isNeeded: boolean;
}

/** The size that fits the asked limits in the same proportions, or nothing when it fits already. */
function scaledDown(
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

/** How to copy a picture, or nothing for one that stays as it is. A copy of a moving one stands still. */
export function planCopy(
  picture: Size,
  read: ReadBytes,
  { includeBase64 = false, withoutNotes = false, ...limits }: SendOptions,
): CopyPlan | undefined {
  const { isCommon, hasNotes, isMoving, hasHoles } = pictureFormat(read);
  const size = scaledDown(picture, limits);
  const isNeeded = includeBase64 || (withoutNotes && hasNotes);
  if (!isNeeded && isCommon && (isMoving || !size)) return undefined;
  return { size, mime: hasHoles && !includeBase64 ? 'image/png' : 'image/jpeg', isNeeded };
}
