import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { isStringNonEmpty } from '@/core/util/values';
import { ScreenStatusBar } from '@/ui/frame/ScreenStatusBar';
import { DashBorder } from '@/ui/widgets/DashBorder';

/** Lies over the cart and explains what the tokens take off. */
export default function TokenDiscountScreen({
  navigation,
  route,
}: ScreenProps<'TokenDiscountInfoPopup'>) {
  const { bottom } = useSafeAreaInsets();
  const {
    tokens,
    tokensValueInRupees: rupees,
    tokenToRupeesConversationInPercentage: tokensPerRupee,
    maxRedemptionTokenPercentage: share,
  } = route.params;
  if (!isStringNonEmpty(rupees)) return null;

  const close = () => navigation.goBack();
  return (
    <View style={styles.page}>
      <ScreenStatusBar backgroundColor={colorPalette.white} />
      <Pressable aria-hidden tabIndex={-1} style={styles.outside} onPress={close} />
      <View style={[styles.card, { paddingBottom: bottom || percentOfWidth(5) }]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          hitSlop={8}
          style={styles.close}
          onPress={close}
        >
          <Image source={imageRegistry.imgRoundClose} style={styles.closeIcon} />
        </Pressable>
        <Text accessibilityRole="header" style={textStyles.heading}>
          Token discount
        </Text>
        <DashBorder styles={styles.line} />
        <View style={styles.row}>
          <Image source={imageRegistry.coinIcon} style={styles.coin} contentFit="contain" />
          <Text style={[textStyles.label, styles.rest]}>{`${tokens} tokens redeemed`}</Text>
          <Text style={textStyles.label}>{`₹${rupees}`}</Text>
        </View>
        <Text style={textStyles.detail}>{`${tokensPerRupee} tokens = ₹ 1`}</Text>
        <Text style={[textStyles.detail, styles.note]}>
          {`Token discounts can be used to cover ${share} of the total item value post discount, excluding delivery fees.`}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colorPalette.modalBackground },
  outside: { flex: 1 },
  card: {
    paddingTop: fontRatio(22),
    paddingHorizontal: percentOfWidth(5),
    borderTopLeftRadius: fontRatio(16),
    borderTopRightRadius: fontRatio(16),
    backgroundColor: colorPalette.pureWhite,
  },
  close: { position: 'absolute', top: -fontRatio(15), right: percentOfWidth(5) },
  closeIcon: {
    width: fontRatio(30),
    height: fontRatio(30),
    borderRadius: fontRatio(15),
    backgroundColor: colorPalette.pureWhite,
  },
  line: { marginVertical: fontRatio(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(6) },
  coin: { width: fontRatio(18), height: fontRatio(18) },
  rest: { flex: 1 },
  note: { marginTop: fontRatio(14) },
});
