/*
 * Draws a floating card with a picture, a title and links one below the other. Callers hand the
 * links over as data with a callback each, and one without a callback is dropped while rendering,
 * so callers needn't filter their list. Whether the phone is turned decides where the card stands.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { useRoom } from '@/core/tables/room';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

import { liftedOffMap } from './liftedOffMap';

export interface MapNoteLink {
  /**
   * Also the React key, so the links of one note need different labels.
   */
  label: string;
  /** Without it there is no such link. */
  follow?: () => void;
}

interface Props {
  /**
   * Undefined or empty leaves the heading out, and the links stand alone.
   */
  title: string | undefined;
  links: readonly MapNoteLink[];
  /** It lies on white. */
  withBorder?: boolean;
}

/** A card over the map or list for what people should know, with links to what helps. */
export function MapNote({ title, links, withBorder = false }: Props) {
  // Later styles win: turned replaces the right and bottom of the card but keeps its left.
  const { isTurned } = useRoom();
  return (
    <View
      style={[styles.card, isTurned && styles.turned, liftedOffMap, withBorder && styles.border]}
    >
      <Image source={imageRegistry.mapZeroStateIcon} style={styles.picture} contentFit="contain" />
      <View style={styles.texts}>
        {!!title && (
          <Text accessibilityRole="header" style={textStyles.heading}>
            {title}
          </Text>
        )}
        {links.map(
          ({ label, follow }) =>
            follow && (
              <Press key={label} hitSlop={6} onPress={follow} style={styles.link}>
                <Text style={textStyles.link}>{label} &gt;</Text>
              </Press>
            ),
        )}
      </View>
    </View>
  );
}

/**
 * The border is there from the start, one wide and transparent. withBorder therefore changes only
 * its colour, and the card keeps its size.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    right: percentOfWidth(5),
    bottom: fontRatio(230),
    left: percentOfWidth(5),
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(12),
    padding: fontRatio(16),
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: fontRatio(8),
    backgroundColor: colorPalette.pureWhite,
  },
  /** Beside the buttons and their hint, which upright stand below it. */
  turned: { right: percentOfWidth(98), bottom: fontRatio(20) },
  border: { borderColor: colorPalette.silverWithOpacity },
  picture: { width: fontRatio(72), height: fontRatio(72) },
  texts: { flex: 1 },
  link: { alignSelf: 'flex-start', paddingTop: fontRatio(4) },
});
