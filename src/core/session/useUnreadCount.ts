import { useFocusEffect } from '@react-navigation/native';
import { AppState } from 'react-native';

import { afterReplies } from '../net/afterReplies';
import { useAppSelector } from '../store/hooks';
import { syncNotificationCount } from './syncNotificationCount';

/** Others go on liking and commenting while the app lies in the background, or on another screen. */
function keepFresh(): () => void {
  const sync = () => void syncNotificationCount();
  const callOff = afterReplies(sync);
  const returns = AppState.addEventListener('change', (state) => state === 'active' && sync());
  return () => {
    callOff();
    returns.remove();
  };
}

/** How many notifications wait, for a badge. They are counted anew whenever its screen comes into view. */
export function useUnreadCount(): number {
  useFocusEffect(keepFresh);
  return useAppSelector(({ cartReducer }) => cartReducer.unreadNotificationCount);
}
