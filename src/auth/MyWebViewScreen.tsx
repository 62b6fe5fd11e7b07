/*
 * Shows the address from the route's parameters below a bar with a back button. The address is
 * checked on each drawing, and only one that passes reaches the web view; for any other a line of
 * text takes its place. A page that fails to load is replaced by a notice whose button calls the
 * retry that the web view hands over.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfWidth } from '@/core/tables/windowShare';
import { isSafeAddress } from '@/platform/links/safeAddress';
import { WebPage } from '@/platform/webView/WebPage';
import { BackButton } from '@/ui/buttons/BackButton';
import { LoadFailure } from '@/ui/frame/LoadFailure';
import { ScreenStatusBar } from '@/ui/frame/ScreenStatusBar';

/** A web page inside the app: the terms, the guidelines, questions and answers. */
export default function MyWebViewScreen({ navigation, route }: ScreenProps<'MyWebView'>) {
  // The top inset pads the bar and not the page, so that the yellow reaches up behind the status
  // bar.
  const { top, bottom } = useSafeAreaInsets();
  // Without parameters the address is an empty text, which goes through the same check.
  const url = route.params?.url ?? '';

  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <ScreenStatusBar backgroundColor={colorPalette.newYellow} />
      <View style={[styles.bar, { paddingTop: top + fontRatio(6) }]}>
        <BackButton color={colorPalette.newYellow} onPress={navigation.goBack} />
      </View>
      {isSafeAddress(url) ? (
        <WebPage address={url} renderFailure={(retry) => <LoadFailure onRetry={retry} />} />
      ) : (
        <Text style={styles.refusal}>This page can’t be opened.</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colorPalette.pureWhite },
  bar: {
    paddingBottom: fontRatio(6),
    paddingHorizontal: percentOfWidth(3),
    backgroundColor: colorPalette.newYellow,
  },
  refusal: {
    margin: percentOfWidth(5),
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(13),
    color: colorPalette.slate,
  },
});
