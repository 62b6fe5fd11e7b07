import { useEffect, useEffectEvent, useState, type ReactElement, type ReactNode } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';

import { useRoom } from '@/core/tables/room';
import { percentOfHeight } from '@/core/tables/windowShare';
import { onKeyboardChange } from '@/platform/keyboard/keyboard';
import { createFormPresses, FormPresses } from '@/ui/buttons/formPresses';

import { AnimatedFooter } from './AnimatedFooter';
import { KeyboardGap } from './KeyboardGap';
import { useFieldInView } from './useFieldInView';

const MARGIN = percentOfHeight(2);

interface Props {
  children: ReactNode;
  /** Stays at the bottom, above the keyboard: usually the form's main button. */
  stickyFooter?: ReactElement;
  /** What opens under a field needs more of it. */
  roomBelowField?: number;
  onKeyboardStatusChange?: (isVisible: boolean) => void;
}

/**
 * A form that scrolls, with its focused field and its footer clear of the keyboard. The return key
 * presses the button in its footer, and one thing that was pressed in it runs at a time. On a turned
 * phone the footer scrolls along: the keyboard leaves room for little more than the field.
 */
export function KeyboardAvoidingView({
  children,
  stickyFooter,
  roomBelowField = MARGIN,
  onKeyboardStatusChange,
}: Props) {
  const { isTurned } = useRoom();
  const [presses] = useState(createFormPresses);
  const [footerHeight, setFooterHeight] = useState(0);
  const fieldInView = useFieldInView(footerHeight + roomBelowField);
  const report = useEffectEvent((isVisible: boolean) => onKeyboardStatusChange?.(isVisible));

  useEffect(() => onKeyboardChange(({ height }) => report(height > 0)), []);

  return (
    <FormPresses value={presses}>
      <View style={styles.form}>
        <ScrollView
          {...fieldInView}
          contentContainerStyle={{
            paddingTop: MARGIN,
            paddingBottom: footerHeight + roomBelowField,
          }}
          // A browser scrolls to the focused field by itself, which must not take the focus away.
          keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        >
          {children}
          {isTurned && <View style={styles.turnedFooter}>{stickyFooter}</View>}
        </ScrollView>
        {isTurned ? null : Platform.OS === 'ios' && stickyFooter ? (
          <AnimatedFooter footerHeight={footerHeight} setFooterHeight={setFooterHeight}>
            {stickyFooter}
          </AnimatedFooter>
        ) : (
          stickyFooter
        )}
        {Platform.OS === 'android' && <KeyboardGap />}
      </View>
    </FormPresses>
  );
}

const styles = StyleSheet.create({
  // An iPhone's footer ends where this does: above the safe area that the page keeps clear.
  form: { flexGrow: 1, flexShrink: 1 },
  /** What opens under a field lies over it. */
  turnedFooter: { zIndex: -1 },
});
