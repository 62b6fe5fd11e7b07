/*
 * Frames the steps of account deletion alike: a header with a back button, a subtitle, and below
 * it whatever the step passes as children. The content avoids the keyboard, which matters where a
 * step has a text field. Navigation comes from the context, so callers need not pass it on, but
 * the page must be rendered inside a navigation container.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';
import { KeyboardAvoidingView } from '@/ui/inputs/KeyboardAvoidingView';

interface Props {
  subtitle: string;
  children: ReactNode;
}

/** A step on the way to deleting the account. */
export function DeletionPage({ subtitle, children }: Props) {
  const navigation = useNavigation();
  return (
    <Page>
      <NewCommonHeader title={strings.lblDeleteAccount} backButton={navigation.goBack} />
      <KeyboardAvoidingView>
        <View style={styles.content}>
          <Text style={styles.subtitle}>{subtitle}</Text>
          {children}
        </View>
      </KeyboardAvoidingView>
    </Page>
  );
}

/**
 * The gap also spaces the children, as they are laid straight into this view; wrapped in a view of
 * their own they would lose it.
 */
const styles = StyleSheet.create({
  content: { gap: fontRatio(20), paddingHorizontal: percentOfWidth(5) },
  subtitle: { ...textStyles.label, color: textStyles.detail.color },
});
