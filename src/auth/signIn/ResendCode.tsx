import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { useFormPresses } from '@/ui/buttons/formPresses';
import { Press } from '@/ui/buttons/Press';
import { useAnnounced } from '@/ui/frame/useAnnounced';
import { useBriefly } from '@/ui/frame/useBriefly';
import { Loader } from '@/ui/loader/Loader';

import { requestCode } from '../api';
import type { CodeRequest } from '../types';
import { OTPPacman } from './OTPPacman';

const SHOWN_MS = 10_000;

interface Props {
  mobile: string;
  /** While a code is being verified. */
  disabled: boolean;
  /** Without capitals and the animation. */
  isPlain: boolean;
  onEnd: (outcome: CodeRequest) => void;
}

/** A link that sends another code, and for a while in its place where to look for it. */
export function ResendCode({ mobile, disabled, isPlain, onEnd }: Props) {
  const [isResent, showResent] = useBriefly(SHOWN_MS);
  const [loading, setLoading] = useState(false);
  const presses = useFormPresses();
  useAnnounced(isResent ? strings.lblOPTSend : null);

  const resend = async () => {
    setLoading(true);
    const outcome = await requestCode(mobile);
    setLoading(false);
    if (outcome.kind === 'sent') showResent();
    onEnd(outcome);
  };

  return (
    <>
      <Loader loading={loading} />
      {isResent ? (
        <View style={styles.notice}>
          <Text style={[styles.text, styles.resent]}>{strings.lblOPTSend}</Text>
          {!isPlain && <OTPPacman />}
        </View>
      ) : (
        <Press disabled={disabled} style={styles.link} onPress={() => presses.run(resend)}>
          <Text style={[styles.text, styles.linkText]}>
            {isPlain ? strings.btnSendCode : strings.btnSendCode.toUpperCase()}
          </Text>
        </Press>
      )}
    </>
  );
}

const LINE = fontRatio(20);

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center' },
  // As high as the link, so that nothing below moves.
  notice: { minHeight: 44 },
  text: { fontFamily: fontFamilies.secondarySemiBold, fontSize: fontRatio(12), lineHeight: LINE },
  linkText: { color: colorPalette.eggPlant },
  // The line stands where the link stood.
  resent: { marginTop: (44 - LINE) / 2, color: colorPalette.green },
});
