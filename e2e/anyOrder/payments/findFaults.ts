import { strings } from '@/core/tables/strings';

import type { Backend, Payment } from './backend';
import type { Network } from './network';

/** A press that pays. */
export interface Press {
  way: 'cash' | 'online';
  at: number;
  device: string;
  cartId: number;
  /** What its page showed. */
  total?: number;
}
/** What somebody read, the press that they had made last, and the cart that was open. */
export interface Told {
  words: string;
  at: number;
  cartId: number;
  press: number;
}

interface Story extends Pick<Network, 'questions'> {
  backend: Backend;
  presses: readonly Press[];
  told: readonly Told[];
}

const PRESS_COUNTS_MS = 10 * 60_000;
/** What a backend does later than this after it was asked, nobody can foresee. */
const WORKS_FOR_MS = 10_000;
/** The app can't say whether a cart is ordered, and says so. */
const isUnsure = ({ words }: Told): boolean => words.startsWith('unsure');
const saysNothingOrdered = ({ words }: Told): boolean =>
  words.startsWith('Nothing has been ordered yet');

/** What must never happen to anybody's money, whatever a backend and a bank are like. */
export function findFaults({ backend, presses, told, questions }: Story): string[] {
  const payments = [...backend.payments.values()];
  const pressOf = ({ sender }: Payment) => presses[sender.press - 1]!;
  const isPaid = (payment: Payment) => !payment.isCash && backend.isPaid(payment);
  const isOrdered = (payment: Payment) => backend.orders.some((one) => one.payment === payment);
  const nameOf = ({ id, cartId, total }: Payment) => `${id} (cart ${cartId}, ${total})`;

  const unasked = backend.orders
    .filter(({ payment, sender }) => {
      const press = presses[sender.press - 1];
      return payment.isCash && (press?.way !== 'cash' || sender.at - press.at > PRESS_COUNTS_MS);
    })
    .map(({ payment }) => `UNASKED: no press wanted the order of ${nameOf(payment)}.`);

  const otherTotal = backend.orders
    .filter(({ payment, at }) => {
      const press = pressOf(payment);
      const wasTold = told.some(
        ({ words, at: time }) => time < press.at && words.includes(String(payment.total)),
      );
      // Another tab has changed the cart at that moment: the order stands, and they hear of it.
      const isSaid =
        payment.isCash &&
        told.some(
          (one) => one.at >= at && (one.words === strings.lblOrderConfirm || isUnsure(one)),
        );
      return press.total !== payment.total && !wasTold && !isSaid;
    })
    .map(({ payment }) => `AMOUNT: ${pressOf(payment).total} was agreed for ${nameOf(payment)}.`);

  const untold = backend.orders
    .filter(({ payment: { cartId, isCash, sender }, at }) => {
      if (isCash && !sender.knowsOrders) return false;
      const isKnown = told.some(
        (one) =>
          (one.words === strings.lblOrderConfirm && one.at >= at) ||
          (isUnsure(one) && one.cartId === cartId),
      );
      const ofCart = backend.orders.filter((one) => one.payment.cartId === cartId);
      return !isKnown && ofCart.length === 1;
    })
    .map(({ payment }) => `UNTOLD: nobody ever heard of the order of ${nameOf(payment)}.`);

  // A second payment for an ordered cart goes back.
  const lost = payments
    .filter(
      (one) => isPaid(one) && !backend.orders.some(({ payment }) => payment.cartId === one.cartId),
    )
    .map((one) => `LOST: ${nameOf(one)} was paid, and there is no order.`);

  const denied = payments
    .filter((one) => isPaid(one) || isOrdered(one))
    .filter((one) =>
      told.some((words) => saysNothingOrdered(words) && words.press === one.sender.press),
    )
    .map((one) => `DENIED: nothing was said to be ordered, but ${nameOf(one)} went on.`);

  /** Whoever pays again has been told of the first payment, or wants both, or nobody could have known. */
  function isExcused(first: Payment, second: Payment): boolean {
    const { at: pressedAt } = pressOf(second);
    const wasTold = told.some(
      (one) => isUnsure(one) && one.cartId === first.cartId && one.at <= pressedAt,
    );
    // Approved at the bank only after the second press, or still on its way from the other tab.
    const isLater = (first.decidedAt ?? 0) > pressedAt || first.sender.at > pressedAt;
    const order = backend.orders.find(({ payment }) => payment === first);
    const isSlow = first.isCash && order && order.at - first.sender.at > WORKS_FOR_MS;
    // It had come to nothing before, and the question whether that still holds got no answer.
    const asked = questions.filter(
      ({ id, at }) => id === first.id && at >= pressedAt && at <= second.sender.at,
    );
    const isSilent =
      asked.length > 0 && asked.every(({ answeredAt: at = Infinity }) => at > second.sender.at);
    return wasTold || isLater || isSlow === true || isSilent;
  }

  const twice = payments
    .filter((one) => isPaid(one) || isOrdered(one))
    .flatMap((second, _, ended) => {
      const first = ended.find(
        (one) =>
          one.cartId === second.cartId &&
          one.sender.press < second.sender.press &&
          !isExcused(one, second),
      );
      return first ? [`TWICE: ${nameOf(first)} and ${nameOf(second)}.`] : [];
    });

  return [...unasked, ...otherTotal, ...untold, ...lost, ...denied, ...twice];
}
