/*
 * Shows a card over the page beneath with the tokens redeemed, their worth in rupees, the exchange
 * rate and a note on how much of an order tokens can cover. All the figures arrive as route
 * parameters, so the card shows what the opener passed and doesn't follow later changes to the
 * cart. Nothing is changed from here, and closing just goes back.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { rupees } from '@/core/text/rupees';
import { isStringNonEmpty } from '@/core/util/values';
import { ScreenStatusBar } from '@/ui/frame/ScreenStatusBar';
import { CardOverPage } from '@/ui/popups/CardOverPage';
import { DashBorder } from '@/ui/widgets/DashBorder';

/** Lies over the cart and explains what the tokens take off. */
export default function TokenDiscountScreen({
  navigation,
  route,
}: ScreenProps<'TokenDiscountInfoPopup'>) {
  // Despite its name, the rate is printed as tokens for one rupee: 10 gives "10 tokens = ₹ 1". The
  // share goes into the note as it comes, so a percent sign has to be part of the value.
  const {
    tokens,
    tokensValueInRupees: value,
    tokenToRupeesConversationInPercentage: tokensPerRupee,
    maxRedemptionTokenPercentage: share,
  } = route.params;
  // The worth arrives as text. When it is empty there is no discount to explain, and not even the
  // card is drawn.
  if (!isStringNonEmpty(value)) return null;

  const close = () => navigation.goBack();
  return (
    <CardOverPage closesOnTouchBeside onClose={close}>
      <ScreenStatusBar backgroundColor={colorPalette.white} />
      <Text accessibilityRole="header" style={textStyles.heading}>
        Token discount
      </Text>
      <DashBorder styles={styles.line} />
      <View style={styles.row}>
        <Image source={imageRegistry.coinIcon} style={styles.coin} contentFit="contain" />
        <Text style={[textStyles.label, styles.rest]}>{`${tokens} tokens redeemed`}</Text>
        <Text style={textStyles.label}>{rupees(value)}</Text>
      </View>
      <Text style={textStyles.detail}>{`${tokensPerRupee} tokens = ₹ 1`}</Text>
      <Text style={[textStyles.detail, styles.note]}>
        {`Token discounts can be used to cover ${share} of the total item value post discount, excluding delivery fees.`}
      </Text>
    </CardOverPage>
  );
}

/**
 * `rest` fills the width between the coin and the amount, which keeps the amount at the far end.
 */
const styles = StyleSheet.create({
  line: { marginVertical: fontRatio(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(6) },
  coin: { width: fontRatio(18), height: fontRatio(18) },
  rest: { flex: 1 },
  note: { marginTop: fontRatio(14) },
});
