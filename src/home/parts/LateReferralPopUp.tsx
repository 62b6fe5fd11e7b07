import { useEffect, useState, type ComponentType } from 'react';

import { useAppSelector } from '@/core/store/hooks';
import { isEmptyObject } from '@/core/util/values';
import { laterCode } from '@/platform/laterCode/laterCode';

/** The pop-up about a referral. Few people ever see it: its code comes with the first one. */
export function LateReferralPopUp() {
  const hasReferral = useAppSelector(
    ({ homeReducer }) => !isEmptyObject(homeReducer.referralDetail),
  );
  const [PopUp, setPopUp] = useState<ComponentType>();

  useEffect(() => {
    if (!hasReferral) return;
    laterCode()
      .then(() => import('./ReferralPopUp'))
      .then(
        ({ ReferralPopUp }) => setPopUp(() => ReferralPopUp),
        // It is still waiting at the next visit.
        () => undefined,
      );
  }, [hasReferral]);

  return PopUp && <PopUp />;
}
