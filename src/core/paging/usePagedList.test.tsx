/*
 * Renders the hook with loaders that record or count what is asked, and changes what surrounds it:
 * the query, the connection and the person signed in. These reach the pager as `reload` and
 * `stop`, as `recover`, and as `renew` or `recover`.
 */
import { act, renderHook } from '@testing-library/react-native';

import { personIs } from '@/core/session/person';
import { viewer } from '@/core/session/viewer';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { reachability } from '@/platform/reachability/reachability';

import type { LoadPage } from './page';
import { usePagedList } from './usePagedList';

test('the list starts anew with its query and fetches with the present props', async () => {
  const asked: string[] = [];
  const loadFor =
    (person: string): LoadPage<string> =>
    async (page) => {
      asked.push(`${person} ${page}`);
      return { items: [`${person} ${page}`], hasNextPage: true };
    };
  const { result, rerender, unmount } = renderHook(
    ({ person }: { person: string | null }) =>
      usePagedList({ query: person, load: loadFor(person ?? 'nobody') }),
    { initialProps: { person: null } as { person: string | null } },
  );
  await act(async () => {
    await result.current.loadNext();
    await result.current.refresh();
  });
  // With a null query no `reload` has run, so the pager still waits for its first page: `loadNext`
  // returns and `refresh` merely leaves a mark.
  expect(result.current.loading).toBe('first');
  expect(asked).toEqual([]);

  await act(async () => rerender({ person: 'Asha' }));
  await act(() => result.current.loadNext());
  expect(result.current.items).toEqual(['Asha 1', 'Asha 2']);

  // The new `load` is set in a layout effect, before the effect that reloads, so page 1 is already
  // fetched for Ravi.
  await act(async () => rerender({ person: 'Ravi' }));
  expect(result.current.items).toEqual(['Ravi 1']);

  await act(async () => rerender({ person: null }));
  await act(() => result.current.loadNext());
  expect(result.current).toMatchObject({ items: [], loading: 'first' });
  expect(asked).toEqual(['Asha 1', 'Asha 2', 'Ravi 1']);
  unmount();
});

test('what failed without a connection goes on once there is one', async () => {
  let isConnected = true;
  jest.spyOn(reachability, 'current').mockImplementation(() => isConnected);
  const subscribe = jest.spyOn(reachability, 'subscribe');
  const connect = (next: boolean) =>
    act(async () => {
      isConnected = next;
      // Calls the first listener that was subscribed after the spy was set, as a real change of
      // the connection would.
      subscribe.mock.calls[0]![0]();
    });
  const load = jest.fn<ReturnType<LoadPage<number>>, [number]>(async (page) =>
    isConnected ? { items: [page], hasNextPage: true } : null,
  );
  const { result } = renderHook(() => usePagedList({ load }));
  await act(async () => undefined);
  await connect(false);
  await act(() => result.current.loadNext());
  expect(result.current).toMatchObject({ items: [1], failed: true });
  await connect(true);
  expect(result.current).toMatchObject({ items: [1, 2], failed: false });

  await connect(false);
  await connect(true);
  // Page 1, page 2 without success and page 2 again. The second reconnection finds nothing that
  // failed.
  expect(load).toHaveBeenCalledTimes(3);
});

test('what a guest was shown is asked for again once they have signed in', async () => {
  const load = jest.fn(async () => ({ items: [viewer()?.id ?? 0], hasNextPage: false }));
  const { result } = renderHook(() => usePagedList({ load }));
  const signIn = () =>
    act(async () => {
      personIs(7);
      store.dispatch(setUserProfile({ id: 7 }));
    });
  await act(async () => undefined);
  expect(result.current.items).toEqual([0]);
  // The last request was made for a guest, so this renews the list although nothing failed. After
  // the renewal that no longer holds, and a second sign-in asks for nothing.
  await signIn();
  expect(result.current.items).toEqual([7]);
  // Theirs by now.
  await signIn();
  expect(load).toHaveBeenCalledTimes(2);
});
