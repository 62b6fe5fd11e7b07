/*
 * Lists the ways to pay by UPI: a row for each installed app, the id that was newly entered, and a
 * row that calls `addUpiId`. Apps pay at once through `payWithApp`, whereas an entered id is only
 * shown as the present selection.
 */
import { useAppSelector } from '@/core/store/hooks';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import type { UpiApp } from '@/platform/paymentGateway/types';

import { isEntryDown } from '../downtime';
import { upiPackage } from '../upiApps';
import { MethodRow } from './MethodRow';
import { MethodSection } from './MethodSection';
import { UpiAppRow } from './UpiAppRow';
import { useSelection } from './useSelection';

interface Props {
  installedUPIs: readonly UpiApp[];
  payWithApp: (packageName: string) => void;
  addUpiId: () => void;
}

export function UPIs({ installedUPIs, payWithApp, addUpiId }: Props) {
  const { selection, downtime } = useSelection();
  const tokens = useAppSelector(({ paymentReducer }) => paymentReducer.paymentGatewayKey?.tokens);
  // Both saved lists count as saved, and either may be missing. If 'a@upi' is in one of them,
  // choosing it adds no row here, while an unsaved 'b@upi' gets one.
  const saved = [...(tokens?.saved_gpay_vpa ?? []), ...(tokens?.saved_vpa ?? [])];
  const { method, vpa } = selection;
  // One that is saved is marked among the preferred methods instead.
  const isNew = method === 'upi' && !!vpa && !saved.some(({ upi }) => upi === vpa);
  return (
    <MethodSection title={strings.lblUPI}>
      {installedUPIs.map((app) => (
        <UpiAppRow key={upiPackage(app)} app={app} payWithApp={payWithApp} />
      ))}
      {isNew && (
        <MethodRow
          isSelected
          icon={imageRegistry.upi}
          label={vpa}
          isDown={isEntryDown(downtime, selection)}
        />
      )}
      <MethodRow isEntry icon={imageRegistry.upi} label={strings.lblAddNewUPI} onPress={addUpiId} />
    </MethodSection>
  );
}
