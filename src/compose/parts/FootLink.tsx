import { Pressable, StyleSheet, Text } from 'react-native';

import { textStyles } from '@/core/tables/textStyles';

interface Props {
  label: string;
  onPress: () => void;
}

/** A word to press in the foot of a composer. */
export const FootLink = ({ label, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => onPress()}
    style={({ pressed }) => [styles.link, pressed && styles.pressed]}
  >
    <Text style={textStyles.link}>{label.toUpperCase()}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  link: { minWidth: 44, minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.7 },
});
