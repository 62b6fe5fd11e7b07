/*
 * Explains tokens on one scrolling page: what they are, which actions earn them, and what discount
 * they bring. The earning rules and the discount come from the token slice of the store, and the
 * screen requests neither itself. Its only own state is whether the list of rules is cut short.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';
import { ScreenContainer } from '@/ui/frame/ScreenContainer';

import { TokenPill } from './TokenPill';

/**
 * Sets both how many rules the short list has and from what length the toggle appears, so the two
 * cannot disagree.
 */
const FIRST_RULES = 3;

/** What tokens are, how they are earned, and what they are worth. */
export default function TokenEconomyScreen() {
  const settings = useAppSelector(({ tokenReducer }) => tokenReducer.settings);
  // Goes into the sentence about the discount just as it is stored, with no formatting here.
  const share = useAppSelector(({ tokenReducer }) => tokenReducer.maxRedemptionTokenPercentage);
  // Local to the screen, so the list is short again whenever the screen is mounted anew.
  const [isCut, setIsCut] = useState(true);

  // With 3 rules the cut list is already complete and there is no toggle; with 4, three rows and
  // "SEE ALL >" appear, and a press adds the fourth. `slice` copies, so the array in the store
  // stays as it is. Rows are keyed by `event`, which must therefore differ between settings. `||`
  // falls back to the name for an empty title as well as a missing one.
  return (
    <ScreenContainer backgroundColor={colorPalette.black} withPadding={false}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Image source={imageRegistry.coinBig} style={styles.coin} contentFit="contain" />
        <Text accessibilityRole="header" style={styles.title}>
          What are tokens?
        </Text>
        <Text style={styles.text}>
          Tokens are your reward for making a difference in our foodie community.
        </Text>
        <Text accessibilityRole="header" style={styles.heading}>
          Earn tokens
        </Text>
        <Text style={styles.text}>Earn tokens by helping others discover great food.</Text>
        <View style={styles.rules}>
          {(isCut ? settings.slice(0, FIRST_RULES) : settings).map((setting) => (
            <View key={setting.event} style={styles.rule}>
              <Text numberOfLines={2} style={[styles.text, styles.ruleText]}>
                {setting.title || setting.name}
              </Text>
              <TokenPill tokens={setting.tokens} color={colorPalette.newLightYellow} />
            </View>
          ))}
        </View>
        {settings.length > FIRST_RULES && (
          <Press hitSlop={20} onPress={() => setIsCut(!isCut)} style={styles.toggle}>
            <Text style={styles.toggleText}>{isCut ? 'SEE ALL >' : 'SEE FEWER >'}</Text>
          </Press>
        )}
        <Text accessibilityRole="header" style={styles.heading}>
          Redeem rewards
        </Text>
        <View style={styles.redeem}>
          <Text style={[styles.text, styles.ruleText]}>
            Redeem your tokens to get upto {share} extra discount on your orders.
          </Text>
          <Image source={imageRegistry.offersWithRs} style={styles.offers} contentFit="contain" />
        </View>
      </ScrollView>
    </ScreenContainer>
  );
}

/**
 * Must come before the styles, which read it while the module loads; a `const` read before its
 * declaration throws.
 */
const COIN = percentOfWidth(34);

/**
 * `ruleText` takes the width left in its row, which keeps the pill, or the offers picture, at the
 * right edge. The last two digits of the border colour are its opacity: hex 26 is 38 of 255, about
 * 15% white over the black page.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: percentOfWidth(5), paddingBottom: fontRatio(30) },
  coin: { width: COIN, height: COIN },
  title: {
    ...textStyles.pageTitle,
    marginTop: fontRatio(12),
    marginBottom: fontRatio(8),
    fontSize: fontRatio(32),
    lineHeight: fontRatio(38),
    color: colorPalette.pureWhite,
  },
  heading: {
    ...textStyles.cardTitle,
    marginTop: fontRatio(28),
    marginBottom: fontRatio(6),
    color: colorPalette.pureWhite,
  },
  text: { ...textStyles.body, color: colorPalette.pureWhite },
  rules: { marginTop: fontRatio(8) },
  rule: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(12),
    minHeight: fontRatio(48),
    borderBottomWidth: 1,
    borderBottomColor: '#FFFFFF26',
  },
  ruleText: { flex: 1 },
  toggle: { alignSelf: 'flex-start', marginTop: fontRatio(14) },
  toggleText: { ...textStyles.link, color: colorPalette.newYellow },
  redeem: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(16) },
  offers: { width: fontRatio(64), height: fontRatio(64) },
});
