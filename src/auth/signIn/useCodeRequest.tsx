import { useState, type ReactNode } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { AppNavigation } from '@/core/navigation/screens';
import { strings } from '@/core/tables/strings';
import { Loader } from '@/ui/loader/Loader';

import { requestCode } from '../api';
import { OTPNotAvailablePopup } from './OTPNotAvailablePopup';
import { sayWhatIsWrong } from '../profile/ownProfile';

interface CodeRequester {
  sendCode: () => Promise<void>;
  /** To be drawn anywhere on the screen. */
  overlays: ReactNode;
}

const reportRequest = () =>
  void combinedEvents('button_clicked', {
    Button_source: 'Login Screen',
    Button_title: strings.btnNext,
  });

/** Has a code sent to the number, and goes on once that is done. */
export function useCodeRequest(
  mobile: string,
  navigation: Pick<AppNavigation, 'isFocused' | 'canGoBack' | 'goBack'>,
  onSent: () => void,
): CodeRequester {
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
    if (outcome.kind === 'sent') onSent();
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
  return { sendCode, overlays };
}
