import { Dimensions, type View } from 'react-native';

/** Whether any of a view lies within the window. A view that cannot be measured counts. */
export function isOnScreen(view: View | null): boolean {
  const box = (view as unknown as Partial<Element> | null)?.getBoundingClientRect?.();
  if (!box) return true;
  const { width, height } = Dimensions.get('window');
  return box.width > 0 && box.bottom > 0 && box.right > 0 && box.top < height && box.left < width;
}
