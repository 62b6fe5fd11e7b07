/*
 * Fills a page with a picture and two lines of text, and adds a button back where the navigator
 * has somewhere to go. Whether it has is read from the navigation state, so the button can appear
 * after the first drawing.
 */
import { useNavigation, useNavigationState } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

/** Stands where a page is still being built: friendly, and never a dead end. */
export function ComingSoon() {
  // Used twice: the selector below asks it whether there is a way back, and the button calls its
  // `goBack`. Asking inside the selector matters, because a plain call while drawing would not be
  // repeated when the navigation state changes.
  const navigation = useNavigation();
  // While a tab opens it is not yet known what lies beneath.
  const canGoBack = useNavigationState(() => navigation.canGoBack());
  return (
    <View style={styles.page}>
      <Image source={imageRegistry.newHomeHungry} style={styles.picture} contentFit="contain" />
      <Text accessibilityRole="header" style={styles.title}>
        Coming soon
      </Text>
      <Text style={styles.text}>We are still cooking this page.</Text>
      {canGoBack && (
        <PrimaryButton
          noDebounce
          label={strings.btnGoBack}
          width={percentOfWidth(50)}
          onPress={navigation.goBack}
        />
      )}
    </View>
  );
}

/**
 * In `title` the shared text style is spread last, so whatever it sets wins over the margin above
 * it.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorPalette.white,
  },
  picture: { width: percentOfWidth(50), height: percentOfWidth(50) },
  title: {
    marginTop: fontRatio(12),
    ...textStyles.pageTitle,
  },
  text: {
    marginTop: fontRatio(4),
    marginBottom: fontRatio(24),
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(13),
    color: colorPalette.slate,
  },
});
