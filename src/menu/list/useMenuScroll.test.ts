/*
 * Drives the hook with a fake list to check how a jump changes what the same offset means.
 */
import { act, renderHook } from '@testing-library/react-native';

import { percentOfHeight } from '@/core/tables/windowShare';

import { useMenuScroll } from './useMenuScroll';

test('the header stays pinned above a category that a short jump leads to', () => {
  const jumpToRow = jest.fn();
  const list = { current: { jumpToRow, rowAt: () => 0 } as never };
  const { result } = renderHook(() => useMenuScroll(list, [2]));
  const scrollTo = (share: number) =>
    act(() => result.current.handleScroll(percentOfHeight(share)));

  // 60 lies between the bounds of 50 and 70, so the header keeps its state: loose here, pinned
  // after the jump. 40 releases it.
  scrollTo(60);
  expect(result.current.isScrolled).toBe(false);
  act(() => result.current.scrollToIndex(2));
  expect(jumpToRow).toHaveBeenCalledWith(2, expect.any(Number));
  scrollTo(60);
  expect(result.current.isScrolled).toBe(true);
  scrollTo(40);
  expect(result.current.isScrolled).toBe(false);
});
