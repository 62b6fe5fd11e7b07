/*
 * Fills the page while a payment is being verified or a cash order is placed. Two props choose
 * what it shows: `cod` sets the title and the usual text, and a `pendingPayment` above 0 puts a
 * countdown in place of the picture. The same sentence is shown and passed on to be announced.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { usePopupShown } from '@/core/analytics/usePopupShown';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { rupees } from '@/core/text/rupees';
import { Page } from '@/ui/frame/Page';
import { useAnnounced } from '@/ui/frame/useAnnounced';

import { Countdown } from './Countdown';

export interface WaitProps {
  /** Seconds for which the backend still waits for the bank; 0 while it isn't the bank's turn. */
  pendingPayment: number;
  /** Cash on delivery. */
  cod?: boolean;
  /** Rupees to keep in cash. */
  orderAmount?: number;
}

/** While the backend finds out whether an order is paid. */
export function Wait({ pendingPayment, cod = false, orderAmount = 0 }: WaitProps) {
  usePopupShown('Verifying payment - popup', 'Payment Options Screen');

  const isPending = pendingPayment > 0;
  // Built on every render, but shown only for cash; this is the one use of `orderAmount`.
  const cash = `Please keep ${rupees(orderAmount)} in cash to pay your delivery agent`;
  const news = cod ? cash : strings.lblPaymentInProcess;
  // The bank's turn goes before cash: with `pendingPayment` at 30 the text asks for patience even
  // if `cod` is set, though the title still follows `cod`.
  const text = isPending ? strings.lblPaymentAwaitingConfirmation : news;
  useAnnounced(text);
  // `Countdown` reads `from` only when it mounts. The key makes a change from 45 to 30 mount a new
  // one; without it the old count would go on.
  return (
    <Page color={colorPalette.accent} style={styles.page}>
      <Text accessibilityRole="header" style={styles.title}>
        {cod ? strings.lblCODOrder : strings.lblVERIFYINGPAYMENT}
      </Text>
      <View style={styles.middle}>
        {isPending ? (
          <Countdown key={pendingPayment} from={pendingPayment} />
        ) : (
          <Image
            source={imageRegistry.verifyingPayment}
            style={styles.picture}
            contentFit="contain"
          />
        )}
      </View>
      <Text style={styles.news}>{text}</Text>
    </Page>
  );
}

/**
 * `middle` is as high as the picture, so the texts don't jump when the countdown takes its place.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: fontRatio(28) },
  title: { ...textStyles.pageTitle, fontSize: fontRatio(21), color: colorPalette.eggPlant },
  middle: { height: percentOfWidth(50), justifyContent: 'center' },
  picture: { width: percentOfWidth(80), height: percentOfWidth(50) },
  news: { ...textStyles.strongBody, maxWidth: percentOfWidth(80), textAlign: 'center' },
});
