import { Dimensions, type View } from 'react-native';

/**
 * Whether any of a view lies within the window, or at least a share of it. A view that cannot be
 * measured counts.
 */
export function isOnScreen(view: View | null, leastShare = 0): boolean {
  const box = (view as unknown as Partial<Element> | null)?.getBoundingClientRect?.();
  if (!box) return true;
  const { width, height } = Dimensions.get('window');
  const shownWidth = Math.min(box.right, width) - Math.max(box.left, 0);
  const shownHeight = Math.min(box.bottom, height) - Math.max(box.top, 0);
  if (shownWidth <= 0 || shownHeight <= 0) return false;
  return shownWidth * shownHeight >= leastShare * box.width * box.height;
}
