import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';

import type { ActiveLocation } from '@/core/store/types';
import { AlertType } from '@/core/tables/enums';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { showToastMessage } from '@/core/util/toast';
import { changeActiveLocation, isSamePlace, untilNextChoice } from '@/location/activeLocation';
import { askWhetherServed } from '@/location/api';
import { Press } from '@/ui/buttons/Press';

/**
 * The place that the last answer was about. The page doesn't ask about it a second time by itself:
 * should the listing know better, the two would send the person back and forth.
 */
let answeredFor: ActiveLocation | undefined;

/** Once a place is served the page leads on. The answer says what to tell a person who waits for it. */
async function check(place: ActiveLocation): Promise<'notServed' | 'noAnswer' | undefined> {
  const isStillWanted = untilNextChoice();
  const isServed = await askWhetherServed(place);
  if (!isStillWanted()) return undefined;
  if (isServed === null) return 'noAnswer';
  answeredFor = place;
  if (!isServed) return 'notServed';
  changeActiveLocation({ ...place, serviceable: true }, 'corrected');
  return undefined;
}

const texts = { notServed: strings.msgStillNotServed, noAnswer: strings.msgNoAnswerAboutPlace };

/** The place may be served by now, or the first check may never have been answered. */
export function CheckAgain({ place }: { place: ActiveLocation }) {
  useEffect(() => {
    if (!isSamePlace(answeredFor, place)) void check(place);
  }, [place]);

  const ask = async () => {
    const news = await check(place);
    if (news) showToastMessage({ type: AlertType.Info, title: texts[news] });
  };

  return (
    <Press hitSlop={{ left: 16, right: 16 }} style={styles.again} onPress={ask}>
      <Text style={styles.text}>{strings.btnCheckAgain}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  // Its touch area reaches into the space below.
  again: { minHeight: 44, justifyContent: 'center', marginBottom: fontRatio(-12) },
  text: {
    ...textStyles.link,
  },
});
