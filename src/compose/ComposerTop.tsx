import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { BackButton } from '@/ui/buttons/BackButton';

/** The way back from what is being written, and what stands across from it. */
export function ComposerTop({ children }: { children?: ReactNode }) {
  const navigation = useNavigation();
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={dismissKeyboard} style={styles.top}>
      <BackButton color={colorPalette.pureWhite} onPress={() => navigation.goBack()} />
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  top: {
    // Over the loader: nobody is kept here by a slow reply.
    zIndex: 1000,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: fontRatio(8),
    // The arrow stands at the page's margin, its square reaches over it.
    paddingLeft: percentOfWidth(3),
    paddingRight: percentOfWidth(5),
  },
});
