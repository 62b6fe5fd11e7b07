import { act, render } from '@testing-library/react-native';

import { reachability } from '@/platform/reachability/reachability';

import { LoadFailure } from './LoadFailure';

test('what could not be fetched comes by itself once there is a connection again', () => {
  const isConnected = jest.spyOn(reachability, 'current').mockReturnValue(false);
  const subscribe = jest.spyOn(reachability, 'subscribe');
  const retry = jest.fn();
  render(<LoadFailure onRetry={retry} />);
  const tellChange = () => act(() => subscribe.mock.lastCall![0]());
  tellChange();
  expect(retry).not.toHaveBeenCalled();

  isConnected.mockReturnValue(true);
  tellChange();
  expect(retry).toHaveBeenCalledTimes(1);
});
