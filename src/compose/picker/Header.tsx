import { Pressable, StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { BackArrow } from '@/ui/buttons/BackArrow';

interface Props {
  title: string;
  backPress: () => void;
  /** Without it the gallery is offered elsewhere, or not at all. */
  onRightBtnPress?: () => void;
}

export const Header = ({ title, backPress, onRightBtnPress }: Props) => (
  <View style={styles.row}>
    <BackArrow size={fontRatio(24)} hitSlop={4} onPress={backPress} style={styles.back} />
    <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    {onRightBtnPress && (
      <Pressable
        accessibilityRole="button"
        onPress={onRightBtnPress}
        style={({ pressed }) => [styles.right, pressed && styles.pressed]}
      >
        <Text style={styles.rightText}>View Gallery</Text>
      </Pressable>
    )}
  </View>
);

const EDGE = percentOfWidth(5);
const TARGET = 44;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: TARGET,
    marginVertical: fontRatio(8),
    paddingHorizontal: EDGE,
  },
  back: { width: fontRatio(36), minHeight: TARGET, justifyContent: 'center' },
  title: { ...textStyles.heading, flex: 1 },
  right: { minHeight: TARGET, justifyContent: 'center', paddingLeft: fontRatio(12) },
  rightText: { ...textStyles.link, fontSize: fontRatio(14) },
  pressed: { opacity: 0.6 },
});
