/*
 * Shows a referral coupon in a sheet for as long as the store holds a referral detail and this
 * Home is focused and uncovered. The store drives everything: a filled detail opens the sheet, and
 * emptying it closes the sheet. What is drawn comes from a local copy of the last detail shown,
 * because the store is already empty while the sheet slides out. The close button, a dismissal and
 * a successful copy all end in the same clean-up.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { setDeepLinking, setReferralDetail } from '@/core/store/homeSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { copyCode } from '@/core/util/copyCode';
import { isEmptyObject } from '@/core/util/values';
import { VectorAnimation } from '@/platform/animation/VectorAnimation';
import { ReferCouponCard } from '@/rewards/ReferCouponCard';
import { IconButton } from '@/ui/buttons/IconButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TurnedScroll } from '@/ui/frame/TurnedScroll';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';
import { useUncovered } from '@/ui/popups/useUncovered';

import { referralNews } from './referralNews';

/** The coupon that an invitation has brought, to whom it was sent or to who sent it. */
export function ReferralPopUp() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  // Each tab can have a Home of its own.
  const isFocused = useIsFocused();
  const detail = useAppSelector(({ homeReducer }) => homeReducer.referralDetail);
  // An empty object means that there is no referral. Without the focus check, several mounted
  // Homes could open the same pop-up at once, as they read the same detail.
  const isShown = useUncovered(isFocused && !isEmptyObject(detail));
  // The sheet keeps its words on its way out.
  const [lastShown, setLastShown] = useState(detail);
  // Setting state during render is allowed here because the comparison stops it after one repeat.
  // Once PRIYA100 is dismissed, detail becomes {} and isShown is false, so the copy still holds
  // PRIYA100.
  if (isShown && lastShown !== detail) setLastShown(detail);

  // Reports only details with referralPopUp set, so the friend who gets the reward causes no
  // event. As isShown is a dependency, a sheet that is hidden and shown again is reported again.
  useEffect(() => {
    if (!isShown || !detail.referralPopUp) return;
    void combinedEvents('referee_pop_up_shown', { Coupon_code: detail.referralCode });
  }, [isShown, detail]);

  // There is no separate open flag: emptying the detail is what makes isShown false. The pending
  // deep link is dropped along with it.
  const modalDisable = () => {
    dispatch(setReferralDetail({}));
    dispatch(setDeepLinking(null));
  };

  // Before anything has been shown the copy can be {}, hence the empty default for the code.
  const { referralCode = '' } = lastShown;
  const { message, title } = referralNews(lastShown);
  return (
    <SlidingSheet toTheEdge isVisible={isShown} onDismiss={modalDisable}>
      <TurnedScroll style={[styles.sheet, { paddingBottom: bottom + fontRatio(20) }]}>
        <Image source={imageRegistry.refereeCongrats} style={styles.picture} contentFit="contain" />
        <Text style={styles.tag}>{strings.SHARE_FRIENDS_TAG}</Text>
        <Text accessibilityRole="header" style={styles.message}>
          {message}
        </Text>
        <ReferCouponCard hideBtn couponCode={referralCode} offerSavingTitle={title} />
        <PrimaryButton
          next
          noDebounce
          label={strings.COPY_CODE.toUpperCase()}
          onPress={async () => {
            // Closes only after the copy has succeeded; otherwise the code stays readable on the
            // sheet.
            if (await copyCode(referralCode)) modalDisable();
          }}
        />
        <VectorAnimation source={imageRegistry.congratulations} style={styles.celebration} />
        <IconButton
          label="Close"
          icon={imageRegistry.popupClose}
          size={CLOSE}
          onPress={modalDisable}
          style={styles.close}
        />
      </TurnedScroll>
    </SlidingSheet>
  );
}

const CLOSE = fontRatio(28);

/**
 * The celebration is laid over the upper half of the sheet. The close button is rendered after it
 * and so stays on top.
 */
const styles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    gap: fontRatio(14),
    paddingTop: fontRatio(24),
    paddingHorizontal: percentOfWidth(5),
    borderTopLeftRadius: fontRatio(24),
    borderTopRightRadius: fontRatio(24),
    backgroundColor: colorPalette.white,
  },
  picture: { width: percentOfWidth(50), height: percentOfWidth(36) },
  tag: textStyles.link,
  message: { textAlign: 'center', ...textStyles.heading },
  celebration: { position: 'absolute', top: 0, left: 0, right: 0, height: '50%' },
  close: { position: 'absolute', top: fontRatio(14), right: percentOfWidth(5) },
});
