import { Pressable, StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';

interface Props {
  title: string;
  backPress: () => void;
  /** Without it the gallery is offered elsewhere, or not at all. */
  onRightBtnPress?: () => void;
}

export const Header = ({ title, backPress, onRightBtnPress }: Props) => (
  <View style={styles.header}>
    <NewCommonHeader
      title={title}
      backButton={backPress}
      rightComponent={
        onRightBtnPress && (
          <Pressable
            accessibilityRole="button"
            onPress={onRightBtnPress}
            style={({ pressed }) => [styles.right, pressed && styles.pressed]}
          >
            <Text style={textStyles.link}>View Gallery</Text>
          </Pressable>
        )
      }
    />
  </View>
);

const styles = StyleSheet.create({
  header: { marginBottom: fontRatio(8) },
  right: { minHeight: 44, justifyContent: 'center', paddingLeft: fontRatio(12) },
  pressed: { opacity: 0.6 },
});
