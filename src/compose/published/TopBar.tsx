import { Image } from 'expo-image';
import { Pressable, StyleSheet, View, type ImageRequireSource } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';

interface Props {
  onClose: () => void;
  onDelete: () => void;
  onEdit: () => void;
}

export const TopBar = ({ onClose, onDelete, onEdit }: Props) => (
  <View style={styles.bar}>
    <Control icon={imageRegistry.imgClose} label="Close" onPress={onClose} />
    <View style={styles.right}>
      <Control icon={imageRegistry.deletePostProfile} label="Delete post" onPress={onDelete} />
      <Control icon={imageRegistry.editPostProfile2} label="Edit post" onPress={onEdit} />
    </View>
  </View>
);

interface ControlProps {
  icon: ImageRequireSource;
  label: string;
  onPress: () => void;
}

const Control = ({ icon, label, onPress }: ControlProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({ pressed }) => [styles.control, pressed && styles.pressed]}
  >
    <Image source={icon} style={styles.icon} contentFit="contain" />
  </Pressable>
);

const TARGET = 44;
const ICON = fontRatio(24);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: fontRatio(4),
    // The icons stand at the page's margins, their touch areas reach over them.
    paddingHorizontal: percentOfWidth(5) - (TARGET - ICON) / 2,
    borderBottomWidth: 1,
    borderBottomColor: colorPalette.newLightGrey,
  },
  right: { flexDirection: 'row' },
  control: { width: TARGET, height: TARGET, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  icon: { width: ICON, height: ICON },
});
