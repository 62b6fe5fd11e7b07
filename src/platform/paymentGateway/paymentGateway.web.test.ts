import { paymentGateway } from './paymentGateway.web';

test('the bank’s page opens only over the page that asked for it', async () => {
  HTMLDialogElement.prototype.showModal = () => undefined;
  const checkout = { id: 'checkout_1', title: 'UPI', amount: 95 };
  globalThis.fetch = async () => ({ ok: true, json: async () => checkout }) as Response;
  expect(await paymentGateway.openCheckout({}, () => false)).toBeNull();
  expect(document.querySelector('iframe')).toBeNull();
  void paymentGateway.openCheckout({}, () => true);
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(document.querySelector('iframe')?.src).toContain('checkout_1');
});
