import { useState } from 'react';

import type { UserInfo } from '@/core/store/types';
import { strings } from '@/core/tables/strings';

import { askForUsername } from './api';
import { signUpProblem } from './signUpRules';
import type { SignUpDetails } from './types';
import { signUpUsername } from './usernames';
import { useUsernameCheck } from './useUsernameCheck';

interface Values {
  name: string;
  email: string;
  /** Missing until something has been typed or chosen. */
  userName?: string;
  referralCode?: string;
}

export type SignUpFieldName = keyof Values;

const FIELDS: readonly SignUpFieldName[] = ['name', 'email', 'userName', 'referralCode'];

/** The texts of the sign-up form and what there is to say about them. */
export function useSignUpForm(user: UserInfo, token: string) {
  const [values, setValues] = useState<Values>({ name: user.name ?? '', email: user.email ?? '' });
  /** Only fields that have been changed or left say what is wrong with them. */
  const [judged, setJudged] = useState<readonly SignUpFieldName[]>([]);
  /** The backend's objection; `isLast` until the user has done something about the form. */
  const [refusal, setRefusal] = useState<{ reason?: string; isLast: boolean }>({ isLast: false });
  const username = useUsernameCheck(signUpUsername, (name, signal) =>
    askForUsername(user.id, name, { token, signal }),
  );

  const problems: Record<SignUpFieldName, string | undefined> = {
    name: signUpProblem('name', values.name),
    email: signUpProblem('email', values.email),
    userName:
      values.userName === undefined
        ? strings.lbluserNameValidationMessage
        : username.verdict.message,
    referralCode: signUpProblem('referralCode', values.referralCode ?? ''),
  };
  const messages: Partial<typeof problems> = Object.fromEntries(
    judged.map((field) => [field, problems[field]]),
  );
  if (refusal.reason) messages.referralCode = refusal.reason;

  const { verdict } = username;
  const isUsernameFree = verdict.status === 'free' && verdict.name === values.userName;
  const isFilledIn = !problems.name && !problems.email && !problems.referralCode;

  function judge(...fields: readonly SignUpFieldName[]): void {
    setJudged((earlier) => [...new Set([...earlier, ...fields])]);
    setRefusal(({ reason }) => ({
      reason: fields.includes('referralCode') ? undefined : reason,
      isLast: false,
    }));
  }

  return {
    values,
    messages,
    usernameStatus: verdict.status,
    isValid: isFilledIn && isUsernameFree && !refusal.isLast,

    change(field: SignUpFieldName, text: string): void {
      setValues((earlier) => ({ ...earlier, [field]: text }));
      judge(field);
      if (field === 'userName') void username.check(text);
    },

    leave(field: SignUpFieldName): void {
      judge(field, ...(field === 'name' ? (['userName'] as const) : []));
      // The name may only count as taken because the backend couldn't be reached.
      if (values.userName !== undefined && !isUsernameFree) {
        void username.check(values.userName);
      }
    },

    /** The form as it can be sent, after a last look at everything; null when something is wrong. */
    async submit(): Promise<SignUpDetails | null> {
      judge(...FIELDS);
      const { name, email, userName, referralCode } = values;
      if (!isFilledIn || userName === undefined || !(await username.check(userName, 0)))
        return null;
      return {
        name,
        username: signUpUsername.toSave(userName),
        email,
        referral_code: referralCode,
      };
    },

    refuse: (reason: string): void => setRefusal({ reason, isLast: true }),
  };
}
