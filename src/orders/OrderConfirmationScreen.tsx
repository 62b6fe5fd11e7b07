/*
 * Shows a thank-you page for a paid order while it cleans up behind it. Mounting clears the cart
 * state, asks for the notification count anew and signals the home screen through the store. A
 * second effect, tied to focus, runs the timer that opens the order status and takes over the back
 * button. The two are apart because the cleaning belongs to the mount, while the timer has to
 * start and stop with each change of focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { syncNotificationCount } from '@/core/session/syncNotificationCount';
import { resetReduxAfterPayment } from '@/core/store/cartSlice';
import { openOrdersChange } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { onBackButton } from '@/platform/backButton/backButton';
import { Page } from '@/ui/frame/Page';

const SHOWN_MS = 3000;

/** After every paid order: leaves nothing of its cart, and leads on by itself. */
export default function OrderConfirmationScreen({ navigation }: ScreenProps<'OrderConfirmation'>) {
  const isFocused = useIsFocused();

  // Runs on mount alone, so coming back to this screen doesn't clear a cart begun since. The reset
  // goes first, or it would wipe the count that is fetched after it.
  useEffect(() => {
    store.dispatch(resetReduxAfterPayment());
    // Their number went with the cart, and they still wait.
    void syncNotificationCount();
    // Home shows the order.
    store.dispatch(openOrdersChange());
  }, []);

  useEffect(() => {
    // A covered screen stays mounted in the stack; without this check its timer would pull the
    // person away from the page above.
    if (!isFocused) return;
    const timer = setTimeout(() => navigation.navigate('OrderStatusNoMap'), SHOWN_MS);
    // The screen below was about a cart that is paid.
    const stopListening = onBackButton(() => {
      navigation.popToTop();
      return true;
    });
    // Runs on losing focus as well as on unmounting. A return therefore waits the whole 3000 ms
    // again, not the rest.
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [isFocused, navigation]);

  return (
    <Page color={colorPalette.accent} style={styles.page}>
      <Text accessibilityRole="header" style={styles.title}>
        {strings.lblAWESOMESAUCE}
      </Text>
      <Image source={imageRegistry.couponSuccess} contentFit="contain" style={styles.picture} />
      <Text style={styles.text}>{strings.lblOrderConfirm}</Text>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: fontRatio(20) },
  title: { ...textStyles.pageTitle, color: colorPalette.eggPlant },
  picture: { width: percentOfWidth(30), height: percentOfWidth(30) },
  text: {
    ...textStyles.body,
    maxWidth: percentOfWidth(80),
    fontSize: fontRatio(14),
    lineHeight: fontRatio(21),
    textAlign: 'center',
  },
});
