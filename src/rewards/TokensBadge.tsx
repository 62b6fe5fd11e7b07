/*
 * Shows a coin and the person's token balance in a banner. The component doesn't take the number
 * from the fetch it starts: the balance comes from the store, and the selector redraws the badge
 * when it changes there.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { tokenService } from '@/core/tokens/tokenService';
import { TokensBanner } from '@/ui/widgets/TokensBanner';

interface Props {
  style?: StyleProp<ViewStyle>;
  /** For a ground that is gold already. */
  withoutGradient?: boolean;
}

/** How many tokens the person has. The number is fetched anew whenever its screen comes into view. */
export function TokensBadge({ style, withoutGradient = false }: Props) {
  const isFocused = useIsFocused();
  // Null stands for a balance not yet known and is kept apart from zero: a known 0 is drawn as 0,
  // while null leaves the coin alone.
  const tokens = useAppSelector(({ tokenReducer }) =>
    tokenReducer.areTokensKnown ? tokenReducer.tokens : null,
  );

  // Hangs on focus alone, so a return to the screen fetches again and a redraw doesn't.
  useEffect(() => {
    if (isFocused) void tokenService.fetchTokens();
  }, [isFocused]);

  return (
    <View style={style}>
      <TokensBanner colors={withoutGradient ? CLEAR : undefined}>
        <Image source={imageRegistry.coinIcon} style={styles.coin} contentFit="contain" />
        {tokens !== null && <Text style={styles.tokens}>{tokens}</Text>}
      </TokensBanner>
    </View>
  );
}

/**
 * Kept outside the component so that every drawing passes the same array.
 */
const CLEAR = ['transparent', 'transparent'] as const;

const styles = StyleSheet.create({
  coin: { width: fontRatio(14), height: fontRatio(14) },
  tokens: {
    fontFamily: fontFamilies.secondarySemiBold,
    fontSize: fontRatio(11),
    lineHeight: fontRatio(14),
    color: colorPalette.black,
  },
});
