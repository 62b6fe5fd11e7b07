/*
 * Runs the browser's gateway against a replaced `fetch`, to see when the bank's page appears and
 * when a card may leave the app.
 */
import { config } from '../config';
import { paymentGateway } from './paymentGateway.web';

test('the bank’s page opens only over the page that asked for it', async () => {
  HTMLDialogElement.prototype.showModal = () => undefined;
  const checkout = { id: 'checkout_1', title: 'UPI', amount: 95 };
  globalThis.fetch = async () => ({ ok: true, json: async () => checkout }) as Response;
  expect(await paymentGateway.openCheckout({}, () => false)).toBeNull();
  expect(document.querySelector('iframe')).toBeNull();
  // Not awaited, since nobody ends this checkout and its promise stays open.
  void paymentGateway.openCheckout({}, () => true);
  // The iframe is added only after the bank's reply, a few promise turns later.
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(document.querySelector('iframe')?.src).toContain('checkout_1');
});

test('a card goes to the make-believe bank alone, not to another backend', async () => {
  jest.replaceProperty(config as { X_API_KEY: string }, 'X_API_KEY', 'live');
  globalThis.fetch = jest.fn();
  const card = { 'card[number]': '4111111111111111', 'card[cvv]': '123' };
  // The refusal has to come before any request.
  await expect(paymentGateway.openCheckout(card, () => true)).rejects.toBeTruthy();
  expect(fetch).not.toHaveBeenCalled();
});
