/*
 * Draws one dot per item and sets the active one apart by size, outline and shadow. The component
 * is display only: it keeps no index and lets touches through.
 */
import { StyleSheet, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { SolidShadowWrapper } from '@/ui/buttons/SolidShadowWrapper';

interface Props {
  itemLength: number;
  activeIndex: number;
}

/**
 * Assistive technology gets the row as one element. The index counts from 0 and the label from 1,
 * so index 0 of 3 reads "1 of 3".
 */
export const PaginationDots = ({ itemLength, activeIndex }: Props) => (
  <View
    accessible
    accessibilityLabel={`${activeIndex + 1} of ${itemLength}`}
    pointerEvents="none"
    style={styles.row}
  >
    {Array.from({ length: itemLength }, (_, index) =>
      index === activeIndex ? (
        <SolidShadowWrapper key={index} shadowWidth={1} shadowRadius={5}>
          <View style={styles.active} />
        </SolidShadowWrapper>
      ) : (
        <View key={index} style={styles.dot} />
      ),
    )}
  </View>
);

/**
 * The fixed row height leaves room for the larger active dot, which is 10 high against 8.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5, height: 12 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colorPalette.newYellow },
  active: {
    width: 10,
    height: 10,
    borderWidth: 1,
    borderColor: colorPalette.black,
    borderRadius: 5,
    backgroundColor: colorPalette.newLightYellow,
  },
});
