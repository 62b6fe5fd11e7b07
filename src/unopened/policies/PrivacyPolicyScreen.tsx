/** Nothing opens this page, which has no wording yet: the sign-in shows the one on the website. */
import { ScrollView, StyleSheet, Text } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { BackButton } from '@/ui/buttons/BackButton';
import { Page } from '@/ui/frame/Page';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { QUESTIONS_AND_ANSWERS } from './fillerText';

/**
 * Builds its own head from a back button, a title and a dashed line, all inside the ScrollView, so
 * they scroll away with the text.
 */
export default function PrivacyPolicyScreen({ navigation }: ScreenProps<'PrivacyPolicy'>) {
  // The filler is one string in one Text, so the content gap applies around it but not between its
  // questions.
  return (
    <Page>
      <ScrollView contentContainerStyle={styles.content}>
        <BackButton color={colorPalette.pureWhite} onPress={navigation.goBack} />
        <Text accessibilityRole="header" style={textStyles.pageTitle}>
          {strings.lblPrivacyPolicy}
        </Text>
        <DashBorder />
        <Text style={styles.text}>{QUESTIONS_AND_ANSWERS}</Text>
      </ScrollView>
    </Page>
  );
}

/**
 * The size and line height follow the spread in order to override the detail style. Both pass
 * through fontRatio, so the line height is scaled in the same way as the letters.
 */
const styles = StyleSheet.create({
  content: { gap: fontRatio(12), padding: percentOfWidth(5) },
  text: { ...textStyles.detail, fontSize: fontRatio(15), lineHeight: fontRatio(23) },
});
