/*
 * Opens the card for blocked users over a page with an open pop-up, and checks that the pop-up
 * closes, that the waiting save is dropped and that closing the card returns to the page.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { setClickSaveList } from '@/core/store/feedSlice';
import { store } from '@/core/store/store';
import { BottomPopup } from '@/ui/popups/BottomPopup';

import BlockedUserScreen from './BlockedUserScreen';

function Home() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    isOpen && (
      <BottomPopup heading="New List" onClose={() => setIsOpen(false)}>
        {null}
      </BottomPopup>
    )
  );
}

test('the pop-up whose action was refused makes way, and nothing waits to be saved', () => {
  renderScreen({ Home, BlockedUserModal: BlockedUserScreen });
  // Something has to be waiting first, or the check for `false` below would prove nothing. The
  // state is empty apart from what the test needs, hence the cast.
  act(() => void store.dispatch(setClickSaveList({ action: 'Save', restaurant: {} } as never)));
  expect(screen.getByText('New List')).toBeOnTheScreen();

  act(() => navigate('BlockedUserModal', { type: 'blocked' }));
  expect(screen.getByText('Account Blocked')).toBeOnTheScreen();
  expect(screen.queryByText('New List')).toBeNull();
  expect(store.getState().feedReducer.clickSaveList).toBe(false);

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
});
