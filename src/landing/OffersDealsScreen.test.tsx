/*
 * Opens the offers page against a backend that answers 500, then presses REFRESH and expects the
 * same two paths to be asked for again.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/core/navigation/renderScreen';
import { settle } from '@/core/net/settle';
import { answerRequests } from '@/core/net/testBackend';

import OffersDealsScreen from './OffersDealsScreen';

test('REFRESH brings the banners as well as the restaurants', async () => {
  const requests = answerRequests(() => ({ status: 500 }));
  renderScreen({ OffersDealsScreen });
  await settle(20);
  const paths = requests.map(({ path }) => path).sort();
  expect(paths).toHaveLength(2);
  // Emptied in place, since later requests are recorded in this same array.
  requests.length = 0;
  fireEvent.press(screen.getByRole('button', { name: 'REFRESH' }));
  await settle(600);
  expect(requests.map(({ path }) => path).sort()).toEqual(paths);
});
