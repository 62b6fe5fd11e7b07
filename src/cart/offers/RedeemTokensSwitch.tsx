/*
 * Offers the person's tokens as a discount on the order, as a row with a tick. The balance, the
 * rate and the on or off state live in the token slice of the store, and the balance is fetched
 * when the row is mounted. A press writes the opposite state to the store, where other parts of
 * the cart can read it. The sum shown comes from the cart while it redeems something, and from the
 * balance otherwise.
 */
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setShouldRedeemTokens } from '@/core/store/tokenSlice';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { rupees } from '@/core/text/rupees';
import { tokenService } from '@/core/tokens/tokenService';
import { Press } from '@/ui/buttons/Press';
import { TokensBanner } from '@/ui/widgets/TokensBanner';

import { tokensFor } from '../page/cartSums';

interface Props {
  /** What the cart redeems. While that is nothing, the whole balance is offered. */
  tokensValueInRupees: number;
}

/** Uses the person's tokens for the order, or keeps them. The cart page follows the switch. */
export function RedeemTokensSwitch({ tokensValueInRupees }: Props) {
  const dispatch = useAppDispatch();
  const {
    shouldRedeemTokens: isOn,
    tokensValueInRupees: balance,
    tokenToRupeesConversationInPercentage: tokensPerRupee,
  } = useAppSelector(({ tokenReducer }) => tokenReducer);
  // Runs on mount even if nothing is drawn yet, so the row can appear once the balance reaches the
  // store. `void` matters because an effect may return nothing but a cleanup function, not a
  // promise.
  useEffect(() => void tokenService.fetchTokens(), []);

  // If the cart redeems 30 out of a balance of 50, the row speaks of 30. If it redeems 0, `||`
  // falls through to the 50.
  const { rupees: value, shown } = tokensFor(tokensValueInRupees || balance, tokensPerRupee);
  // Written as a negation so that a value that is not a number hides the row as well, which `value
  // <= 0` would let through.
  if (!(value > 0)) return null;
  return (
    <Press
      accessibilityRole="checkbox"
      accessibilityLabel={`Use ${shown} tokens for ${rupees(value)} off`}
      aria-checked={isOn}
      onPress={() => dispatch(setShouldRedeemTokens(!isOn))}
    >
      <TokensBanner withFullWidth>
        <View style={styles.row}>
          <Text style={styles.text}>Use</Text>
          <Image source={imageRegistry.coinIcon} style={styles.coin} contentFit="contain" />
          <Text style={[styles.text, styles.rest]}>{`${shown} for ${rupees(value)} off`}</Text>
          <Image
            source={isOn ? imageRegistry.mediaChecked : imageRegistry.mediaUnchecked}
            style={styles.check}
            contentFit="contain"
          />
        </View>
      </TokensBanner>
    </Press>
  );
}

/**
 * `rest` takes up the free width and so pushes the tick to the far end of the row.
 */
const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(5),
    paddingVertical: fontRatio(5),
    paddingHorizontal: fontRatio(6),
  },
  text: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(13),
    lineHeight: fontRatio(18),
    color: colorPalette.black,
  },
  rest: { flex: 1 },
  coin: { width: fontRatio(16), height: fontRatio(16) },
  check: { width: fontRatio(20), height: fontRatio(20) },
});
