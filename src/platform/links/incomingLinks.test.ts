/*
 * Opens several windows in one run and checks which addresses reach the listener. The set of told
 * addresses outlives each subscription, so the order of the steps matters.
 */
import { Linking } from 'react-native';

import { onIncomingLink } from './incomingLinks';

test('each window of the app follows the link that opened it, and none follows one again', async () => {
  const openedBy = jest.spyOn(Linking, 'getInitialURL');
  const whileRunning = jest.spyOn(Linking, 'addEventListener');
  const followed: string[] = [];
  const openWindow = async (address: string | null) => {
    openedBy.mockResolvedValue(address);
    const close = onIncomingLink((link) => followed.push(link));
    // The callback inside `onIncomingLink` was attached to this promise first, so it has run when
    // the wait ends.
    await openedBy.mock.results.at(-1)!.value;
    return close;
  };

  (await openWindow('https://a'))();
  const close = await openWindow('https://a');
  whileRunning.mock.lastCall![1]({ url: 'https://b' });
  // A link that comes while the app runs is told even if it is known; only the opening address is
  // held against the set.
  whileRunning.mock.lastCall![1]({ url: 'https://a' });
  close();
  (await openWindow('https://b'))();
  await openWindow('https://c');
  expect(followed).toEqual(['https://a', 'https://b', 'https://a', 'https://c']);
});
