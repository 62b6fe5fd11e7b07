import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { AppNavigation } from '@/core/navigation/screens';
import type { UserInfo } from '@/core/store/types';
import { fetchPushToken } from '@/platform/push/pushToken';

import { verifyCode } from './api';
import { cameWhole, CODE_LENGTH } from './oneTimeCode';

/** Time to see the digits that a message has filled in. */
const VERIFY_WHOLE_AFTER_MS = 2000;

interface Options {
  mobile: string;
  navigation: Pick<AppNavigation, 'isFocused'>;
  onAccepted: (user: UserInfo) => Promise<void>;
  onRefused: () => void;
}

/**
 * The code while it is typed, and its verification: one at a time, and of no effect once the user
 * has left the screen.
 */
export function useVerification({ mobile, navigation, onAccepted, onRefused }: Options) {
  const [code, setCode] = useState('');
  /** Came from a message or the clipboard, and is verified without a touch. */
  const [isWhole, setIsWhole] = useState(false);
  const [isVerifying, setIsVerifying] = useState(false);
  const inFlight = useRef(false);
  const pushToken = useRef<Promise<string>>(undefined);

  useEffect(() => {
    // Ready by the time that the code has arrived.
    pushToken.current = fetchPushToken();
  }, []);

  const changeCode = (next: string) => {
    setIsWhole(cameWhole(next, code));
    setCode(next);
  };

  const verify = async () => {
    if (inFlight.current || !navigation.isFocused()) return;
    inFlight.current = true;
    setIsWhole(false);
    setIsVerifying(true);
    try {
      const user = await verifyCode({
        mobile,
        otp: code,
        notification_token: (await pushToken.current) ?? '',
      });
      if (!navigation.isFocused()) return;
      if (user) {
        await onAccepted(user);
      } else {
        setCode('');
        onRefused();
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

  return { code, changeCode, isComplete: code.length === CODE_LENGTH, isVerifying, verify };
}
