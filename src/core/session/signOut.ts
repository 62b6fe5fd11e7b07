import { resetAddressRedux } from '@/core/store/addressSlice';
import {
  initPaymentEventData,
  resetReduxAfterPayment,
  setForceLogin,
  setUserProfile,
} from '@/core/store/cartSlice';
import { resetReduxAfterCreateList, setUserNudgeStatus } from '@/core/store/feedSlice';
import { resetFilterRedux } from '@/core/store/filterSlice';
import { resetPaymentRedux } from '@/core/store/paymentSlice';
import { store } from '@/core/store/store';
import { resetToken } from '@/core/store/tokenSlice';

import { globalSession } from './globalSession';
import { endSession } from './sessionEnd';
import { forgetStoredSession } from './tokenStorage';

interface Extent {
  listDraft: boolean;
  feedBadge: boolean;
  mustSignIn: boolean;
}

const extents = {
  /** The backend no longer accepts the token. The user stays on the screen. */
  rejected: { listDraft: true, feedBadge: false, mustSignIn: false },
  logout: { listDraft: true, feedBadge: true, mustSignIn: true },
  accountDeleted: { listDraft: false, feedBadge: true, mustSignIn: false },
} satisfies Record<string, Extent>;

/**
 * Ends the session on this device. Screens see it at once; the promise resolves when nothing of it
 * is stored any more. Where the user goes next is up to the caller.
 */
export async function signOut(occasion: keyof typeof extents): Promise<void> {
  const { listDraft, feedBadge, mustSignIn } = extents[occasion];
  const { dispatch } = store;

  endSession();
  globalSession.userObject = null;

  dispatch(setUserProfile(null));
  dispatch(resetPaymentRedux());
  dispatch(resetFilterRedux());
  dispatch(resetAddressRedux());
  dispatch(resetReduxAfterPayment());
  dispatch(initPaymentEventData(null));
  if (listDraft) dispatch(resetReduxAfterCreateList());
  if (feedBadge) dispatch(setUserNudgeStatus(null));
  dispatch(resetToken());
  if (mustSignIn) dispatch(setForceLogin(true));

  await forgetStoredSession();
}
