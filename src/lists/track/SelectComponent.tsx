/*
 * A button that stands for a choice made elsewhere. A press only puts the restaurant and a request
 * for the list choice into the store; the chosen list comes back through the store too, and its
 * name then replaces the label. Nothing is kept in the component itself.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text } from 'react-native';

import { setClickSaveList, setRestaurantInfo } from '@/core/store/feedSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Press } from '@/ui/buttons/Press';

import type { TrackableRestaurant } from '../types';

interface Props {
  /** Stands there until a list is picked. */
  label: string;
  merchant: TrackableRestaurant;
}

/** Opens the choice of a list, over the tabs, and shows what was chosen. */
export function SelectComponent({ label, merchant }: Props) {
  const dispatch = useAppDispatch();
  const listSave = useAppSelector(({ homeReducer }) => homeReducer.beenToRestaurantAddInList);

  const choose = () => {
    // Falls back to the id where the restaurant has no restaurant_id: { id: 7 } goes into the
    // store with restaurant_id 7 as well.
    const { id, restaurant_id = id } = merchant;
    // Dispatched before the request below, so that the restaurant is already in the store when the
    // request arrives there.
    dispatch(setRestaurantInfo({ ...merchant, restaurant_id }));
    dispatch(setClickSaveList({ action: 'Track' }));
  };

  // The popup sets the list back to null when it unmounts, which brings the label back.
  return (
    <Press hitSlop={10} onPress={choose} style={styles.button}>
      <Text numberOfLines={1} style={styles.text}>
        {listSave?.name ?? label}
      </Text>
      <Image source={imageRegistry.downArrowBlack} style={styles.arrow} contentFit="contain" />
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(2),
    minHeight: fontRatio(34),
    paddingHorizontal: percentOfWidth(3),
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(8),
  },
  text: { ...textStyles.strongBody, flexShrink: 1 },
  arrow: { width: fontRatio(10), height: fontRatio(10) },
});
