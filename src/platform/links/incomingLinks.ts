import { Linking } from 'react-native';

const told = new Set<string>();

/**
 * Reports the addresses by which the app is opened: the one that started it, and those that come while it
 * runs. Returns what ends the reports.
 */
export function onIncomingLink(listener: (address: string) => void): () => void {
  const tell = (address: string) => {
    told.add(address);
    listener(address);
  };
  const subscription = Linking.addEventListener('url', ({ url }) => tell(url));
  // Android can open a new window in the same run, by a new link. Otherwise it is still the one from before.
  Linking.getInitialURL().then(
    (address) => address && !told.has(address) && tell(address),
    () => undefined,
  );
  return () => subscription.remove();
}
