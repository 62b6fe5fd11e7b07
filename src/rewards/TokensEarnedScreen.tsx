import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/store/hooks';
import { setTokenEarnedModalVisible } from '@/core/store/tokenSlice';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { isStringNonEmpty } from '@/core/util/values';
import { ScreenStatusBar } from '@/ui/frame/ScreenStatusBar';
import { CardOverPage } from '@/ui/popups/CardOverPage';
import { CoinAnimation } from '@/ui/widgets/CoinAnimation';

/** Until then other pop-ups hold back, so that none comes up while this one leaves. */
const OTHERS_WAIT_MS = 500;

/** Thanks for a contribution that has earned tokens, over the screen where it was made. */
export default function TokensEarnedScreen({
  navigation,
  route,
}: ScreenProps<'TokensEarnedModal'>) {
  const dispatch = useAppDispatch();
  const { title, tokens } = route.params ?? {};
  const hasTitle = isStringNonEmpty(title);

  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };

  // The screen unmounts whatever takes its route away: a press, the back button or another tab.
  useEffect(
    () => () => {
      setTimeout(() => dispatch(setTokenEarnedModalVisible(false)), OTHERS_WAIT_MS);
    },
    [dispatch],
  );

  // With nothing to say it would stand unseen in front of the page.
  useEffect(() => {
    if (!hasTitle) navigation.goBack();
  }, [hasTitle, navigation]);

  if (!hasTitle) return null;
  return (
    <CardOverPage closesOnTouchBeside onClose={close} style={styles.card}>
      <ScreenStatusBar backgroundColor={colorPalette.white} />
      <CoinAnimation style={styles.coins} />
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <View
        accessible
        accessibilityLabel={`Here's a ${tokens} token thank you.`}
        style={styles.line}
      >
        <Text style={styles.words}>Here&apos;s a</Text>
        <Image source={imageRegistry.coinIcon} style={styles.coin} contentFit="contain" />
        <Text style={styles.words}>{tokens} token thank you.</Text>
      </View>
    </CardOverPage>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingHorizontal: percentOfWidth(8) },
  coins: { width: percentOfWidth(34), aspectRatio: 1 },
  title: {
    marginTop: fontRatio(8),
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(20),
    lineHeight: fontRatio(26),
    textAlign: 'center',
    color: colorPalette.black,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(4),
    marginVertical: fontRatio(10),
  },
  words: {
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(12),
    lineHeight: fontRatio(18),
    color: colorPalette.silver,
  },
  coin: { width: fontRatio(14), height: fontRatio(14) },
});
