/*
 * Draws one row with the active place and a menu button. The place is turned into a title and a
 * second line, and both presses go to callbacks of the parent, so the header keeps no state and
 * navigates nowhere itself.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import type { ActiveLocation } from '@/core/store/types';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { placeHeading } from '@/location/placeText';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { screenStyles } from '@/ui/frame/screenStyles';

interface Props {
  place: ActiveLocation;
  changePlace: () => void;
  openMenu: () => void;
}

/** Where the order goes, and the way to the side menu. */
export function ListingHeader({ place, changePlace, openMenu }: Props) {
  const { title, line } = placeHeading(place);
  return (
    <View style={styles.row}>
      <Press accessibilityHint="Changes the location" onPress={changePlace} style={styles.place}>
        <Image source={imageRegistry.nwLocationPin} style={styles.icon} contentFit="contain" />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[screenStyles.TitleText, styles.title]}>
            {title}
          </Text>
          <Text numberOfLines={1} style={styles.line}>
            {line}
          </Text>
        </View>
      </Press>
      <IconButton label="Menu" icon={imageRegistry.hamburgerHome} size={ICON} onPress={openMenu} />
    </View>
  );
}

/**
 * Gives the pin and the menu button the same size. The component above may use it because its body
 * runs only on rendering, when the module has been evaluated.
 */
const ICON = fontRatio(32);

/**
 * The place takes the width that the button leaves, and its texts the width beside the pin. With
 * one line each, long names are cut off instead of pushing the button out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: percentOfWidth(5),
    paddingTop: percentOfHeight(1),
  },
  place: { flex: 1, minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  icon: { width: ICON, height: ICON },
  texts: { flex: 1, marginHorizontal: fontRatio(8) },
  title: { lineHeight: fontRatio(18) },
  line: {
    ...textStyles.detail,
  },
});
