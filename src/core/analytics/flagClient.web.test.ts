/*
 * Runs the flag client against a fake flag service and fake timers, from a start without an answer
 * to targeting and the regular refresh. The client keeps its state in its module, so `startRun`
 * loads a new copy for each run. The key-value store outlasts that, which lets the first test show
 * a second run starting from stored definitions.
 */
import type * as FlagClient from './flagClient';
import type * as FlagEngine from './flagEngine';

/** The flag service answers with this; without it, it stays silent. */
let features: object | undefined;
/**
 * Releases the request that is waiting; a silent fetch puts its own resolver here.
 */
let answer: () => void = () => undefined;

globalThis.fetch = jest.fn(async () => {
  if (!features) await new Promise<void>((resolve) => (answer = resolve));
  return {
    ok: true,
    // `features` is read when the text is asked for, so a test can set it just before `answer()`.
    // The date differs between replies, but the client compares the features alone.
    text: async () => JSON.stringify({ features, dateUpdated: Date.now() }),
  } as Response;
});

/** The flags load once in a run, so each test is a run of its own. */
function startRun() {
  // Must come before the require, or the old module would return its finished `loading` promise
  // and start nothing.
  jest.resetModules();
  const flags = jest.requireActual<typeof FlagClient>('./flagClient');
  const loading = flags.loadFlags(async () =>
    jest.requireActual<typeof FlagEngine>('./flagEngine'),
  );
  return { flags, loading };
}

/**
 * Lets waiting promises run on without moving the clock.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => {
  jest.useFakeTimers();
  features = undefined;
});

afterEach(() => jest.useRealTimers());

test('a silent flag service holds nobody up for long: all flags are off, and follow later', async () => {
  const { flags, loading } = startRun();
  const goOn = jest.fn();
  void loading.then(goOn);

  await jest.advanceTimersByTimeAsync(4900);
  expect(goOn).not.toHaveBeenCalled();
  // 4900 + 100 makes the 5000 ms after which the client stops holding people up.
  await jest.advanceTimersByTimeAsync(100);
  expect(goOn).toHaveBeenCalled();
  expect(flags.isFlagOn('home-page')).toBe(false);

  features = { 'home-page': { defaultValue: true } };
  // The client gave up waiting, not listening: a late answer is still taken, and stored.
  answer();
  await settle();
  expect(flags.isFlagOn('home-page')).toBe(true);

  // The next run without an answer begins with what was known.
  features = undefined;
  // This run resolves after the full wait too, since stored definitions don't end it; they only
  // make the flag readable.
  const next = startRun();
  await jest.advanceTimersByTimeAsync(5000);
  await next.loading;
  expect(next.flags.isFlagOn('home-page')).toBe(true);
});

test('flags follow the user, the outlet and every change at the service', async () => {
  const forUser = { condition: { loggedIn: true }, force: true };
  // Conditions compare numbers: the outlet's id '12' must arrive as 12 and its missing chain as 0.
  const forOutlet = { condition: { merchant_id: 12, chain_id: 0 }, force: { video_url: 'a' } };
  features = {
    upsells_on_menu: { defaultValue: false, rules: [forUser] },
    'brand-video': { defaultValue: null, rules: [forOutlet] },
  };
  const { flags, loading } = startRun();
  await loading;
  expect(flags.isFlagOn('upsells_on_menu')).toBe(false);

  flags.setFlagUser({ id: 7, mobile: '9876543210' });
  expect(flags.isFlagOn('upsells_on_menu')).toBe(true);
  flags.setFlagOutlet({ id: '12', chain_id: null });
  expect(flags.getFlagValue('brand-video')).toEqual({ video_url: 'a' });

  // Setting a user replaces all attributes, the outlet's included, so the brand video goes as
  // well. Setting an outlet adds to what is there.
  flags.setFlagUser(null);
  expect(flags.isFlagOn('upsells_on_menu')).toBe(false);
  expect(flags.getFlagValue('brand-video')).toBeNull();

  const reader = jest.fn();
  flags.onFlagsChange(reader);
  // One refresh interval.
  await jest.advanceTimersByTimeAsync(5 * 60_000);
  expect(reader).not.toHaveBeenCalled(); // Asked again, nothing new.
  features = { upsells_on_menu: { defaultValue: true } };
  await jest.advanceTimersByTimeAsync(5 * 60_000);
  expect(reader).toHaveBeenCalledTimes(1);
  expect(flags.isFlagOn('upsells_on_menu')).toBe(true);
});
