/*
 * Follows one person through deleting the account: a blank reason, a refusal by the server, then
 * success. Replies are held back until the test gives them, so it can press again while a request
 * is still open.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { settle } from '@/core/net/settle';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { getToken, storeToken } from '@/core/session/tokenStorage';
import { toasts } from '@/core/util/toast';

import DeleteAccountOtherScreen from './DeleteAccountOtherScreen';

jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: async () => ({ granted: false, canAskAgain: true }),
}));

const button = (name: string) => screen.getByRole('button', { name });
const type = (text: string) =>
  fireEvent.changeText(screen.getByLabelText('Enter your feedback'), text);

test('nobody leaves without a word, and who is refused may try again', async () => {
  const replies: ((answer: Answer) => void)[] = [];
  const requests = answerRequests(() => new Promise((resolve) => replies.push(resolve)));
  const told: unknown[] = [];
  // The success toast carries its text in `message` under a general title, the failure toast in
  // `title` alone.
  toasts.listen((toast) => told.push(toast.message || toast.title));
  await storeToken(7, 'ashas-token');
  renderScreen({ DeleteAccountOther: DeleteAccountOtherScreen, OnBoardAuth: null });

  expect(button('DELETE ACCOUNT')).toBeDisabled();
  // Spaces alone do enable the button; it is the press that brings the complaint and disables it
  // again.
  type('   ');
  fireEvent.press(button('DELETE ACCOUNT'));
  expect(screen.getByText('Please enter your feedback')).toBeTruthy();
  expect(button('DELETE ACCOUNT')).toBeDisabled();

  type(' Moving away ');
  fireEvent.press(button('DELETE ACCOUNT'));
  const confirm = () => fireEvent.press(button('YES, DELETE MY ACCOUNT'));
  confirm();
  // Pressed twice while the first request is open: one body in the list below shows that the
  // second press sent nothing.
  confirm();
  await settle();
  expect(requests.map(({ body }) => body)).toEqual([{ deleted_reason: ' Moving away ' }]);
  replies[0]!({ status: 500 });
  await settle();
  expect(told).toHaveLength(1);
  expect(await getToken()).toBe('ashas-token');

  confirm();
  await settle();
  replies[1]!({ status: 200, body: {} });
  // Longer than the 500 ms that `DeleteAccountModel` waits before its goodbye and the redirect.
  await settle(600);
  expect(told[1]).toBe('Your account has been deleted successfully!');
  expect(await getToken()).toBeNull();
  // A single route is left, so nothing leads back into the deleted account.
  expect(navigationRef.getRootState()!.routes.map(({ name }) => name)).toEqual(['OnBoardAuth']);
});
