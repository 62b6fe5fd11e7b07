/*
 * Shows a short fixed row of banks as cards with logos and hands the code of a tapped one to its
 * parent. It neither stores nor marks the choice.
 */
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

import { paymentLogo } from '../logos';

/**
 * The code is what gets stored as the bank to pay with, the name is just shown. The length of this
 * list also sets the width of the cards.
 */
const BANKS = [
  { code: 'HDFC', name: 'HDFC Bank', logo: paymentLogo('hdfc.svg') },
  { code: 'KKBK', name: 'Kotak Bank', logo: paymentLogo('kotak.svg') },
  { code: 'UTIB', name: 'Axis Bank', logo: paymentLogo('axis.svg') },
];

/** For most people the list below is not needed. */
export const PopularBanks = ({ onPick }: { onPick: (code: string) => void }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.cards}
  >
    {BANKS.map(({ code, name, logo }) => (
      <Press
        key={code}
        onPress={() => onPick(code)}
        style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      >
        <Image source={logo} style={styles.logo} contentFit="contain" />
        <Text style={textStyles.strongBody}>{name}</Text>
      </Press>
    ))}
  </ScrollView>
);

/**
 * Shared by the row and the width of its cards, which must agree for the row to fit.
 */
const GAP = fontRatio(12);

/**
 * With a window 400 wide and a gap of 12, a card gets (360 - 2 * 12) / 3 = 112, and three cards
 * with two gaps make up 360 again. A fourth bank would narrow the cards, not lengthen the row.
 */
const styles = StyleSheet.create({
  cards: { gap: GAP, paddingHorizontal: percentOfWidth(5) },
  card: {
    alignItems: 'center',
    gap: fontRatio(8),
    // They fill the page from margin to margin.
    width: (percentOfWidth(90) - (BANKS.length - 1) * GAP) / BANKS.length,
    paddingVertical: fontRatio(14),
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(8),
  },
  pressed: { borderColor: colorPalette.eggPlant, backgroundColor: colorPalette.accent },
  logo: { width: fontRatio(36), height: fontRatio(36) },
});
