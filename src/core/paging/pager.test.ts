/*
 * Drives the pager with a loader whose replies are held back, so that each test decides in which
 * order they come in. A request is named by its index in the order of asking, not by its page
 * number. Awaiting a reply gives the pager time to take it in and perhaps to ask for more, and
 * after that the tests look at the rows shown, the pages asked for and the state. Renewals start
 * from a list that has already arrived, so their indexes go on from its number of pages.
 */
import type { Page } from './page';
import { createPager } from './pager';

interface Row {
  id: number;
}

const page = (ids: number[], hasNextPage = true): Page<Row> => ({
  items: ids.map((id) => ({ id })),
  hasNextPage,
});

/** A list whose replies the test gives when it likes. */
function heldList(needsBefore = false) {
  const requests: {
    page: number;
    before: readonly Row[];
    reply: (page: Page<Row> | null) => Promise<void>;
  }[] = [];
  const pager = createPager<Row>({ keyOf: ({ id }) => id, needsBefore });
  // The signal is left unused on purpose: a reply to a request that was called off still arrives,
  // and the pager itself has to drop it.
  pager.use(
    (number, _signal, before) =>
      new Promise((resolve) => {
        const reply = async (answer: Page<Row> | null) => {
          resolve(answer);
          // `resolve` only queues what waits for the answer. The pager's own code runs some
          // promise turns later, through `catch`, `await` and, for a renewal, `fetchPages`;
          // without these turns the checks would see the state from before the reply.
          for (let turn = 0; turn < 8; turn += 1) await Promise.resolve();
        };
        requests.push({ page: number, before, reply });
      }),
  );
  const ids = () => pager.current().items.map(({ id }) => id);
  const asked = () => requests.map((request) => request.page);
  // Throws when no request has that index, so a reply also proves that the pager has asked.
  const reply = (index: number, answer: Page<Row> | null) => requests[index]!.reply(answer);
  const before = (index: number) => requests[index]!.before.map(({ id }) => id);
  return { pager, ids, asked, before, reply };
}

test('pages follow each other, one request at a time, up to the end', async () => {
  const { pager, ids, asked, before, reply } = heldList();
  void pager.reload();
  // Does nothing, as the first page is still on its way. Of the two calls further down the second
  // is ignored in the same way, and the last one because page 2 said that the list ends there.
  void pager.loadNext();
  await reply(0, page([1, 2]));
  void pager.loadNext();
  void pager.loadNext();
  await reply(1, page([2, 3], false));
  void pager.loadNext();

  expect(asked()).toEqual([1, 2]);
  expect([before(0), before(1)]).toEqual([[], [1, 2]]);
  expect(ids()).toEqual([1, 2, 3]);
  expect(pager.current()).toMatchObject({ loading: null, hasNextPage: false });
});

test('what is added before the first page has come stays where it was put', async () => {
  const { pager, ids, reply } = heldList();
  void pager.reload();
  pager.change((rows) => [...rows, { id: 2 }, { id: 9 }]);
  pager.change((rows) => [{ id: 7 }, ...rows]);
  expect(ids()).toEqual([7, 2, 9]);
  // Both changes are applied to the empty list at once and again, in the same order, to the page
  // that arrives: [1, 2] becomes [1, 2, 2, 9], then [7, 1, 2, 2, 9], and the second 2 is dropped
  // as a double.
  await reply(0, page([1, 2]));
  expect(ids()).toEqual([7, 1, 2, 9]);
});

test('a page without news leaves the list as it is', async () => {
  const { pager, asked, reply } = heldList();
  void pager.reload();
  await reply(0, page([1, 2]));
  const { items } = pager.current();
  void pager.loadNext();
  await reply(1, page([2, 1]));
  expect(pager.current()).toMatchObject({ loading: null, hasNextPage: true });
  // The very same array, not an equal one: effects that depend on `items` must not run for a page
  // without news. The page still counts as fetched, so the next request is for page 3.
  expect(pager.current().items).toBe(items);
  void pager.loadNext();
  expect(asked()).toEqual([1, 2, 3]);
});

test('a list that only repeats itself comes to an end', async () => {
  const { pager, ids, asked, reply } = heldList();
  void pager.reload();
  await reply(0, page([1, 2]));
  for (let turn = 1; turn < 12; turn += 1) {
    void pager.loadAhead();
    // The first pages bring something new each.
    if (asked().length > turn) await reply(turn, page([1, Math.min(turn + 2, 6)]));
  }
  expect(asked()).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
  expect(ids()).toEqual([1, 2, 3, 4, 5, 6]);
  expect(pager.current().hasNextPage).toBe(false);
});

test('a failed page is asked for again, but not by itself', async () => {
  const { pager, ids, asked, reply } = heldList();
  void pager.reload();
  await reply(0, null);
  void pager.loadAhead();
  expect(pager.current()).toMatchObject({ failed: true, loading: null });
  // Page numbers move on when a page arrives, not when it is asked for. After a failed first page
  // this therefore starts as 'first' again, and page 2 is later asked for twice.
  void pager.loadNext();
  expect(pager.current()).toMatchObject({ failed: false, loading: 'first' });
  await reply(1, page([1]));
  void pager.loadNext();
  await reply(2, null);
  void pager.loadNext();
  await reply(3, page([2]));

  expect(asked()).toEqual([1, 1, 2, 2]);
  expect(ids()).toEqual([1, 2]);
});

test('replies for a list that was started anew are dropped', async () => {
  const { pager, ids, asked, reply } = heldList();
  void pager.reload();
  await reply(0, page([1]));
  void pager.loadNext();
  void pager.reload();
  expect(ids()).toEqual([]);
  await reply(2, page([7]));
  // Belongs to the list before the second `reload`. If it counted, 2 would be shown and its
  // `false` would end the new list, so that page 2 would never be asked for again.
  await reply(1, page([2], false));
  void pager.loadNext();
  await reply(3, page([8]));

  expect(asked()).toEqual([1, 2, 1, 2]);
  expect(ids()).toEqual([7, 8]);
});

test('a refresh shows the old list until the new one is there', async () => {
  const { pager, ids, asked, reply } = heldList();
  void pager.reload();
  await reply(0, page([1]));
  void pager.loadNext();
  await reply(1, page([2], false));

  void pager.refresh();
  await reply(2, null);
  expect(ids()).toEqual([1, 2]);
  expect(pager.current()).toMatchObject({ failed: true, hasNextPage: false });

  // The button under a list that failed asks for what comes next, also where nothing does.
  void pager.loadNext();
  // Made during the repeated refresh, so it is applied to the old rows now and to the new page
  // when that arrives.
  pager.change((items) => items.filter(({ id }) => id !== 1));
  expect(ids()).toEqual([2]);
  await reply(3, page([5]));
  void pager.loadNext();
  expect(ids()).toEqual([5]);
  expect(asked()).toEqual([1, 2, 1, 1, 2]);
});

test('what somebody changes during a refresh outlasts it', async () => {
  const { pager, ids, reply } = heldList();
  void pager.reload();
  await reply(0, page([1, 2]));
  void pager.refresh();
  // Takes 9 out before adding it, so the change gives the same result on a page that already has
  // it. The second refresh starts without any changes, which is why 2 returns and 9 goes.
  pager.change((rows) => [...rows.filter(({ id }) => id !== 2 && id !== 9), { id: 9 }]);
  await reply(1, page([1, 2, 3]));
  expect(ids()).toEqual([1, 3, 9]);
  void pager.refresh();
  await reply(2, page([1, 2]));
  expect(ids()).toEqual([1, 2]);
});

describe('renewing', () => {
  /** A list of so many pages: 1 and 2 on the first, 3 and 4 on the second, and so on. */
  async function listOf(pages: number, needsBefore = false) {
    // Leaves no request open: the last page is not followed by `loadNext`. The next request in a
    // test thus has the index `pages`.
    const list = heldList(needsBefore);
    void list.pager.reload();
    for (let number = 0; number < pages; number += 1) {
      await list.reply(number, page([number * 2 + 1, number * 2 + 2]));
      if (number < pages - 1) void list.pager.loadNext();
    }
    return list;
  }

  test('fetches all pages a few at a time, while somebody scrolls on', async () => {
    const { pager, ids, asked, reply } = await listOf(5);
    void pager.renew();
    expect(asked().slice(5)).toEqual([1, 2, 3, 4]);
    void pager.loadNext();
    await reply(9, page([11, 12], false));
    expect(ids()).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]);
    pager.change((rows) => rows.filter(({ id }) => id !== 7));

    // Something new stands at the top, and the page that somebody has scrolled to knows nothing of it.
    await reply(6, page([2, 3]));
    await reply(8, page([6, 7]));
    // Page 6 is included because the last page is looked up while the renewal runs, and `loadNext`
    // has moved it meanwhile.
    expect(asked().slice(10)).toEqual([5, 6]);
    await reply(10, page([8, 9]));
    await reply(5, page([0, 1]));
    await reply(11, page([10, 11]));
    expect(pager.current().loading).toBe('refresh');
    await reply(7, page([4, 5]));
    // Pages are joined by number, whatever order they came in. The new 0 pushes each row back by
    // one, so 12 now belongs to page 7 and comes with the next request; 7 stays away because the
    // change is applied again.
    expect(ids()).toEqual([0, 1, 2, 3, 4, 5, 6, 8, 9, 10, 11]);
    expect(pager.current()).toMatchObject({ loading: null, hasNextPage: true });
  });

  test('asks once more for a page that was on its way before', async () => {
    const { pager, ids, asked, reply } = await listOf(1);
    void pager.loadNext();
    void pager.renew();
    await reply(2, page([0, 1]));
    // Page 2 as it was before 0 came in at the top. Together with the renewed [0, 1] it would
    // leave out 2, so it is dropped and page 2 is asked for anew.
    await reply(1, page([3, 4]));
    expect(asked()).toEqual([1, 2, 1, 2]);
    await reply(3, page([2, 3]));
    expect(ids()).toEqual([0, 1, 2, 3]);
  });

  test('waits for a list that is on its way for the first time', async () => {
    const { pager, ids, asked, reply } = heldList();
    // Asks for nothing, and `reload` clears the mark it leaves. The `renew` after that is
    // remembered, and runs once the first page is there.
    void pager.renew();
    void pager.reload();
    void pager.renew();
    await reply(0, page([1, 2], false));
    await reply(1, page([0, 1, 2], false));
    expect(ids()).toEqual([0, 1, 2]);
    expect(asked()).toEqual([1, 1]);
    expect(pager.current().loading).toBeNull();
  });

  test('ends where the list does by now, whatever becomes of the pages behind', async () => {
    const { pager, ids, asked, reply } = await listOf(3);
    void pager.loadNext();
    void pager.renew();
    await reply(6, null);
    // Page 2 is now the last, so the failure of page 3 doesn't count and rows 4 to 6 leave. The
    // reply for page 4, asked for before the renewal, is dropped as well.
    await reply(5, page([3], false));
    await reply(4, page([1, 2]));
    await reply(3, page([7, 8]));
    expect(ids()).toEqual([1, 2, 3]);
    expect(pager.current()).toMatchObject({ loading: null, failed: false, hasNextPage: false });
    void pager.loadNext();
    expect(asked()).toHaveLength(7);
  });

  test('keeps each row that a failed page may hold, until there is a connection again', async () => {
    const { pager, ids, reply } = await listOf(3);
    void pager.renew();
    pager.change((rows) => rows.filter(({ id }) => id !== 3));
    await reply(3, page([9, 1]));
    await reply(4, null);
    await reply(5, page([5, 6]));
    // 2 and 4 may be on the failed page, so they stay behind 1, the nearest row before them that
    // has arrived. 3 was taken out by hand and doesn't return.
    expect(ids()).toEqual([9, 1, 2, 4, 5, 6]);
    expect(pager.current()).toMatchObject({ loading: null, failed: false, hasNextPage: true });

    pager.recover();
    await reply(6, page([9, 1]));
    await reply(7, page([4]));
    await reply(8, page([6]));
    // This time all pages have come, so rows that none of them holds, 2 and 5, may leave. Nothing
    // is outdated after that, and another `recover` asks for nothing.
    expect(ids()).toEqual([9, 1, 4, 6]);
    pager.recover();
    expect(pager.current().loading).toBeNull();
  });

  test('tells pages that need it what stands before them', async () => {
    const { pager, ids, before, reply } = await listOf(3, true);
    void pager.renew();
    await reply(3, page([5]));
    expect(before(4)).toEqual([5]);
    await reply(4, page([1, 3]));
    expect(before(5)).toEqual([5, 1, 3]);
    await reply(5, null);
    // With the last page missing, each row follows the one it stood behind: 6 moves to the top
    // with 5, 2 stays behind 1 and 4 behind 3.
    expect(ids()).toEqual([5, 6, 1, 2, 3, 4]);
  });
});

test('a reply for a screen that is gone changes nothing', async () => {
  const { pager, ids, reply } = heldList();
  void pager.reload();
  pager.stop();
  const listener = jest.fn();
  // Subscribes after `stop`, which itself puts the empty list; anything heard from here on would
  // come from the late reply.
  pager.subscribe(listener);
  await reply(0, page([1]));
  expect(ids()).toEqual([]);
  expect(listener).not.toHaveBeenCalled();
});
