/** Nothing opens this page, which has no wording yet: carts show the one on the website. */
import { ScrollView, StyleSheet, Text } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Page } from '@/ui/frame/Page';

import { Header } from '../Header';
import { WHAT_IT_IS } from './fillerText';

/**
 * Takes no params; navigation serves only to go back from the header.
 */
export default function CancellationPolicyScreen({
  navigation,
}: ScreenProps<'CancellationPolicy'>) {
  // The same paragraph is shown three times, so the numbers serve merely as keys and never appear.
  return (
    <Page>
      <ScrollView contentContainerStyle={styles.content}>
        <Header title={strings.lblCancellationPolicy} onClickBack={navigation.goBack} />
        {[1, 2, 3].map((part) => (
          <Text key={part} style={textStyles.detail}>
            {WHAT_IT_IS}
          </Text>
        ))}
      </ScrollView>
    </Page>
  );
}

/**
 * Applied to the scroll content, not the frame, so the padding scrolls along with the text and the
 * gap also separates the header from the first paragraph.
 */
const styles = StyleSheet.create({ content: { gap: fontRatio(8), padding: percentOfWidth(5) } });
