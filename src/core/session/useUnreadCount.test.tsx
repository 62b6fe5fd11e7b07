/*
 * Shows a badge on one of two screens and raises the backend's count twice, first behind another
 * screen, then before the app reports itself active. The mounted badge has to pick up both.
 */
import { act, screen } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';

import { navigationRef } from '../navigation/navigationRef';
import { renderScreen } from '../navigation/renderScreen';
import { answerRequests } from '../net/testBackend';
import { setUserProfile } from '../store/cartSlice';
import { store } from '../store/store';
import { useUnreadCount } from './useUnreadCount';

const Bell = () => <Text>{useUnreadCount()} unread</Text>;

test('a badge learns what came while another screen or another app was in front', async () => {
  const changes = jest.spyOn(AppState, 'addEventListener');
  let count = 1;
  // The closure reads `count` at each request, so assigning it changes the next reply.
  answerRequests(() => ({ status: 200, body: count }));
  store.dispatch(setUserProfile({ id: 7 }));
  renderScreen({ SideBar: Bell, Tokens: null }, 'SideBar');
  await screen.findByText('1 unread');

  act(() => navigationRef.navigate('Tokens'));
  count = 2;
  act(() => navigationRef.goBack());
  await screen.findByText('2 unread');

  count = 3;
  // The latest listener is the one added on regaining focus; argument 1 is its callback.
  changes.mock.lastCall![1]('active');
  await screen.findByText('3 unread');
});
