/*
 * Runs cart errands against the real store, with a backend that answers 500 and a mocked alert, to
 * see when the person is asked first.
 */
import { settle } from '@/core/net/settle';
import { answerRequests } from '@/core/net/testBackend';
import { rememberCart } from '@/core/session/merchantCarts';
import { store } from '@/core/store/store';
import type { DialogButton } from '@/platform/dialogs/types';

import { runErrand } from './runErrand';

// What the dialogs of phones end in.
const ask: jest.SpyInstance = jest
  .spyOn(jest.requireActual('react-native').Alert, 'alert')
  .mockImplementation();

test('a cart from outside replaces one that was begun at its restaurant only if the person agrees', async () => {
  answerRequests(() => ({ status: 500 }));
  const open = async (id: number, merchant_id = 5) => {
    runErrand({ cart: { id, merchant_id, ordering_type: 'delivery' } });
    await settle();
    return store.getState().cartReducer.cartId;
  };
  // Restaurant 5 now has cart 81 begun: opening 81 again is no conflict, and restaurant 6 has none
  // that 70 could replace.
  await rememberCart(5, 81);
  expect(await open(81)).toBe(81);
  expect(await open(70, 6)).toBe(70);
  expect(ask).not.toHaveBeenCalled();

  // Cart 90 differs from 81, so 70 stays until the button that isn't 'cancel' is pressed.
  expect(await open(90)).toBe(70);
  const buttons: DialogButton[] = ask.mock.calls[0]![2];
  buttons.find(({ style }) => style !== 'cancel')!.onPress!();
  expect(store.getState().cartReducer.cartId).toBe(90);
});
