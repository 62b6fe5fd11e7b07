/*
 * Draws a row with a small image and a name beside it. The image is left out when there is no
 * mark, and the name then stands alone.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';

import { markLabel, type itemAttributeImage } from '../menuItems';

/** A dish's name after its mark for vegetarian, meat or egg. */
export const MarkedName = ({
  mark,
  name,
  style = textStyles.heading,
  numberOfLines,
  isHeading = false,
}: {
  /**
   * The same value is drawn as the image and turned into its spoken label.
   */
  mark: ReturnType<typeof itemAttributeImage>;
  name: string;
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
  isHeading?: boolean;
}) => (
  <View style={styles.name}>
    {!!mark && (
      <Image
        accessible
        accessibilityLabel={markLabel(mark)}
        source={mark}
        contentFit="contain"
        style={styles.mark}
      />
    )}
    <Text
      accessibilityRole={isHeading ? 'header' : undefined}
      style={[style, styles.shrinks]}
      numberOfLines={numberOfLines}
    >
      {name}
    </Text>
  </View>
);

/**
 * `shrinks` comes after the caller's style and so wins over it. Without it a long name would not
 * give way, and would run out of the row.
 */
const styles = StyleSheet.create({
  name: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(6) },
  mark: { width: fontRatio(12), height: fontRatio(12) },
  shrinks: { flexShrink: 1 },
});
