/*
 * Drives the pin hook against a fake backend and checks which place it reports when look-ups
 * overlap, fail, find no address, are judged or are repeated. The first two tests hold the replies
 * back and release them in a chosen order; the others get their answer at once. Pin moves and held
 * replies run inside act, so that the hook's state has settled before result.current is read.
 */
import { act, renderHook } from '@testing-library/react-native';

import { answerRequests, type Answer } from '@/core/net/testBackend';

import { useMapPinPlace, type Verdict } from './useMapPinPlace';

const juhu = { lat: 19.1, lon: 72.82 };
const bandra = { lat: 19.05, lon: 72.83 };
const place = (locality: string): Answer => ({
  status: 200,
  body: { locality, address: locality },
});

/** Replies come when the test says so. */
function holdReplies() {
  // A request parks its resolver here under the latitude it asked for, which is text because it
  // comes from the query.
  const waiting: { lat: string | null; reply: (answer: Answer) => void }[] = [];
  const requests = answerRequests(
    ({ query }) => new Promise((reply) => waiting.push({ lat: query.get('lat'), reply })),
  );
  // Requests are told apart by latitude alone, so test points need different ones. The newest
  // match is taken because a retry asks for the same point again, and the older request has its
  // answer already. Replying to a point nobody asked for throws.
  const reply = (to: { lat: number }, answer: Answer) =>
    act(async () => waiting.findLast(({ lat }) => lat === String(to.lat))!.reply(answer));
  return { requests, reply };
}

const pinTo = (hook: { current: ReturnType<typeof useMapPinPlace> }, point: typeof juhu) =>
  act(async () => hook.current.pinTo(point));

test('only the newest look-up counts, and who confirms meanwhile gets its place', async () => {
  const { reply } = holdReplies();
  const { result } = renderHook(() => useMapPinPlace());
  await pinTo(result, juhu);
  // This waits on the look-up for the first point. When the second pin aborts it, its result
  // passes on to the newer look-up, which is why the promise ends with Bandra.
  const confirmed = result.current.settled();
  await pinTo(result, bandra);

  // The newest request is answered first, so the outdated reply lands last, where it would
  // overwrite the place if it still counted.
  await reply(bandra, place('Bandra'));
  await reply(juhu, place('Juhu'));
  expect(result.current).toMatchObject({
    state: 'known',
    place: { locality: 'Bandra', ...bandra },
  });
  expect(await confirmed).toMatchObject({ locality: 'Bandra', ...bandra });
});

test('a point without an answer never gets the address before it', async () => {
  const { reply, requests } = holdReplies();
  const { result } = renderHook(() => useMapPinPlace());
  await pinTo(result, juhu);
  await reply(juhu, place('Juhu'));
  await pinTo(result, bandra);
  await reply(bandra, 'offline');
  expect(result.current).toMatchObject({ state: 'failed', place: { locality: 'Juhu' } });

  // Confirming asks once more.
  const confirmed = result.current.settled();
  // Gives settled() a turn to see the failed result and send its retry: one request for Juhu and
  // two for Bandra make three.
  await act(async () => undefined);
  expect(requests).toHaveLength(3);
  await reply(bandra, 'offline');
  expect(await confirmed).toBeNull();
});

test('a point without any address can not be confirmed', async () => {
  // A reply of status 200 with an empty address counts as failed. No place was known before, so
  // there is none to keep, and the retry in settled() ends the same way.
  answerRequests(() => ({ status: 200, body: { address: '', locality: '', city: '' } }));
  const { result } = renderHook(() => useMapPinPlace());
  await pinTo(result, juhu);
  expect(result.current).toMatchObject({ state: 'failed', place: undefined });
  await act(async () => expect(await result.current.settled()).toBeNull());
});

test('the pin stays where it was accepted last', async () => {
  // The judge takes one verdict for each pin. Only the accepted point is geocoded, hence the
  // single request; the other two look-ups return the known place, so settled() has no reason to
  // retry and ask for a fourth verdict.
  const verdicts: Verdict[] = ['accepted', 'refused', 'unknown'];
  const requests = answerRequests(() => place('Juhu'));
  const { result } = renderHook(() => useMapPinPlace(async () => verdicts.shift()!));
  await pinTo(result, juhu);
  for (const point of [bandra, { lat: 12.9, lon: 77.6 }]) {
    await pinTo(result, point);
    expect(result.current).toMatchObject({ state: 'known', place: juhu });
    expect(await result.current.settled()).toMatchObject(juhu);
  }
  expect(requests).toHaveLength(1);
});

test('a map that rests where it was sent asks nothing anew', async () => {
  const requests = answerRequests(() => place('Juhu'));
  const { result } = renderHook(() => useMapPinPlace());
  const rest = (point: typeof juhu) => act(async () => result.current.follow(point));
  await pinTo(result, juhu);
  // Maps report their centre a little beside it.
  await rest({ lat: juhu.lat + 5e-6, lon: juhu.lon });
  expect(requests).toHaveLength(1);
  // A shift of 5e-6 degrees lies within the tolerance of 1e-5, while this one of 0.01 lies beyond
  // it and starts a look-up.
  await rest({ lat: juhu.lat, lon: bandra.lon });
  expect(requests).toHaveLength(2);
});
