import { Linking } from 'react-native';

/** Opens the app's page in the system settings. False where no app can do so. */
export const openSystemSettings = (): Promise<boolean> =>
  Linking.openSettings().then(
    () => true,
    () => false,
  );
