import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { IconButton } from '@/ui/buttons/IconButton';

interface Props {
  /** At the left. */
  children: ReactNode;
  /** Whose profile it is, once they have scrolled out of view. */
  name?: string;
  /** Left out where there is nobody to tell of. */
  onShare?: () => void;
  /** After the button to share. */
  more?: ReactNode;
}

/** Stands above a profile. */
export const ProfileBar = ({ children, name, onShare, more }: Props) => (
  <View style={styles.bar}>
    {children}
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    {onShare && (
      <IconButton
        label="Share profile"
        icon={imageRegistry.share}
        size={fontRatio(20)}
        box={fontRatio(32)}
        onPress={onShare}
        style={styles.share}
      />
    )}
    {more}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(10),
    height: fontRatio(40) + percentOfWidth(4),
    paddingHorizontal: percentOfWidth(5),
  },
  name: { ...textStyles.pageTitle, flex: 1 },
  share: { borderRadius: fontRatio(8), backgroundColor: colorPalette.newLightYellow },
});
