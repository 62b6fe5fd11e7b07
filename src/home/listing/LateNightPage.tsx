/*
 * Shows a message, a countdown to the opening time and a button to the feed. The countdown keeps
 * two states: the seconds left, which it draws, and the moment from which it reports the opening.
 * A timer checks both every second and reports through onOpen. The page doesn't close itself: it
 * stays until its parent stops rendering it.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import type { ZeroStateMessage } from '@/listings/merchantTypes';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

import { clockDigits, secondsToOpen } from './countdown';

const ASK_AGAIN_MS = 30_000;

interface Props {
  news: ZeroStateMessage;
  /** The time has come. Called again as long as the page stays. */
  onOpen: () => void;
  openFeed: () => void;
}

/** Stands in place of the restaurants while nobody delivers. */
export function LateNightPage({ news, onOpen, openFeed }: Props) {
  return (
    <View style={styles.page}>
      <Image source={imageRegistry.orderingClosed} style={styles.picture} contentFit="contain" />
      <Text accessibilityRole="header" style={styles.message}>
        {news.message}
      </Text>
      <Countdown openTime={news.next_delivery_start_time ?? ''} onOpen={onOpen} />
      <Text style={styles.text}>{strings.tillYouWaiting}</Text>
      <PrimaryButton
        next
        label={strings.btnExploreFee}
        width={percentOfWidth(60)}
        onPress={openFeed}
      />
    </View>
  );
}

function Countdown({ openTime, onOpen }: { openTime: string; onOpen: () => void }) {
  const [left, setLeft] = useState(() => secondsToOpen(openTime, new Date()));
  // One second past the end of the countdown: with 90 seconds left at mount, the first report is
  // due after 91. The initial value is taken only once, so a later openTime changes the digits but
  // not this moment.
  const [opensAt, setOpensAt] = useState(() => Date.now() + (left + 1) * 1000);

  // An effect event sees the props and state of the latest render. The timer can thus be set up
  // once and still compare with the current opensAt.
  const tick = useEffectEvent(() => {
    // Worked out from the clock each time instead of counted down by one, so late or skipped ticks
    // don't add up to an error.
    setLeft(secondsToOpen(openTime, new Date()));
    if (Date.now() < opensAt) return;
    // The question can fail, and the backend's clock can be behind.
    setOpensAt(Date.now() + ASK_AGAIN_MS);
    // By the next tick opensAt lies about 30 seconds ahead, so the parent is asked once in that
    // time and not every second.
    onOpen();
  });
  useEffect(() => {
    const timer = setInterval(() => tick(), 1000);
    // Leaving the page ends the timer, and with it the calls of onOpen.
    return () => clearInterval(timer);
  }, []);

  // The labels below pick their digits by index, so the order must be hours, minutes, seconds.
  const digits = clockDigits(left);
  return (
    <View
      accessible
      accessibilityRole="timer"
      accessibilityLabel={digits.join(':')}
      style={styles.row}
    >
      {['HRS', 'MIN', 'SEC'].map((label, index) => (
        <View key={label} style={styles.row}>
          {index > 0 && <Text style={styles.colon}>:</Text>}
          <View style={styles.box}>
            <Text style={styles.digits}>{digits[index]}</Text>
            <Text style={styles.unit}>{label}</Text>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * Boxes of fixed width and digits of equal width (tabular-nums) keep the row from shifting as the
 * seconds change.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: percentOfWidth(8),
  },
  picture: { width: percentOfWidth(84), height: percentOfHeight(30) },
  message: {
    marginVertical: percentOfHeight(2),
    textAlign: 'center',
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(18),
    lineHeight: fontRatio(23),
    color: colorPalette.meatRed,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  colon: {
    marginHorizontal: fontRatio(6),
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(22),
    color: colorPalette.black,
  },
  box: {
    width: fontRatio(58),
    alignItems: 'center',
    paddingVertical: fontRatio(8),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.newLightYellow,
  },
  digits: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(24),
    lineHeight: fontRatio(28),
    fontVariant: ['tabular-nums'],
    color: colorPalette.black,
  },
  unit: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(9),
    lineHeight: fontRatio(13),
    color: colorPalette.slate,
  },
  text: {
    marginTop: percentOfHeight(3),
    marginBottom: percentOfHeight(1.5),
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(13),
    lineHeight: fontRatio(19),
    color: colorPalette.black,
  },
});
