/*
 * Draws a banner that leads to asking other people what to eat. A press reports the click and then
 * picks a screen by the viewer's profile at that moment. The height is exported because the game
 * card gives itself and its placeholder the same one, and shows this banner when there is no game
 * to play.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { viewer } from '@/core/session/viewer';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

/** The way to asking the neighbourhood; for whoever can't ask yet, to the feed. */
export function CantDecide() {
  const navigation = useNavigation();

  // The report is not awaited, so a slow or failing one doesn't hold up the navigation.
  const open = () => {
    void combinedEvents('home_component_clicked', { Component_Name: 'Ask Recco' });
    // The viewer is read at the press and not while drawing, so a profile completed in the
    // meantime counts. Only a strict true opens the asking screen: no viewer at all, or a profile
    // without the flag, goes to the feed.
    if (viewer()?.profile_completed === true) navigation.navigate('AskRecommendation');
    else navigation.navigate('FeedTab');
  };

  return (
    <Press onPress={open} style={styles.card}>
      <Image source={imageRegistry.newHomeHungry} contentFit="contain" style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.question}>Confused about what to eat?</Text>
        <Text numberOfLines={2} style={textStyles.cardTitle}>
          GET COMMUNITY RECOMMENDATIONS
        </Text>
      </View>
      <Image source={imageRegistry.newHomeArrow} contentFit="contain" style={styles.arrow} />
    </Press>
  );
}

/** As high as the card of the game, whose place it takes. */
export const CANT_DECIDE_HEIGHT = fontRatio(80);

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    width: percentOfWidth(90),
    height: CANT_DECIDE_HEIGHT,
    marginTop: fontRatio(16),
    paddingHorizontal: fontRatio(12),
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.newLightYellow,
  },
  picture: { width: fontRatio(56), height: fontRatio(56) },
  texts: { flex: 1, gap: fontRatio(2) },
  question: { ...textStyles.detail, color: colorPalette.black },
  arrow: { width: fontRatio(20), height: fontRatio(20) },
});
