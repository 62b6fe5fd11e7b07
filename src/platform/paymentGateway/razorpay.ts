import { createQueue } from '../queue';
import { silently } from '../silently';
import type { PaymentGateway, UpiApp } from './types';

const METHODS = 'https://api.razorpay.com/v1/methods';
const LONGEST_CHECK_MS = 5000;

const load = async () => (await import('react-native-customui')).default;
type Razorpay = Awaited<ReturnType<typeof load>>;

function inTime<Answer>(answer: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The gateway does not answer')), LONGEST_CHECK_MS);
  });
  return Promise.race([answer, late]).finally(() => clearTimeout(timer));
}

/**
 * With the answer to one question the package forgets everybody else who waits for theirs, a
 * checkout included. So there is one question at a time, and none is waited for too long.
 */
const questions = createQueue();
const check = <Answer>(ask: (razorpay: Razorpay) => Promise<Answer>): Promise<Answer> =>
  questions.add(async () => inTime(ask(await load())));

let key = '';

function start(keyId: string): void {
  key = keyId;
  void load().then((package_) => void package_.initRazorpay(keyId));
}

/** The gateway's own package, on phones. */
export const razorpay: PaymentGateway = {
  start,
  listUpiApps: async () => {
    const { data } = await check((package_) => package_.getAppsWhichSupportUPI());
    return (data ?? []) as UpiApp[];
  },
  listMethods: async (keyId) => {
    const reply = await fetch(`${METHODS}?key_id=${encodeURIComponent(keyId)}`);
    if (!reply.ok) throw new Error(`The gateway answers ${reply.status}`);
    return reply.json();
  },
  openCheckout: async (options, isWanted) => {
    await questions.settled();
    const package_ = await load();
    if (!isWanted()) return null;
    try {
      // It logs what it opens the checkout with: the card and its CVV.
      return await silently(() => package_.open({ ...options }));
    } finally {
      // On iPhones a checkout ends the package, too: every card would count as wrong from then on.
      start(key);
    }
  },
  isCardNumber: async (number) =>
    (await check((package_) => package_.isValidCardNumber(number))).data === true,
  networkOf: async (number) =>
    (await check((package_) => package_.getCardsNetwork(number))).data ?? '',
  isUpiId: async (id) => (await check((package_) => package_.isValidVpa(id))).success === true,
};
