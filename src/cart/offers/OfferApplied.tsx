/*
 * Shows a popup over a dimmed page that tells what a newly applied coupon gave, with confetti on
 * top for a while. The words come from the cart that the backend sent back: free delivery gets its
 * own heading, other coupons show the amount saved. Closing the card and pressing the button both
 * lead to `onContinue`, and it is up to the parent to take the popup away. A press beside the card
 * ends just the confetti.
 */
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { usePopupShown } from '@/core/analytics/usePopupShown';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { useRoom } from '@/core/tables/room';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { rupees } from '@/core/text/rupees';
import { VectorAnimation } from '@/platform/animation/VectorAnimation';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { ModalLayer } from '@/ui/popups/ModalLayer';
import { PopupCard } from '@/ui/popups/PopupCard';
import { turnedStyles } from '@/ui/popups/turnedStyles';

import type { CartInfo } from '../cartTypes';

/**
 * An upper limit for the confetti, since a press on the backdrop can end it sooner.
 */
const CONFETTI_MS = 6000;

interface Props {
  /** The reply to the offer that was applied. */
  offerAppliedData: CartInfo;
  /**
   * Nothing is hidden in here, so the popup stays until the parent stops drawing it.
   */
  onContinue: () => void;
}

/** Celebrates a coupon. */
export function OfferApplied({ offerAppliedData, onContinue }: Props) {
  const { isTurned } = useRoom();
  const [hasConfetti, setHasConfetti] = useState(true);
  usePopupShown('Offer success - popup', 'Cart Screen');
  // Starts once, when the popup appears. The cleanup keeps the timer from firing after the popup
  // has gone.
  useEffect(() => {
    const timer = setTimeout(() => setHasConfetti(false), CONFETTI_MS);
    return () => clearTimeout(timer);
  }, []);

  // A reply without a discount counts as 0, so the heading still has an amount to print. With a
  // discount of 90 it prints what `rupees(90)` gives.
  const { reward_applied: reward, discount_amount: saved = 0 } = offerAppliedData;
  // The text must match exactly. It also proves that a reward exists, which is why `reward.title`
  // needs no check below, while the other branch still allows for a missing reward.
  const isDelivery = reward?.reward_category === 'Free Delivery';
  // The layer's own request to close does nothing here, so the ways on are the card's close and
  // the button.
  return (
    <ModalLayer animationType="fade" onClose={() => undefined}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={styles.backdrop}
        onPress={() => setHasConfetti(false)}
      >
        <View style={isTurned && turnedStyles.card}>
          <PopupCard onClose={onContinue}>
            <View style={styles.content}>
              <Image source={imageRegistry.couponSuccess} style={styles.picture} />
              <Text accessibilityRole="header" style={styles.heading}>
                {isDelivery
                  ? "Yay! You've unlocked \n free delivery!"
                  : `Yay! You've saved ${rupees(saved)}`}
              </Text>
              <Text style={styles.message}>
                {'Coupon code '}
                <Text style={styles.code}>
                  {isDelivery ? reward.title : reward?.promotional_code?.toUpperCase()}
                </Text>
                {' successfully applied'}
              </Text>
              <PrimaryButton label="GREAT!" width={percentOfWidth(80)} onPress={onContinue} />
            </View>
          </PopupCard>
        </View>
        {hasConfetti && (
          <VectorAnimation source={imageRegistry.confetti2} loop={false} style={styles.confetti} />
        )}
      </Pressable>
    </ModalLayer>
  );
}

/**
 * The confetti lies over the card, out of the layout: it starts at 20% of the window height and is
 * 60% high, so it ends at 80%. Removing it therefore doesn't move the card.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  content: { alignItems: 'center', gap: fontRatio(10) },
  picture: { width: percentOfHeight(14), height: percentOfHeight(14) },
  heading: { ...textStyles.heading, textAlign: 'center', color: colorPalette.green },
  message: {
    ...textStyles.body,
    marginBottom: fontRatio(10),
    textAlign: 'center',
    color: colorPalette.slate,
  },
  code: { color: colorPalette.black },
  confetti: {
    position: 'absolute',
    top: percentOfHeight(20),
    width: '100%',
    height: percentOfHeight(60),
    zIndex: 100,
  },
});
