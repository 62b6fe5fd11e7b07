/*
 * Lays out a bar with the closing control on the left and the deleting and editing ones on the
 * right, and hands each press straight to the caller, who does the work.
 */
import { StyleSheet, View, type ImageRequireSource } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { percentOfWidth } from '@/core/tables/windowShare';
import { IconButton } from '@/ui/buttons/IconButton';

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
  <IconButton label={label} icon={icon} size={ICON} box={TARGET} onPress={onPress} />
);

/**
 * It must stand above `styles`, which reads it as the module loads. With an icon of 24, (44 - 24)
 * / 2 = 10 is empty on each side, and the bar's padding gives up those 10 so that the icon, not
 * its box, meets the margin.
 */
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
});
