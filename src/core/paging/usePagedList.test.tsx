import { act, renderHook } from '@testing-library/react-native';

import type { LoadPage } from './pager';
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
  expect(result.current.loading).toBe('first');
  expect(asked).toEqual([]);

  await act(async () => rerender({ person: 'Asha' }));
  await act(() => result.current.loadNext());
  expect(result.current.items).toEqual(['Asha 1', 'Asha 2']);

  await act(async () => rerender({ person: 'Ravi' }));
  expect(result.current.items).toEqual(['Ravi 1']);

  await act(async () => rerender({ person: null }));
  await act(() => result.current.loadNext());
  expect(result.current).toMatchObject({ items: [], loading: 'first' });
  expect(asked).toEqual(['Asha 1', 'Asha 2', 'Ravi 1']);
  unmount();
});
