/*
 * Checks how parameters are written into a query, and, on fake timers with `wire.fetch` replaced,
 * when `exchange` gives up.
 */
import { exchange, wire, writeQuery } from './transport';

// False and 0 count as values and stay in the query.
test.each([
  [
    { lat: 19.07, cuisines: [3, 7], sort_by: undefined, q: null },
    'lat=19.07&cuisines%5B%5D=3&cuisines%5B%5D=7',
  ],
  [{ search_query: 'dal & rice #1?' }, 'search_query=dal%20%26%20rice%20%231%3F'],
  [{ open: false, page_no: 0 }, 'open=false&page_no=0'],
  [undefined, ''],
])('%j becomes %s', (params, query) => expect(writeQuery(params)).toBe(query));

test('a silent server is given up after a minute, also while its reply trickles in', async () => {
  jest.useFakeTimers();
  // Rejects with the abort event, not a `NoReply`, so the reason has to come from `exchange`.
  const beforeReply = (_: string, { signal }: RequestInit) =>
    new Promise<never>((_resolve, reject) => signal?.addEventListener('abort', reject));
  // As on phones: nobody hears of a reply that was aborted halfway.
  const halfway = async () => ({ text: () => new Promise(() => {}) }) as Response;

  for (const fetch of [beforeReply, halfway]) {
    wire.fetch = fetch;
    const outcome = exchange({ method: 'get', path: 'v1/orders' }).catch(({ reason }) => reason);
    await jest.advanceTimersByTimeAsync(59_999);
    // A settled outcome stands first and would win, so 'still waiting' shows that 59,999 ms don't
    // end it.
    const early = await Promise.race([outcome, Promise.resolve('still waiting')]);
    await jest.advanceTimersByTimeAsync(1);
    expect([early, await outcome]).toEqual(['still waiting', 'timeout']);
  }
  jest.useRealTimers();
});
