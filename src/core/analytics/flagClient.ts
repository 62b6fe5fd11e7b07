import { AppState } from 'react-native';

import { config } from '@/platform/config';
import { keyValueStore } from '@/platform/keyValueStore';
import { mixpanel } from '@/platform/services/mixpanel';

import { viewer } from '../session/viewer';
import type { Definitions, FlagEngine } from './flagEngine';
import type { FlagName } from './flags';
import type { FlagValues } from './flagValues';

/** Whoever waits for the flags goes on without them after this time: all are off then. */
const LONGEST_WAIT_MS = 5000;
const REFRESH_MS = 5 * 60_000;

/** The definitions of last time: without a connection the app starts as people know it. */
const KNOWN_KEY = 'flagDefinitions';

/** The sandbox takes any key. */
const address = `${config.GROWTH_HOST}/api/features/${encodeURIComponent(config.GROWTH_KEY || 'sandbox')}`;

let engine: FlagEngine | undefined;
let attributes: Record<string, unknown> | undefined;
let latest: string | undefined;
let loading: Promise<void> | undefined;
const readers = new Set<() => void>();

export function onFlagsChange(reader: () => void): () => void {
  readers.add(reader);
  return () => readers.delete(reader);
}

const tellReaders = () => readers.forEach((reader) => reader());

/** Without definitions, the ones known so far stay. */
async function fetchDefinitions(): Promise<string | undefined> {
  try {
    const reply = await fetch(address);
    return reply.ok ? await reply.text() : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Definitions that haven't changed are ignored: flag values keep their identity, and nothing is redrawn.
 * True for those that are news.
 */
function take(definitions: string | null | undefined): definitions is string {
  if (!engine || !definitions) return false;
  try {
    const { features = {} } = JSON.parse(definitions) as { features?: Definitions };
    const text = JSON.stringify(features);
    if (text === latest) return false;
    latest = text;
    engine.setFeatures(features);
    tellReaders();
    return true;
  } catch {
    // Not an answer of the flag service, perhaps the sign-in page of a public network.
    return false;
  }
}

/** Takes what the service has answered, and keeps it for the next start. */
function takeNews(definitions: string | undefined): void {
  if (take(definitions)) void keyValueStore.set(KNOWN_KEY, definitions).catch(() => undefined);
}

const loadEngine = () => import('./flagEngine');

async function start(load: typeof loadEngine): Promise<void> {
  if (!config.GROWTH_HOST) return;
  const definitions = fetchDefinitions(); // Both are fetched at the same time.
  const { createFlagEngine } = await load();
  engine = createFlagEngine(flagAttributes(), (experiment, variation) =>
    mixpanel.track('$experiment_started', {
      'Experiment name': experiment,
      'Variant name': variation,
      $source: 'growthbook',
    }),
  );
  const refresh = async () => takeNews(await fetchDefinitions());
  setInterval(refresh, REFRESH_MS);
  AppState.addEventListener('change', (state) => state === 'active' && void refresh());
  take(await keyValueStore.get(KNOWN_KEY).catch(() => null));
  takeNews(await definitions);
}

/**
 * Loads the flags and keeps them fresh for the rest of the run. Resolves once they are there, or
 * have been waited for long enough; later calls only wait for the first.
 */
export function loadFlags(load = loadEngine): Promise<void> {
  loading ??= new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, LONGEST_WAIT_MS);
    start(load)
      .catch(() => undefined) // The engine can't be fetched: every flag stays off.
      .then(() => clearTimeout(timer))
      .then(resolve);
  });
  return loading;
}

/** Resolves as soon as flags can be read, be they still those of last time. */
export function flagsKnown(): Promise<void> {
  return new Promise((resolve) => {
    const look = () => {
      if (latest === undefined) return;
      stopListening();
      resolve();
    };
    const stopListening = onFlagsChange(look);
    look();
  });
}

export const isFlagOn = (flag: FlagName): boolean => engine?.isOn(flag) ?? false;

export function getFlagValue<Name extends keyof FlagValues>(flag: Name): FlagValues[Name] | null {
  return (engine?.evalFeature(flag).value as FlagValues[Name] | undefined) ?? null;
}

/** Only tells guests apart, so it need not be hard to guess. */
const randomId = () =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = Math.floor(Math.random() * 16);
    return (place === 'x' ? digit : (digit & 3) | 8).toString(16);
  });

function flagAttributes(): Record<string, unknown> {
  attributes ??= { id: viewer()?.id ?? randomId() };
  return attributes;
}

function setAttributes(next: Record<string, unknown>): void {
  attributes = next;
  void engine?.setAttributes(next);
  tellReaders();
}

/** Flags may differ between users: tell who signed in, and null who signed out. */
export function setFlagUser(user: { id: number | string; mobile?: number | string } | null): void {
  setAttributes({
    id: user?.id ?? null,
    loggedIn: user !== null,
    mobile: user ? Number(user.mobile) : null,
  });
}

/** Flags may differ between restaurants: tell which outlet is in view. */
export function setFlagOutlet(outlet: {
  id: number | string;
  chain_id?: number | string | null;
}): void {
  setAttributes({
    ...flagAttributes(),
    chain_id: Number(outlet.chain_id ?? 0),
    merchant_id: Number(outlet.id),
  });
}
