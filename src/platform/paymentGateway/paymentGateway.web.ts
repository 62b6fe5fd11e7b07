import { onBackButton } from '../backButton/backButton';
import {
  askBank,
  bankAddress,
  endCheckout,
  sandboxBank,
  type CheckoutEnd,
  type OpenCheckout,
} from './sandboxBank';
import type { PaymentGateway, UpiApp } from './types';

const FULL =
  'position:fixed;inset:0;width:100%;height:100%;max-width:none;max-height:none;margin:0;padding:0;border:0;background:#f3f6f5';

/**
 * Shows the bank's page over the whole app until it says how it ended, or until the person leaves
 * it. Like other dialogs of the browser it lies above everything, also above open pop-ups.
 */
const showPage = ({ id }: OpenCheckout): Promise<CheckoutEnd> =>
  new Promise((resolve) => {
    const dialog = document.createElement('dialog');
    const page = document.createElement('iframe');
    dialog.style.cssText = FULL;
    page.style.cssText = FULL;
    page.title = 'Sandbox Bank';
    page.src = bankAddress(`checkouts/${id}`);
    dialog.append(page);

    const hear = ({ source, data }: MessageEvent) => {
      if (source === page.contentWindow && data?.checkout) end(data.checkout);
    };
    const end = (how: CheckoutEnd) => {
      stopListening();
      window.removeEventListener('message', hear);
      dialog.remove();
      resolve(how);
    };
    const stopListening = onBackButton(() => {
      end({});
      return true;
    });
    window.addEventListener('message', hear);
    dialog.oncancel = () => end({});
    document.body.append(dialog);
    dialog.showModal();
  });

/** A browser pays at the sandbox's bank. */
export const paymentGateway: PaymentGateway = {
  ...sandboxBank,
  // A page can't see the apps of its device: a test may name some.
  listUpiApps: () => askBank<UpiApp[]>('upi_apps').catch(() => []),
  openCheckout: async (options, isWanted) => {
    const checkout = await askBank<OpenCheckout>('checkouts', options);
    return isWanted() ? endCheckout(await showPage(checkout)) : null;
  },
};
