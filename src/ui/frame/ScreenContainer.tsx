/*
 * Frames a screen's content with Page outside, ScreenHeader on top and a View that fills the rest.
 * It reads the navigation object and the top inset itself and hands the header plain values. It
 * has to be drawn inside a navigator and a safe area provider.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colorPalette } from '@/core/tables/colors';
import { percentOfWidth } from '@/core/tables/windowShare';

import { Page } from './Page';
import { ScreenHeader, type HeaderAction } from './ScreenHeader';

interface Props {
  children: ReactNode;
  title?: string;
  actions?: readonly HeaderAction[];
  withSafeArea?: boolean;
  withBackButton?: boolean;
  withPadding?: boolean;
  withHeaderShadow?: boolean;
  backgroundColor?: string;
}

/**
 * Constants outside the component stay the same array from draw to draw; a literal among the
 * defaults would be a new one each time.
 */
const NO_SIDES = [] as const;
const NO_ACTIONS: readonly HeaderAction[] = [];

/** A whole screen: status bar, header and content, clear of notches and system bars. */
export function ScreenContainer({
  children,
  title,
  actions = NO_ACTIONS,
  withSafeArea = true,
  withBackButton = true,
  withPadding = true,
  withHeaderShadow = false,
  backgroundColor = colorPalette.pureWhite,
}: Props) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();

  // An undefined `clearOf` leaves the choice of sides to Page, while the empty list names none.
  // Leaving out `onBack` is what hides the arrow.
  return (
    <Page color={backgroundColor} clearOf={withSafeArea ? undefined : NO_SIDES}>
      <ScreenHeader
        title={title}
        actions={actions}
        onBack={withBackButton ? navigation.goBack : undefined}
        withLine={withHeaderShadow}
        atScreenEdge={top === 0}
      />
      <View style={[styles.content, withPadding && styles.padding]}>{children}</View>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  padding: { paddingHorizontal: percentOfWidth(5) },
});
