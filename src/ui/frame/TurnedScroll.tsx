import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { useRoom } from '@/core/tables/room';
import { useFieldInView } from '@/ui/inputs/useFieldInView';

interface Props {
  /** Of what stands around the children, whether it scrolls or not. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * What may be too high for a turned phone: there it scrolls, upright it is a mere view. Nothing in it
 * may scroll the same way, as Android gives no touches to a list inside another.
 */
export function TurnedScroll({ style, children }: Props) {
  const { isTurned } = useRoom();
  const fieldInView = useFieldInView(fontRatio(10));
  if (!isTurned) return <View style={style}>{children}</View>;
  return (
    <ScrollView
      {...fieldInView}
      // What stands around it has made way for the keyboard already.
      automaticallyAdjustKeyboardInsets={false}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={styles.area}
      contentContainerStyle={[style, styles.content]}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 0 },
  /** As high as what stands in it, whatever it fills upright. */
  content: { flex: 0, flexGrow: 1, flexShrink: 0, flexBasis: 'auto' },
});
