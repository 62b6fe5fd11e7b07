import type { Id } from '@/core/store/types';
import { keyValueStore } from '@/platform/keyValueStore';

/** Orders about which the person doesn't want to be asked again, by their ids. */
const KEY = 'closedReview';

const readClosed = async (): Promise<Record<string, unknown>> =>
  JSON.parse((await keyValueStore.get(KEY)) ?? '{}');

export async function setReviewClosed(visitId: Id): Promise<void> {
  const closed = await readClosed().catch(() => ({}));
  await keyValueStore.set(KEY, JSON.stringify({ ...closed, [visitId]: true }));
}

/** Rejects when what is stored can't be read. */
export const isReviewClosed = async (visitId: Id): Promise<boolean> =>
  (await readClosed())[visitId] === true;
