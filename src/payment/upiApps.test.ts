/*
 * Checks the order and names of the UPI apps for both shapes in which a device lists them, and the
 * search for the last one used.
 */
import type { UpiApp } from '@/platform/paymentGateway/types';

import { orderUpiApps, rememberedApp, upiAppName } from './upiApps';

const android = (appName: string): UpiApp => ({
  appName,
  packageName: `com.${appName.toLowerCase()}.app`,
  iconBase64: '',
});
const iPhone = (appName: string): UpiApp => ({
  appName: { appName, appPackageName: appName, appLogo: '' },
});

// In the last row "PhonePe Business" contains "PhonePe" and is listed earlier, so it takes the
// first place, while "PhonePe" itself stays behind CRED.
test.each([
  [android, ['Paytm', 'BHIM', 'GPay', 'PhonePe'], ['PhonePe', 'Google Pay', 'Paytm', 'BHIM']],
  [iPhone, ['BHIM', 'G PaY', 'CRED'], ['Google Pay', 'BHIM', 'CRED']],
  [android, ['CRED', 'PhonePe Business', 'PhonePe'], ['PhonePe Business', 'CRED', 'PhonePe']],
])('the best known apps come first', (device, listed, shown) => {
  expect(orderUpiApps(listed.map(device)).map(upiAppName)).toEqual(shown);
});

test('the app of the last payment is found by a part of its name', () => {
  const apps = ['BHIM', 'PhonePe'].map(android);
  // Found in the package name `com.phonepe.app`; the shown name has capitals and wouldn't match.
  expect(rememberedApp(apps, 'phonepe')).toBe(apps[1]);
  expect(rememberedApp(apps, 'com.cred.app')).toBeNull();
  expect(rememberedApp(apps, null)).toBeNull();
});
