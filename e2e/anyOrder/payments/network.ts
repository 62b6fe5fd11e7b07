import type { Answer, SentRequest } from '@/core/net/testBackend';

import type { Backend, Sender } from './backend';

/** For tests: what lies between a device and the backend, and does what it is told. */

const PATHS = {
  order: 'v2/payments',
  verify: 'v2/payments/verify',
  orders: 'v1/orders',
  cart: 'v1/carts/info',
};
export type Kind = keyof typeof PATHS;
export const KINDS = Object.keys(PATHS) as Kind[];

export const FATES = [
  'request lost',
  'answer lost',
  /** Lost, as far as the app can tell, but the backend still does it 8 seconds later. */
  'done late',
  'request slow',
  'answer slow',
  /** Until the app gives up. */
  'hangs',
  'trouble',
  'done in trouble',
] as const;
export type Fate = (typeof FATES)[number];

const WAY_MS = 100;
const SLOW_MS = 15_000;
const LATE_MS = 8000;
const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** The number of the payment that a request is about. */
export function paymentIn({ body }: Pick<SentRequest, 'body'>): string {
  const { payment_order_id: cash, razorpay_order_id: id } = (body ?? {}) as Record<string, string>;
  return cash ?? id ?? '';
}

export function createNetwork(backend: Backend, note: (line: string) => void) {
  let fates: { kind: Kind; fate: Fate }[] = [];
  /** Questions whether something is paid. Missing answers never came. */
  const questions: { id: string; at: number; answeredAt?: number }[] = [];

  return {
    questions,
    /** What happens to the next request of a kind. */
    meet: (kind: Kind, fate: Fate) => void fates.push({ kind, fate }),
    calm: () => void (fates = []),

    async send(request: SentRequest, sender: Sender): Promise<Answer> {
      const kind = KINDS.find((one) => PATHS[one] === request.path);
      const index = fates.findIndex((one) => one.kind === kind);
      const fate = index < 0 ? undefined : fates.splice(index, 1)[0]!.fate;
      const id = paymentIn(request);
      const question: (typeof questions)[number] = { id, at: Date.now() };
      if (kind === 'verify') questions.push(question);
      note(`    ${request.path} ${id} ${fate?.toUpperCase() ?? ''}`);
      const answerIt = backend.receive(request, sender);
      const act = () => {
        const answer = answerIt();
        note(`      ← ${request.path} ${JSON.stringify(answer).slice(0, 140)}`);
        return answer;
      };

      await wait(fate === 'request slow' ? SLOW_MS : WAY_MS);
      if (fate === 'request lost') return 'offline';
      if (fate === 'hangs') return new Promise(() => {});
      if (fate === 'trouble') return { status: 503 };
      if (fate === 'done late') {
        setTimeout(act, LATE_MS);
        return 'offline';
      }
      const answer = act();
      await wait(fate === 'answer slow' ? SLOW_MS : WAY_MS);
      if (fate === 'answer lost') return 'offline';
      if (fate === 'done in trouble') return { status: 503 };
      question.answeredAt = Date.now();
      return answer;
    },
  };
}

export type Network = ReturnType<typeof createNetwork>;
