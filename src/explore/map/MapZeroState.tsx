import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { isEmptyObject } from '@/core/util/values';
import { Press } from '@/ui/buttons/Press';

import { liftedOffMap } from './liftedOffMap';
import type { ExploreZeroState } from './types';

interface Props {
  /** Empty while there is something to show. */
  data: ExploreZeroState;
  addFriends: () => void;
  updateLocation: () => void;
  setToWishlist: () => void;
  /** It lies on white. */
  withBorder: boolean;
}

/** Says why the map or list is empty, and what helps. */
export function MapZeroState({
  data,
  addFriends,
  updateLocation,
  setToWishlist,
  withBorder,
}: Props) {
  if (isEmptyObject(data)) return null;
  const { error, error_code } = data;
  const links =
    error_code === 'no_pinned_friends'
      ? [{ label: 'Pin your friends on map', follow: addFriends }]
      : [
          error_code === 'no_tracked_restaurants_in_location'
            ? { label: 'Change location', follow: updateLocation }
            : { label: 'Switch to Wishlist', follow: setToWishlist },
          { label: 'Pin more friends', follow: addFriends },
        ];
  return (
    <View style={[styles.card, liftedOffMap, withBorder && styles.border]}>
      <Image source={imageRegistry.mapZeroStateIcon} style={styles.picture} contentFit="contain" />
      <View style={styles.texts}>
        {!!error && (
          <Text accessibilityRole="header" style={textStyles.heading}>
            {error}
          </Text>
        )}
        {links.map(({ label, follow }) => (
          <Press key={label} hitSlop={6} onPress={follow} style={styles.link}>
            <Text style={textStyles.link}>{label} &gt;</Text>
          </Press>
        ))}
      </View>
    </View>
  );
}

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
  border: { borderColor: colorPalette.silverWithOpacity },
  picture: { width: fontRatio(72), height: fontRatio(72) },
  texts: { flex: 1 },
  link: { alignSelf: 'flex-start', paddingTop: fontRatio(4) },
});
