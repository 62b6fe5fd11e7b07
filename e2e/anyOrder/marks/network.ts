/*
 * Stands between the app and the backend's `answer`: a request waits its way there, is answered,
 * and the answer waits its way back. Fates given to `meet` beforehand are each spent on one
 * request of their kind, which is then held up, refused or cut off. `be` drops the fates not yet
 * spent and says which kinds are slow.
 */
import type { Answer, SentRequest } from '@/core/net/testBackend';

import type { openBackend } from '../openBackend';

export const KINDS = ['press', 'reading'] as const;
export type Kind = (typeof KINDS)[number];

export const DELAYS = ['late', 'answer late'] as const;
export const LOSSES = ['request lost', 'answer lost', 'refused', 'token refused'] as const;
export type Fate = (typeof DELAYS)[number] | (typeof LOSSES)[number];

/** So long a request takes to the backend, and its answer back. */
const WAY_MS = 100;
const SLOW_WAY_MS = 1000;
const LATE_MS = 3000;

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** A line that does what it is told. */
export function createNetwork(
  answer: Awaited<ReturnType<typeof openBackend>>['answer'],
  note: (line: string) => void,
) {
  let fates: { kind: Kind; fate: Fate }[] = [];
  let slow: readonly Kind[] = [];

  return {
    /** For the next request of its kind that none is meant for yet. */
    meet: (kind: Kind, fate: Fate) => void fates.push({ kind, fate }),
    be(slowKinds: readonly Kind[]): void {
      fates = [];
      slow = slowKinds;
    },
    async carry({ method, path, query, body, headers }: SentRequest): Promise<Answer> {
      const kind = method === 'get' ? 'reading' : 'press';
      // The oldest fate of this kind is taken out before the first wait, so that requests under
      // way together can't spend the same one.
      const met = fates.find((one) => one.kind === kind);
      fates = fates.filter((one) => one !== met);
      const fate = met?.fate;
      const token = headers.Authorization as string | undefined;
      const said = kind === 'press' ? JSON.stringify(body ?? '').slice(0, 160) : query;
      note(`    ${method} ${path} ${said} ${fate ?? ''}`);

      const way = slow.includes(kind) ? SLOW_WAY_MS : WAY_MS;
      // The delay replaces the way and isn't added to it: with `late`, a quick answer is back
      // after 3000 + 100 ms.
      await wait(fate === 'late' ? LATE_MS : way);
      if (fate === 'request lost') return 'offline';
      if (fate === 'refused') return { status: 422, body: { message: 'No.' } };
      if (fate === 'token refused' && token) return { status: 401, body: { status: 'signed_out' } };
      const request = { method, path: `/${path}`, query: Object.fromEntries(query), body, token };
      const sent = await answer(request);
      await wait(fate === 'answer late' ? LATE_MS : way);
      note(`      ← ${method} ${path} ${sent.status} ${fate ?? ''}`);
      // Here the backend has already done what was asked, unlike with `request lost`, though the
      // app sees `offline` both times.
      return fate === 'answer lost' ? 'offline' : sent;
    },
  };
}
