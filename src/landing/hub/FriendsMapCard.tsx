/*
 * Draws a card that leads to the map screen, layered from a background, two pins, a picture of
 * friends and a band with the text. A press passes the sign-in check before it navigates.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { isSignedIn } from '@/auth/socialGate';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

/** The door to the map of where friends eat. */
export function FriendsMapCard() {
  const navigation = useNavigation();
  // The check gets the navigation too, and its result decides: unless it is true, this function
  // goes nowhere itself.
  const open = () => {
    if (isSignedIn(navigation)) navigation.navigate('ExploreMapListScreen');
  };
  // Later children are painted over earlier ones, so the background has to stay first, and the
  // band comes last to keep its text on top of the pictures.
  return (
    <Press onPress={open} style={styles.card}>
      <Image source={imageRegistry.mapCardBg} style={StyleSheet.absoluteFill} contentFit="cover" />
      <Image source={imageRegistry.newLocationPin} style={[styles.pin, styles.left]} />
      <Image source={imageRegistry.newLocationPin} style={[styles.pin, styles.right]} />
      <Image source={imageRegistry.morsleTribe} style={styles.friends} contentFit="contain" />
      <View style={styles.band}>
        <View style={styles.texts}>
          <Text style={textStyles.cardTitle}>Explore with friends</Text>
          <Text style={textStyles.detail}>See on the map where they love to eat</Text>
        </View>
        <Image source={imageRegistry.newHomeArrow} style={styles.arrow} contentFit="contain" />
      </View>
    </Press>
  );
}

const PIN = fontRatio(34);
/**
 * Before scaling, the picture of friends reaches from 10 to 120 of these 190, which leaves 70
 * below it for the band.
 */
const HEIGHT = fontRatio(190);

/**
 * The pictures are positioned absolutely and take no part in the layout, so justifyContent moves
 * just the band, down to the lower edge. Without the hidden overflow, the background would stick
 * out at the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    height: HEIGHT,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    marginTop: fontRatio(24),
    marginHorizontal: percentOfWidth(5),
    borderRadius: fontRatio(14),
  },
  pin: { position: 'absolute', width: PIN, height: PIN },
  left: { top: fontRatio(20), left: percentOfWidth(10) },
  right: { top: fontRatio(64), right: percentOfWidth(10) },
  friends: {
    position: 'absolute',
    top: fontRatio(10),
    alignSelf: 'center',
    width: fontRatio(130),
    height: fontRatio(110),
  },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    paddingHorizontal: fontRatio(14),
    paddingVertical: fontRatio(10),
    backgroundColor: colorPalette.whiteWithOpacity,
  },
  texts: { flex: 1 },
  arrow: { width: fontRatio(22), height: fontRatio(22) },
});
