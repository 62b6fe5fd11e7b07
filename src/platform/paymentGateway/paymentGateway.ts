/*
 * Chooses the gateway once, when the module loads: the package's with a key, the sandbox's bank
 * without. A sandbox checkout is opened at the bank, put to the person in a dialog, and ended with
 * the bank's reply to their answer.
 */
import { config } from '../config';
import { showDialog } from '../dialogs/dialogs';
import { razorpay } from './razorpay';
import {
  askBank,
  endCheckout,
  sandboxBank,
  type CheckoutEnd,
  type OpenCheckout,
} from './sandboxBank';
import type { PaymentGateway } from './types';

/** Null when the person closes it. */
const askPerson = ({ title, amount }: OpenCheckout): Promise<boolean | null> =>
  new Promise((resolve) => {
    showDialog({
      title: 'Sandbox Bank',
      message: `Pay ₹${amount.toFixed(2)} to Morsle?\n${title}`,
      buttons: [
        { text: 'Close', style: 'cancel', onPress: () => resolve(null) },
        { text: 'Decline', style: 'destructive', onPress: () => resolve(false) },
        { text: 'Approve', onPress: () => resolve(true) },
      ],
    });
  });

/** A build without the gateway's key pays at the sandbox's bank, which asks in a plain dialog. */
const withoutKey: PaymentGateway = {
  ...sandboxBank,
  listUpiApps: async () => [],
  openCheckout: async (options, isWanted) => {
    const checkout = await askBank<OpenCheckout>('checkouts', options);
    // The wish may have gone while the bank was asked, so it is checked before the dialog shows.
    if (!isWanted()) return null;
    const approves = await askPerson(checkout);
    // Only null skips the bank: false is a refusal, which it has to hear.
    if (approves === null) return endCheckout({});
    return endCheckout(await askBank<CheckoutEnd>(`checkouts/${checkout.id}`, { approves }));
  },
};

export const paymentGateway: PaymentGateway = config.RAZORPAY_KEY ? razorpay : withoutKey;
