import { Image } from 'expo-image';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type { ActiveLocation } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { AlertType } from '@/core/tables/enums';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { showToastMessage } from '@/core/util/toast';
import { changeActiveLocation, untilNextChoice } from '@/location/activeLocation';
import { askWhetherServed } from '@/location/api';
import { placeText } from '@/location/placeText';

import { asLines } from './asLines';

const noPlace = {
  title: `${strings.lblShareLocation1}\n${strings.lblShareLocation2}`,
  text: `${strings.lblEnterLocation1}\n${strings.lblEnterLocation2}`,
};

/** Says why there are no restaurants to see. */
export function WhyHere({ unserved }: { unserved: ActiveLocation | undefined }) {
  const name = unserved && placeText(unserved);
  return (
    <View style={styles.block}>
      <Image source={imageRegistry.mapZeroStateIcon} style={styles.picture} contentFit="contain" />
      <Text accessibilityRole="header" style={styles.title}>
        {unserved ? asLines(strings.lblShareLocation11) : noPlace.title}
      </Text>
      {!unserved && <Text style={styles.text}>{noPlace.text}</Text>}
      {!!name && (
        <Text numberOfLines={3} style={styles.text}>
          {strings.lblSelectedLocation}: <Text style={styles.name}>{name}</Text>
        </Text>
      )}
      {unserved && <CheckAgain place={unserved} />}
    </View>
  );
}

/** The place may be served by now, or the first check may never have been answered. */
function CheckAgain({ place }: { place: ActiveLocation }) {
  const [isAsking, setAsking] = useState(false);

  const ask = async () => {
    setAsking(true);
    const isStillWanted = untilNextChoice();
    const isServed = await askWhetherServed(place);
    setAsking(false);
    if (!isStillWanted()) return;
    if (isServed) changeActiveLocation({ ...place, serviceable: true }, 'corrected');
    else {
      showToastMessage({
        type: AlertType.Info,
        title: isServed === null ? strings.msgNoAnswerAboutPlace : strings.msgStillNotServed,
      });
    }
  };

  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={isAsking}
      disabled={isAsking}
      hitSlop={{ left: 16, right: 16 }}
      style={({ pressed }) => [styles.again, (pressed || isAsking) && styles.faint]}
      onPress={() => void ask()}
    >
      <Text style={styles.againText}>{strings.btnCheckAgain}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingTop: fontRatio(28), paddingBottom: fontRatio(22) },
  picture: { width: fontRatio(72), height: fontRatio(72) },
  title: {
    marginTop: fontRatio(14),
    textAlign: 'center',
    fontFamily: fontFamilies.sofiaExtraBold,
    fontSize: fontRatio(22),
    lineHeight: fontRatio(27),
    color: colorPalette.black,
  },
  text: {
    marginTop: fontRatio(8),
    textAlign: 'center',
    ...textStyles.body,
  },
  name: { fontFamily: fontFamilies.secondarySemiBold },
  // Its touch area reaches into the space below.
  again: { minHeight: 44, justifyContent: 'center', marginBottom: fontRatio(-12) },
  faint: { opacity: 0.5 },
  againText: {
    ...textStyles.link,
  },
});
