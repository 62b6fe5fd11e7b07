/* eslint-disable no-console -- The console is what this is about. */
import { razorpay } from './razorpay';

/**
 * Holds one resolver for each event, so a second wait for the same event replaces the first.
 */
const mockListeners = new Map<string, (answer: object) => void>();

/** As the package does it: one answer takes away everybody's listeners, and the card is logged. */
const mockAnswer = (event: string, answer: object) => {
  mockListeners.get(event)?.(answer);
  // A checkout that was already open when a check is answered would lose its resolver here and
  // never settle.
  mockListeners.clear();
};

jest.mock(
  'react-native-customui',
  () => {
    const wait = (event: string) =>
      new Promise((resolve) => {
        mockListeners.set(event, resolve);
      });
    return {
      __esModule: true,
      default: {
        initRazorpay: mockStart,
        isValidVpa: () => wait('vpa'),
        open: (options: object) => {
          console.log(options);
          return wait('payment');
        },
      },
    };
  },
  { virtual: true },
);

/**
 * The mock's factory reads this only when the package is first loaded, by which time it is set.
 */
const mockStart = jest.fn();

const turns = () => new Promise((resolve) => setTimeout(resolve, 20));

test('a checkout hears of its end after a late check, keeps its card out of the console and starts the gateway anew', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  razorpay.start('key_1');
  const check = razorpay.isUpiId('asha@bank');
  const checkout = razorpay.openCheckout({ 'card[number]': '4111111111111111' }, () => true);
  // The check now waits for its answer, and the checkout for the queue, so it has not been opened
  // yet.
  await turns();
  mockAnswer('vpa', { success: true });
  expect(await check).toBe(true);
  await turns();
  mockAnswer('payment', { razorpay_payment_id: 'pay_1' });
  expect(await checkout).toEqual({ razorpay_payment_id: 'pay_1' });
  await turns();
  // The second start follows the checkout's end, with the key kept from the first.
  expect(mockStart.mock.calls).toEqual([['key_1'], ['key_1']]);
  expect(log).not.toHaveBeenCalled();
  console.log('and is back');
  expect(log).toHaveBeenCalledTimes(1);
});
