/* eslint-disable no-console -- The console is what this is about. */
import { startServices } from './firstScreen';

const mockTokens: string[] = [];

jest.mock('clevertap-react-native', () => ({
  __esModule: true,
  default: {
    // As the package does it.
    setFCMPushToken: (token: string) => {
      console.log(token);
      mockTokens.push(token);
    },
  },
}));

test('the push token reaches the service and stays out of the log', async () => {
  // Has to be set before the import below, because `keys` reads the environment once, as it loads.
  process.env.EXPO_PUBLIC_CLEVERTAP_ACCOUNT_ID = 'key';
  const log = jest.spyOn(console, 'log').mockImplementation();
  const { cleverTap } = await import('./cleverTap');
  startServices();
  cleverTap.setFCMPushToken('secret');
  // The call passes through promises first; a timer lets them finish.
  await new Promise((resolve) => setTimeout(resolve));
  // Without this, a call never made would pass, too.
  expect(mockTokens).toEqual(['secret']);
  expect(log).not.toHaveBeenCalled();
});
