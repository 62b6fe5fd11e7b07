/*
 * Checks that the plain function and the hook agree on whether an id is the current user's.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';

import { isViewer, useIsViewer } from './viewer';

test.each([
  [7, 7, true],
  [7, '7', true],
  [7, 8, false],
  [7, undefined, false],
  // An author without an id is not the guest.
  [null, undefined, false],
  [null, 7, false],
])('who uses the app is %p: "is it me?" for %p is %p', (viewer, id, expected) => {
  const { result } = renderHook(() => useIsViewer(id), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  });
  // The hook is mounted before the profile changes, so its result must follow the store. The rows
  // share that store, and dispatching null clears the 7 left by earlier ones.
  act(() => void store.dispatch(setUserProfile(viewer === null ? null : { id: viewer })));
  expect([isViewer(id), result.current]).toEqual([expected, expected]);
});
