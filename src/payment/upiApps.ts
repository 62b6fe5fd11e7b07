import { strings } from '@/core/tables/strings';
import type { UpiApp } from '@/platform/paymentGateway/types';

/** What is known of an app stands in other places on Android than on iPhones. */
const factsOf = (app: UpiApp) =>
  'packageName' in app
    ? { id: app.packageName, name: app.appName, icon: app.iconBase64 }
    : { id: app.appName.appPackageName, name: app.appName.appName, icon: app.appName.appLogo };

/** What the checkout opens it by. */
export const upiPackage = (app: UpiApp): string => factsOf(app).id;

export const upiIcon = (app: UpiApp): string => factsOf(app).icon;

/** Google's app goes by short names of its own, one on each system. */
const GOOGLE_PAY = ['GPay', 'G PaY'];

export function upiAppName(app: UpiApp): string {
  const { name } = factsOf(app);
  return GOOGLE_PAY.includes(name) ? strings.lblGooglePay : name;
}

const FIRST = [['PhonePe'], GOOGLE_PAY, ['Paytm']];

/** The apps that most people have come first; the others keep their order. */
export function orderUpiApps(apps: readonly UpiApp[]): UpiApp[] {
  const first = FIRST.flatMap(
    (names) => apps.find((app) => names.some((name) => factsOf(app).name.includes(name))) ?? [],
  );
  return [...new Set([...first, ...apps])];
}

/** The app that was paid with last, if it is still there. */
export const rememberedApp = (apps: readonly UpiApp[], stored: string | null): UpiApp | null =>
  (stored && apps.find((app) => upiPackage(app).includes(stored))) || null;
