/*
 * Turns a UPI app into a `MethodRow`; leaving out `isSelected` makes it a button, as it pays at
 * once and is never a lasting choice.
 */
import type { UpiApp } from '@/platform/paymentGateway/types';

import { upiAppName, upiIcon, upiPackage } from '../upiApps';
import { MethodRow } from './MethodRow';

interface Props {
  app: UpiApp;
  payWithApp: (packageName: string) => void;
}

/** Opens the app to pay there and then. */
export const UpiAppRow = ({ app, payWithApp }: Props) => (
  <MethodRow
    icon={upiIcon(app)}
    label={upiAppName(app)}
    onPress={() => payWithApp(upiPackage(app))}
  />
);
