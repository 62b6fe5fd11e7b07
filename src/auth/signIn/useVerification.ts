import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import { fetchDeviceToken } from '@/core/session/fetchDeviceToken';
import type { UserInfo } from '@/core/store/types';
import { strings } from '@/core/tables/strings';
import { useBriefly } from '@/ui/frame/useBriefly';

import { verifyCode } from '../api';
import { sayWhatIsWrong } from '../profile/ownProfile';
import { cameWhole, CODE_LENGTH } from './oneTimeCode';

/** Time to see the digits that a message has filled in. */
const VERIFY_WHOLE_AFTER_MS = 2000;
const REFUSAL_SHOWN_MS = 4000;

const reportError = (message: string) =>
  void combinedEvents('api_error', {
    Error_type: 'Message',
    Error_message: message,
    Error_source: 'OTP Verification',
  });

interface Options {
  mobile: string;
  navigation: Pick<AppNavigation, 'isFocused'>;
  /** A code that comes from a message or the clipboard is verified without a touch. */
  byItself: boolean;
  onAccepted: (user: UserInfo) => Promise<void>;
}

export type Verification = ReturnType<typeof useVerification>;

/**
 * The code while it is typed, and its verification: one at a time, and of no effect once the user
 * has left the screen.
 */
export function useVerification({ mobile, navigation, byItself, onAccepted }: Options) {
  const [code, setCode] = useState('');
  const [isWhole, setIsWhole] = useState(false);
  const [isVerifying, setIsVerifying] = useState(false);
  const [isRefused, showRefusal] = useBriefly(REFUSAL_SHOWN_MS);
  /** What was refused is marked, not what is typed after it. */
  const [isMarked, setIsMarked] = useState(false);
  const field = useRef<TextInput>(null);
  const inFlight = useRef(false);
  const pushToken = useRef<Promise<string>>(undefined);

  useEffect(() => {
    // Ready by the time that the code has arrived.
    pushToken.current = fetchDeviceToken();
  }, []);

  const changeCode = (next: string) => {
    setIsWhole(byItself && cameWhole(next, code));
    setIsMarked(false);
    setCode(next);
  };

  const startOver = () => {
    changeCode('');
    field.current?.focus();
  };

  const refuse = () => {
    showRefusal();
    setIsMarked(true);
    reportError(strings.lblInValidOTP);
  };

  const verify = async () => {
    if (inFlight.current || !navigation.isFocused()) return;
    inFlight.current = true;
    setIsWhole(false);
    setIsVerifying(true);
    try {
      const check = await verifyCode({
        mobile,
        otp: code,
        notification_token: (await pushToken.current) ?? '',
      });
      if (!navigation.isFocused()) return;
      if (check.kind === 'accepted') {
        await onAccepted(check.user).catch(refuse);
      } else if (check.kind === 'refused') {
        startOver();
        refuse();
      } else {
        // The code stays for the next press.
        sayWhatIsWrong(check.reason);
        reportError(check.reason);
      }
    } finally {
      inFlight.current = false;
      setIsVerifying(false);
    }
  };

  const verifyWhole = useEffectEvent(() => void verify());
  useEffect(() => {
    if (!isWhole) return;
    const timer = setTimeout(() => verifyWhole(), VERIFY_WHOLE_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isWhole, code]);

  return {
    field,
    code,
    changeCode,
    startOver,
    isComplete: code.length === CODE_LENGTH,
    isRefused,
    isMarked: isRefused && isMarked,
    isVerifying,
    verify,
  };
}
