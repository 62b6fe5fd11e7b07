/*
 * Draws the two linked phrases and the word between them, and hands the address of the pressed one
 * to the caller, who decides how to open it.
 */
import { StyleSheet, Text } from 'react-native';

import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';

interface Props {
  /** Shows a page of the website. */
  onOpen: (url: string) => void;
}

/** Ends a sentence about what people agree to. */
export function TermsLinks({ onOpen }: Props) {
  const link = (text: string, url: string) => (
    <Text accessibilityRole="link" onPress={() => onOpen(url)} style={styles.link}>
      {text}
    </Text>
  );
  // The word between the links is bare text, so the caller must place this inside a Text.
  return (
    <>
      {link('privacy policy', strings.privacy_policy_url)} and{' '}
      {link('community guidelines.', strings.community_guidelines_url)}
    </>
  );
}

const styles = StyleSheet.create({
  link: { fontFamily: fontFamilies.secondarySemiBold, textDecorationLine: 'underline' },
});
