import { useState, type ReactNode } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import { strings } from '@/core/tables/strings';
import { Loader } from '@/ui/loader/Loader';

import { requestCode } from '../api';
import { sayWhatIsWrong } from '../profile/ownProfile';
import { MOBILE_LENGTH, readMobile } from './mobileNumber';
import { OTPNotAvailablePopup } from './OTPNotAvailablePopup';

interface CodeRequester {
  mobile: string;
  /**
   * Takes the text of the number's field. That has no longest length, which would cut the end off a
   * number with its country code.
   */
  typeMobile: (text: string) => void;
  isComplete: boolean;
  sendCode: () => Promise<void>;
  /** To be drawn anywhere on the screen. */
  overlays: ReactNode;
}

const reportRequest = () =>
  void combinedEvents('button_clicked', {
    Button_source: 'Login Screen',
    Button_title: strings.btnNext,
  });

/** The mobile number while it is typed, and the code that is sent to it. */
export function useCodeRequest(
  navigation: Pick<AppNavigation, 'isFocused' | 'canGoBack' | 'goBack'>,
  onSent: (mobile: string) => void,
): CodeRequester {
  const [mobile, setMobile] = useState('');
  const [loading, setLoading] = useState(false);
  const [isExhausted, setIsExhausted] = useState(false);

  const sendCode = async () => {
    // The return key still reaches this screen while the next one is sliding in.
    if (!navigation.isFocused()) return;
    reportRequest();
    setLoading(true);
    const outcome = await requestCode(mobile);
    setLoading(false);
    if (!navigation.isFocused()) return;
    if (outcome.kind === 'sent') onSent(mobile);
    if (outcome.kind === 'failed') sayWhatIsWrong(outcome.reason);
    setIsExhausted(outcome.kind === 'tooMany');
  };

  const overlays = (
    <>
      <Loader loading={loading} />
      <OTPNotAvailablePopup
        visible={isExhausted}
        onClose={() => {
          setIsExhausted(false);
          if (navigation.canGoBack()) navigation.goBack();
        }}
      />
    </>
  );
  return {
    mobile,
    typeMobile: (text) => setMobile((held) => readMobile(text) ?? held),
    isComplete: mobile.length === MOBILE_LENGTH,
    sendCode,
    overlays,
  };
}
