import { useAppSelector } from '@/core/store/hooks';
import { isEmptyObject } from '@/core/util/values';
import { lazyPart } from '@/ui/frame/lazyPart';
import { useEver } from '@/ui/frame/useEver';

const ReferralPopUp = lazyPart(() => import('./ReferralPopUp').then((file) => file.ReferralPopUp));

/** The pop-up about a referral. Few people ever see it: its code comes with the first one. */
export function LazyReferralPopUp() {
  const hasReferral = useAppSelector(
    ({ homeReducer }) => !isEmptyObject(homeReducer.referralDetail),
  );
  // It stays for its way out.
  return useEver(hasReferral) && <ReferralPopUp />;
}
