import { Linking } from 'react-native';

/** Opens the app's page in the system settings. False where no app can open it. */
export const openAppSettings = (): Promise<boolean> =>
  Linking.openSettings().then(
    () => true,
    () => false,
  );
