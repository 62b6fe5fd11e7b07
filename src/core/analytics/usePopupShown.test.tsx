/*
 * Checks that `usePopupShown` reports to Mixpanel on the first render and stays silent on the
 * next.
 */
import { renderHook } from '@testing-library/react-native';

import { mixpanel } from '@/platform/services/mixpanel';

import { usePopupShown } from './usePopupShown';

test('a pop-up is reported once, however often it is drawn', () => {
  const track = jest.spyOn(mixpanel, 'track');
  const { rerender } = renderHook(() => usePopupShown('Add card - popup', 'Payment Screen'));
  // Type and page are unchanged, so the effect doesn't run again.
  rerender({});
  expect(track.mock.calls).toEqual([
    ['Pop Up Shown', { Pop_up_type: 'Add card - popup', Pop_up_page: 'Payment Screen' }],
  ]);
});
