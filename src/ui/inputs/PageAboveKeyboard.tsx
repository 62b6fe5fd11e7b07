import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Page } from '@/ui/frame/Page';

import { KeyboardGap } from './KeyboardGap';

/** A page with a list that fills it and something below: the list makes room when the keyboard opens. */
export function PageAboveKeyboard({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView
      enabled={Platform.OS === 'ios'}
      behavior="padding"
      keyboardVerticalOffset={-bottom}
      style={styles.page}
    >
      <Page>
        {children}
        {Platform.OS === 'android' && <KeyboardGap />}
      </Page>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
