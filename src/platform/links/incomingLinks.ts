import { Linking } from 'react-native';

let isStartTold = false;

/**
 * Reports the addresses by which the app is opened: the one that started it, once in a run, and those
 * that come while it runs. Returns what ends the reports.
 */
export function onIncomingLink(listener: (address: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  if (!isStartTold) {
    isStartTold = true;
    Linking.getInitialURL().then(
      (address) => address && listener(address),
      () => undefined,
    );
  }
  return () => subscription.remove();
}
