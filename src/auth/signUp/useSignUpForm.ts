import type { UserInfo } from '@/core/store/types';
import { useForm, useFormState, useWatch } from '@/platform/forms/forms';
import { useUnsaved } from '@/ui/frame/unsaved';

import { askForUsername } from '../api';
import type { SignUpDetails } from '../types';
import { signUpUsername } from '../username/usernames';
import { useUsernameCheck } from '../username/useUsernameCheck';
import { checkSignUp, type SignUpValues } from './signUpRules';

/** The state of the sign-up form. The username is judged apart: the backend has a say in it. */
export function useSignUpForm(user: UserInfo, token: string) {
  const form = useForm<SignUpValues>({
    defaultValues: { name: user.name ?? '', email: user.email ?? '' },
    resolver: checkSignUp,
    mode: 'all',
  });
  const { control, getValues, setError, trigger } = form;
  const { isValid, isDirty } = useFormState({ control });
  const stays = useUnsaved(isDirty);
  const userName = useWatch({ control, name: 'userName' });
  const { verdict, check } = useUsernameCheck(signUpUsername, (name, signal) =>
    askForUsername(user.id, name, { token, signal }),
  );
  const isUsernameFree = verdict.status === 'free' && verdict.name === userName;

  /** The form as it is sent. */
  const details = (): SignUpDetails => {
    const { name, email, userName: username = '', referralCode } = getValues();
    return {
      name,
      username: signUpUsername.toSave(username),
      email,
      // Often pasted, with a blank behind it.
      referral_code: referralCode?.trim(),
    };
  };

  return {
    form,
    details,
    verdict,
    checkUsername: check,
    isValid: isValid && isUsernameFree,

    /** For every field that is left: the username may only count as taken because of a lost reply. */
    recheckUsername(): void {
      if (userName !== undefined && !isUsernameFree) void check(userName);
    },

    /** What to send, after a last look at everything; null when something is wrong. */
    async submit(): Promise<SignUpDetails | null> {
      const isFilledIn = await trigger();
      const isRight = isFilledIn && (await check(getValues('userName') ?? '', 0));
      return isRight && (await stays()) ? details() : null;
    },

    /** The backend's objection. It stands until the code is changed, whatever it is about. */
    refuse: (message: string): void => setError('referralCode', { type: 'refused', message }),
  };
}
