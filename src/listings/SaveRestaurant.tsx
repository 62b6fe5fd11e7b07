import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { useHasBeenTo, useIsSaved } from '@/core/marks/marks';
import { navigate } from '@/core/navigation/navigationRef';
import { askToSignIn } from '@/core/session/askToSignIn';
import { viewer } from '@/core/session/viewer';
import { setClickSaveList, setRestaurantInfo } from '@/core/store/feedSlice';
import type { SaveRestaurantTarget } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { Press } from '@/ui/buttons/Press';
import { SmallPicture } from '@/ui/images/SmallPicture';

import { idsOfTarget } from './idsOfTarget';

interface Props {
  /**
   * The restaurant, with the ids that it is known by. One that comes with its `id` alone is a merchant;
   * a record of a list or post names its `restaurant_id`, or has the `type` "list".
   */
  merchantData: SaveRestaurantTarget;
  /** The name of the page, for reports. */
  place?: string;
  saveImageStyles?: { width: number; height: number };
  /** Between the icon and the edge of the button. */
  saveImagePadding?: number;
  /** Without the yellow ground. */
  fromPostDetails?: boolean;
  /** A word says what the icon means: below it, or beside it. */
  showText?: boolean;
  fontSize?: number;
  horizontal?: boolean;
  withBorder?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The wishlist button. It asks for the sheet that saves the restaurant or takes it off the wishlist, and
 * looks the same wherever the restaurant shows. Who has been there sees a tick instead.
 */
export function SaveRestaurant({
  merchantData,
  place,
  saveImageStyles = styles.icon,
  saveImagePadding = fontRatio(7),
  fromPostDetails = false,
  showText = false,
  fontSize = fontRatio(10),
  horizontal = false,
  withBorder = false,
  containerStyle,
}: Props) {
  const ids = idsOfTarget(merchantData);
  const isSaved = useIsSaved(ids);
  const hasBeenTo = useHasBeenTo(ids);

  if (hasBeenTo) {
    const side = saveImageStyles.width + 2 * saveImagePadding;
    return (
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel="You have been there"
        style={[styles.button, { width: side, height: side }, containerStyle]}
      >
        <SmallPicture source={imageRegistry.tickCircle} style={styles.tick} />
      </View>
    );
  }

  const word = isSaved ? 'Wishlisted' : 'Wishlist';
  const press = () => {
    const person = viewer();
    void combinedEvents('wishlist_cta_clicked', {
      place,
      save: isSaved,
      restaurant_id: merchantData.id,
      restaurant_name: merchantData.name,
      user_id: person?.id,
      user_name: person?.name,
    });
    if (!person) return askToSignIn({ navigate });
    const { id, type } = merchantData;
    store.dispatch(
      setRestaurantInfo(type === 'list' ? { ...merchantData, restaurant_id: id } : merchantData),
    );
    store.dispatch(setClickSaveList({ action: isSaved ? 'Unsave' : 'Save' }));
  };

  return (
    <Press
      accessibilityLabel={`${word} ${merchantData.name ?? ''}`.trim()}
      hitSlop={10}
      onPress={press}
      style={[
        styles.button,
        { padding: saveImagePadding },
        !fromPostDetails && styles.ground,
        horizontal && styles.horizontal,
        withBorder && styles.border,
        containerStyle,
      ]}
    >
      <SmallPicture
        source={isSaved ? imageRegistry.imgSaveRestaurant : imageRegistry.imgUnSaveRestaurant}
        style={saveImageStyles}
      />
      {showText && <Text style={[styles.word, { fontSize }]}>{word}</Text>}
    </Press>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  ground: { borderRadius: fontRatio(8), backgroundColor: colorPalette.newLightYellow },
  horizontal: { flexDirection: 'row', gap: fontRatio(8) },
  border: { borderWidth: 1, borderColor: colorPalette.silverWithOpacity },
  icon: { width: fontRatio(16), height: fontRatio(16) },
  tick: { width: fontRatio(22), height: fontRatio(22) },
  word: { fontFamily: fontFamilies.secondaryBold, color: colorPalette.black },
});
