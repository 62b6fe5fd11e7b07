/*
 * Draws a card that invites friends and leads to the referrals screen. It reports to analytics
 * under the page name it is given, once for being shown and again for every press. A press is
 * reported before the sign-in is checked, so those of guests count too, but only a signed-in
 * person gets to the referrals.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { isSignedIn } from '@/auth/socialGate';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { Press } from '@/ui/buttons/Press';
import { TokensBanner } from '@/ui/widgets/TokensBanner';

interface Props {
  /** The page it stands on, as analytics knows it. */
  source: string;
}

/** The way to inviting friends. */
export function ReferralCard({ source }: Props) {
  const navigation = useNavigation();

  // Runs after mounting and again only when the page name changes, so a redraw is not counted as
  // another showing. The void matters: without it the effect would return what combinedEvents
  // returns, and React accepts nothing but a cleanup function there.
  useEffect(() => void combinedEvents('referral_cta_shown', { Page_name: source }), [source]);

  const open = () => {
    void combinedEvents('referral_cta_clicked', { Page_name: source });
    // Guests have no code yet.
    if (isSignedIn(navigation)) navigation.navigate('ReferralsScreen', { pageSource: source });
  };

  // The whole card is one press target. The invite label is a plain text that only looks like a
  // button, so it needs no handler of its own.
  return (
    <Press onPress={open} style={styles.card}>
      <Image source={imageRegistry.handShake} style={styles.picture} contentFit="contain" />
      <View style={styles.texts}>
        <Text style={styles.title}>Share an invite link to your friends</Text>
        <TokensBanner withFullWidth message="Earn 250 token per friend" />
      </View>
      <Text style={styles.invite}>{'Invite >'}</Text>
    </Press>
  );
}

/**
 * The picture has a fixed size and the texts take the width that is left, wrapping when it is
 * narrow.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    padding: fontRatio(12),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colorPalette.silver,
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.pureWhite,
  },
  picture: { width: fontRatio(44), height: fontRatio(44) },
  texts: { flex: 1, gap: fontRatio(6) },
  title: { ...textStyles.label, lineHeight: fontRatio(17) },
  invite: {
    overflow: 'hidden',
    paddingHorizontal: fontRatio(10),
    paddingVertical: fontRatio(6),
    borderRadius: fontRatio(6),
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(14),
    color: colorPalette.white,
    backgroundColor: colorPalette.eggPlant,
  },
});
