/*
 * Ends a paged list with one of three things: a spinner while a page loads, a link that asks for
 * the next page, or nothing after the last one. It holds no state; the caller's two flags decide,
 * and pressing the link calls back to the caller.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

interface Props {
  hasNextPage: boolean;
  isLoadingMore: boolean;
  loadMore: () => void;
}

/** The end of a paged list. */
export function LoadMoreFooter({ hasNextPage, isLoadingMore, loadMore }: Props) {
  // Loading is checked first, so the spinner replaces the link and a second press cannot ask again
  // meanwhile.
  if (isLoadingMore) {
    return (
      <View accessibilityRole="progressbar" accessibilityLabel="Loading" style={styles.waiting}>
        <Image source={imageRegistry.rollingBlack} style={styles.spinner} />
      </View>
    );
  }
  if (!hasNextPage) return null;
  return (
    <Press hitSlop={fontRatio(20)} style={styles.link} onPress={loadMore}>
      <Text style={styles.text}>Load more</Text>
    </Press>
  );
}

/**
 * The spinner's opacity is 32 / 255, about 0.125.
 */
const styles = StyleSheet.create({
  waiting: { alignItems: 'center', margin: percentOfWidth(5) },
  // The strength of `silverWithOpacity`: browsers tint with full colours only.
  spinner: { width: fontRatio(20), height: fontRatio(20), opacity: 0x20 / 0xff },
  link: {
    alignSelf: 'center',
    marginTop: fontRatio(10),
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: fontRatio(4),
  },
  text: {
    paddingHorizontal: percentOfWidth(2),
    paddingVertical: percentOfWidth(1),
    ...textStyles.link,
  },
});
