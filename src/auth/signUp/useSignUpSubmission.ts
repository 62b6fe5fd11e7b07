/*
 * Takes a sign-up from the filled-in form to a signed-in user: `submit` has the form judged, sends
 * its details and then signs in with the same token. Two pieces of state shorten a second attempt.
 * Once the profile is complete, only the sign-in is repeated; details that got no answer are first
 * looked for in the account as the backend has it. The signal from `turns` is checked before the
 * form is sent and again before the outcome is used.
 */
import { useState } from 'react';

import { useLatestOnly } from '@/core/paging/latestOnly';
import { useAppDispatch } from '@/core/store/hooks';
import { setOnBoardingTokensEarned, setReferralCodeUserDetail } from '@/core/store/tokenSlice';

import { completeProfile, fetchUserInfo } from '../api';
import { sayWhatIsWrong } from '../profile/ownProfile';
import { isAccountComplete } from '../session';
import type { SignUpDetails } from '../types';
import { signInNewUser } from './signInNewUser';
import type { useSignUpForm } from './useSignUpForm';

/**
 * Both sides come from `form.details()`, which builds its keys in a fixed order, so equal details
 * give equal JSON.
 */
const isEqual = (one: SignUpDetails, other: SignUpDetails): boolean =>
  JSON.stringify(one) === JSON.stringify(other);

/** Sends the form and signs the new user in. */
export function useSignUpSubmission(
  form: ReturnType<typeof useSignUpForm>,
  token: string,
  onSignedIn: () => void,
) {
  const dispatch = useAppDispatch();
  const turns = useLatestOnly();
  const [isRunning, setIsRunning] = useState(false);
  /** The profile is complete, only signing in is still to do: what the form says no longer counts. */
  const [isCompleted, setIsCompleted] = useState(false);

  /** Sent without an answer: it may have arrived, and the username now counts as taken. */
  const [unanswered, setUnanswered] = useState<SignUpDetails | null>(null);

  // Without this a retry would go through `form.submit()`, whose username check could turn down
  // the very name that the first attempt secured. Details that have been changed since don't match
  // and are sent as usual.
  async function hasArrived(): Promise<boolean> {
    if (!unanswered || !isEqual(unanswered, form.details())) return false;
    const account = await fetchUserInfo(token);
    return account !== null && isAccountComplete(account);
  }

  async function complete(signal: AbortSignal): Promise<boolean> {
    if (await hasArrived()) {
      setIsCompleted(true);
      return true;
    }
    const details = signal.aborted ? null : await form.submit();
    if (!details || signal.aborted) return false;
    const outcome = await completeProfile(details, token);
    if (signal.aborted) return false;
    // Only a failure leaves open whether the details arrived. A refusal or a completion is an
    // answer and clears what was remembered.
    setUnanswered(outcome.kind === 'failed' ? details : null);
    if (outcome.kind === 'failed') sayWhatIsWrong(outcome.reason);
    if (outcome.kind === 'refused') form.refuse(outcome.reason);
    if (outcome.kind !== 'completed') return false;
    dispatch(setOnBoardingTokensEarned(outcome.tokensEarned));
    dispatch(setReferralCodeUserDetail(outcome.referrer));
    setIsCompleted(true);
    return true;
  }

  async function submit(): Promise<void> {
    if (isRunning) return;
    const signal = turns.next();
    setIsRunning(true);
    const isSignedIn =
      (isCompleted || (await complete(signal))) && (await signInNewUser(token, signal));
    if (signal.aborted) return;
    setIsRunning(false);
    if (isSignedIn) onSignedIn();
  }

  // Unanswered details keep this open although the form may be invalid by then, its username
  // counting as taken.
  const canTry = isCompleted || unanswered !== null || form.isValid;
  return { submit, isRunning, canSubmit: !isRunning && canTry };
}
