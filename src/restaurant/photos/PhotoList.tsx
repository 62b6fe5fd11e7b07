/*
 * Shows a restaurant's media as a strip of tiles, or an upload button where there are none. The
 * flat array from createCustomImageArray sets the order for everything: it is cut into columns for
 * CardStrip, and a tapped tile is turned back into its place in that array before PreviewImage
 * opens with the same array. Adding runs beside this: a press passes mayTakePart, sets isChoosing,
 * and HandleAttachment takes over until it calls onClose or onDone.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useReducer, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { mayTakePart } from '@/auth/socialGate';
import type { AppNavigation } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight, percentOfWidth } from '@/core/tables/windowShare';
import { CardStrip } from '@/listings/cards/CardStrip';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';

import { CTA_NAME, triggerCtaEvent } from '../restaurantEvents';
import type { RestaurantSocialDetails } from '../types';
import { createCustomImageArray } from './createCustomImageArray';
import { HandleAttachment } from './HandleAttachment';
import { PHOTO_SIDE, PhotoTile } from './PhotoTile';

/**
 * With three photos or fewer the strip keeps a single row; the fourth one brings in the second
 * row.
 */
const TWO_ROWS_FROM = 4;

/** Photos and videos of a restaurant, with the way to add one. */
export function PhotoList({ restaurant }: { restaurant: RestaurantSocialDetails }) {
  const navigation = useNavigation<AppNavigation>();
  const [isChoosing, setIsChoosing] = useState(false);
  // The count serves as the key of HandleAttachment. Raising it in onDone makes React discard that
  // component with its state and mount a fresh one for the next addition. isChoosing lives out
  // here, so the remount doesn't reset it.
  const [round, beginNext] = useReducer((count: number) => count + 1, 0);
  const photos = createCustomImageArray(restaurant);
  const rows = photos.length < TWO_ROWS_FROM ? 1 : 2;
  // Photos run down a column before moving right. Five photos in two rows give ceil(5 / 2) = 3
  // columns: 0 and 1, 2 and 3, then 4 alone, because slice stops at the end of the array.
  const columns = Array.from({ length: Math.ceil(photos.length / rows) }, (_, column) =>
    photos.slice(column * rows, (column + 1) * rows),
  );

  // The event goes out before the gate is asked, so it also counts presses that mayTakePart turns
  // down.
  const add = () => {
    triggerCtaEvent(CTA_NAME.ADD_PHOTOS);
    if (mayTakePart(navigation, 'page')) setIsChoosing(true);
  };
  // currentIndex must be a place in photos, not a column. Tiles work it out as index * rows + row:
  // the lower tile of column 1 in two rows is 1 * 2 + 1 = 3. Regrouping the columns means changing
  // that sum too.
  const open = (currentIndex: number) => {
    triggerCtaEvent(
      photos[currentIndex]!.post ? CTA_NAME.POST_ABOUT_RESTAURANT : CTA_NAME.RESTAURANT_PHOTO,
    );
    navigation.dispatch(
      StackActions.push('PreviewImage', {
        restaurantId: restaurant.id,
        arrMediaFiles: photos,
        currentIndex,
      }),
    );
  };

  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          Quick look at {restaurant.name}
        </Text>
        {photos.length > 0 && (
          <Press hitSlop={14} onPress={add}>
            <Text style={styles.add}>{strings.lblAddYours.toUpperCase()}</Text>
          </Press>
        )}
      </View>
      <HandleAttachment
        key={round}
        restaurant={restaurant}
        isMediaSelectionModalVisible={isChoosing}
        onClose={() => setIsChoosing(false)}
        onDone={beginNext}
      />
      {photos.length > 0 ? (
        <CardStrip
          data={columns}
          keyOf={(_, column) => column}
          itemWidth={PHOTO_SIDE}
          gap={GAP}
          hasSlider={false}
          renderItem={(column, index) => (
            <View style={styles.column}>
              {column.map(({ media }, row) => (
                <PhotoTile
                  key={row}
                  media={media}
                  size={PHOTO_SIDE}
                  onPress={() => open(index * rows + row)}
                  onPlay={() => navigation.navigate('VideoPlayer', { videoURL: media.media_url })}
                />
              ))}
            </View>
          )}
        />
      ) : (
        <Press style={styles.upload} onPress={add}>
          <SmallPicture source={imageRegistry.imgCameraWithShadow} style={styles.camera} />
          <Text style={styles.uploadLabel}>{strings.lblUpload.toUpperCase()}</Text>
        </Press>
      )}
    </View>
  );
}

/**
 * Used both between columns and between the two tiles of a column, which keeps the grid even. It
 * has to stand before styles, which reads it while the module loads.
 */
const GAP = percentOfWidth(2);

const styles = StyleSheet.create({
  section: { gap: percentOfHeight(1.5) },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(3),
    marginHorizontal: percentOfWidth(5),
  },
  title: { ...textStyles.cardTitle, flex: 1 },
  add: { ...textStyles.link, fontSize: fontRatio(10), letterSpacing: 0.5 },
  column: { gap: GAP },
  upload: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: fontRatio(4),
    width: percentOfWidth(20),
    height: percentOfWidth(20),
    marginLeft: percentOfWidth(5),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colorPalette.silverWithOpacity,
    borderRadius: percentOfWidth(1),
    backgroundColor: colorPalette.accent,
  },
  camera: { width: fontRatio(20), height: fontRatio(20) },
  uploadLabel: { ...textStyles.link, fontSize: fontRatio(9), lineHeight: fontRatio(12) },
});
