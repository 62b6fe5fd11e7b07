import { useState } from 'react';

import { useLatestOnly } from '@/core/paging/latestOnly';
import { useAppDispatch } from '@/core/store/hooks';
import { setOnBoardingTokensEarned, setReferralCodeUserDetail } from '@/core/store/tokenSlice';

import { completeProfile } from '../api';
import { signInNewUser } from './signInNewUser';
import type { useSignUpForm } from './useSignUpForm';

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

  async function complete(signal: AbortSignal): Promise<boolean> {
    const details = await form.submit();
    if (!details || signal.aborted) return false;
    const outcome = await completeProfile(details, token);
    if (signal.aborted) return false;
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

  return { submit, isRunning, canSubmit: !isRunning && (isCompleted || form.isValid) };
}
