import type { UserProfile } from '@/core/store/types';
import { keyValueStore } from '@/platform/keyValueStore';

import { inTurn, writeToken } from './tokenStorage';

export const SESSION_NAME = {
  /** The signed-in user's record, without its token. */
  USER_INFO: 'userInfo',
  /** Ids of posts that the user saw and the backend hasn't been told of. */
  VIEW_POST_DATA: 'viewpost',
} as const;

interface StoredRecords {
  userInfo: UserProfile;
  viewpost: number[];
}

type StoredName = keyof StoredRecords;

export const RESPONSE_TYPE = {
  SUCCESS: 1,
  /** The device's store refused. */
  ERROR: 0,
  /** The value can't be written as JSON, or what is stored isn't JSON. */
  EXCEPTION: -1,
} as const;

type Failure = typeof RESPONSE_TYPE.ERROR | typeof RESPONSE_TYPE.EXCEPTION;

type Callback<Value> = (
  ...outcome: [code: typeof RESPONSE_TYPE.SUCCESS, value: Value] | [code: Failure, reason: unknown]
) => void;

/** A copy of the record without the named fields. */
export function purgeSecrets<Item extends object, Key extends keyof Item>(
  record: Item,
  keys: readonly Key[],
): Omit<Item, Key> {
  const copy = { ...record };
  keys.forEach((key) => delete copy[key]);
  return copy;
}

/** Reads a stored record. A record that was never stored is null. */
export async function getPrefData<Name extends StoredName>(
  name: Name,
  callback: Callback<StoredRecords[Name] | null>,
): Promise<void> {
  let text: string | null;
  try {
    text = await keyValueStore.get(name);
  } catch (error) {
    return callback(RESPONSE_TYPE.ERROR, error);
  }
  let value: StoredRecords[Name] | null;
  try {
    value = text === null ? null : JSON.parse(text);
  } catch (exception) {
    return callback(RESPONSE_TYPE.EXCEPTION, exception);
  }
  callback(RESPONSE_TYPE.SUCCESS, value);
}

/**
 * Stores a record. The user's record hands its token to the token store first and is written
 * without it; requests made from now on carry that token, whether or not the caller waits.
 */
export async function setPrefData<Name extends StoredName>(
  name: Name,
  value: StoredRecords[Name],
  callback: Callback<StoredRecords[Name]> = () => {},
): Promise<void> {
  let write: () => Promise<void>;
  try {
    if (value == null) throw new TypeError(`There is nothing to store as ${name}`);
    write =
      name === SESSION_NAME.USER_INFO ? userWriter(value as UserProfile) : writer(name, value);
  } catch (exception) {
    return callback(RESPONSE_TYPE.EXCEPTION, exception);
  }
  try {
    await inTurn(write);
  } catch (error) {
    return callback(RESPONSE_TYPE.ERROR, error);
  }
  callback(RESPONSE_TYPE.SUCCESS, value);
}

/** Keeps what is new about who is signed in. The token stays: only a sign-in brings another one. */
export const storeProfile = (profile: UserProfile): Promise<void> =>
  setPrefData(SESSION_NAME.USER_INFO, purgeSecrets(profile, ['token']));

function writer(name: StoredName, value: unknown): () => Promise<void> {
  const text = JSON.stringify(value);
  return () => keyValueStore.set(name, text);
}

function userWriter(user: UserProfile): () => Promise<void> {
  const writeRecord = writer(SESSION_NAME.USER_INFO, purgeSecrets(user, ['token']));
  return async () => {
    // A device that refuses the token still keeps the record; the user then counts as signed out.
    await writeToken(user.id, user.token);
    await writeRecord();
  };
}
