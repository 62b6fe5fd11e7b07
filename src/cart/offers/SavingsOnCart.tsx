/*
 * Draws a banner on the cart that tells what the order saves, what the restaurant's price promise
 * says, or both in turn. `SavingsOnCart` makes the choice: savings above zero lead to the banner
 * that can alternate, the promise alone to a fixed one, and neither to nothing. Both kinds share
 * one frame, which adds the promise badge on top where the restaurant has it.
 */
import { Image } from 'expo-image';
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { rupees } from '@/core/text/rupees';
import { BestOfferView } from '@/ui/widgets/BestOfferView';

import type { MerchantDetail } from '../outletTypes';

interface Props {
  totalSavings: number;
  /**
   * Partial, so the promise may be absent. It then counts as not given.
   */
  activeRestaurant: Partial<MerchantDetail>;
}

/** What an order saves, and what the lowest-price promise says, where the restaurant gives it. */
export function SavingsOnCart({ totalSavings, activeRestaurant }: Props) {
  const { morsle_exclusive: hasPromise = false } = activeRestaurant;
  // Savings come first even where there is a promise, since that banner can tell of both. A sum of
  // 0 falls through to the promise.
  if (totalSavings > 0) return <SavingsBanner savings={totalSavings} morslePromise={hasPromise} />;
  return hasPromise && <PromiseAssuranceBanner />;
}

const PromiseAssuranceBanner = () => (
  <Banner hasPromise>
    <Assurance />
  </Banner>
);

/**
 * How long each message stands before the other takes its place, in milliseconds.
 */
const TURN_MS = 3000;

function SavingsBanner({ savings, morslePromise }: { savings: number; morslePromise: boolean }) {
  // Starts with the savings. With a promise they show for the first 3 seconds, the promise for the
  // next 3, and so on.
  const [tellsOfPromise, setTellsOfPromise] = useState(false);
  useEffect(() => {
    // Without a promise there is nothing to alternate with, so no timer is started.
    if (!morslePromise) return;
    const timer = setInterval(() => setTellsOfPromise((does) => !does), TURN_MS);
    // Stops the old timer when the promise changes or the banner goes, so that two timers can't
    // flip the text against each other.
    return () => clearInterval(timer);
  }, [morslePromise]);

  // The promise is checked again beside the state, which keeps its last value when the timer
  // stops. Should the promise end while its text is showing, the savings return at once.
  return (
    <Banner hasPromise={morslePromise}>
      {tellsOfPromise && morslePromise ? (
        <Assurance />
      ) : (
        <Text style={styles.sentence}>
          {"Woohoo! You've "}
          <Text style={styles.strong}>{`saved ${rupees(savings)}`}</Text>
          {' on this order!'}
        </Text>
      )}
    </Banner>
  );
}

const Assurance = () => (
  <>
    <Text style={styles.small}>{strings.LBLMORSLEASSURANCELINE1}</Text>
    <Text style={styles.strong}>{strings.LBLMORSLEASSURANCELINE2}</Text>
  </>
);

/**
 * The badge is drawn before the box and overlaps its upper edge: the negative margin of 1.7% of
 * the window height pulls the box up, and `zIndex` keeps the badge in front.
 */
const Banner = ({ hasPromise, children }: { hasPromise: boolean; children: ReactNode }) => (
  <View style={styles.banner}>
    {hasPromise && (
      <View style={styles.badge}>
        <BestOfferView dontShowToolTip noBorder strTitle="Morsle" strTitle1="Promise" />
      </View>
    )}
    <View style={styles.box}>
      <View style={styles.texts}>{children}</View>
      <Image source={imageRegistry.ballon} style={styles.balloon} contentFit="contain" />
    </View>
  </View>
);

/**
 * The box has a fixed height of 11% of the window, so the page below doesn't jump when the two
 * messages, which differ in lines and size, change places.
 */
const styles = StyleSheet.create({
  banner: { marginTop: percentOfHeight(2) },
  badge: { zIndex: 1, marginBottom: percentOfHeight(-1.7), paddingLeft: percentOfWidth(5) },
  box: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    height: percentOfHeight(11),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.lightGreen,
  },
  texts: {
    flex: 1,
    height: '100%',
    justifyContent: 'center',
    paddingLeft: percentOfWidth(5),
  },
  balloon: { width: percentOfHeight(10), height: percentOfHeight(10) },
  sentence: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(14),
    lineHeight: fontRatio(20),
    color: colorPalette.black,
  },
  small: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(16),
    color: colorPalette.slate,
  },
  strong: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(15),
    lineHeight: fontRatio(21),
    color: colorPalette.green,
  },
});
