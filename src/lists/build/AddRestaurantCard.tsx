/*
 * Draws one search result as a pressable checkbox row with a picture, a name and, if there is one,
 * a locality. Whether it is ticked is read from the list's draft and not kept in the row: a press
 * goes to toggleRestaurant, and the tick follows from the draft. The strip of selected restaurants
 * works on the same draft, so what is taken out there loses its tick here.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { memo } from '@/platform/memo';
import { Press } from '@/ui/buttons/Press';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import { useFromDraft } from '../draft';
import { findRestaurant } from '../draftRules';
import type { ListSearchRestaurant } from '../types';
import { CheckBox } from './CheckBox';
import { toggleRestaurant } from './pickRestaurant';

interface Props {
  /** Of the list that is edited. */
  slug: string | undefined;
  aData: ListSearchRestaurant;
  index: number;
  /**
   * Passed on as searchText together with the row's position. The screen hands in its query here,
   * not the text in the field.
   */
  merchantSearch: string;
}

/** A restaurant to pick for a list. */
export const AddRestaurantCard = memo(function AddRestaurantCard({
  slug,
  aData,
  index,
  merchantSearch,
}: Props) {
  // The row needs to know only that a match exists, not which entry of the draft it is, hence the
  // boolean.
  const isPicked = useFromDraft(slug, (draft) => !!findRestaurant(draft.restaurants, aData));
  const { name, locality, image_url: uri } = aData;
  return (
    <Press
      accessibilityRole="checkbox"
      accessibilityLabel={locality ? `${name}, ${locality}` : name}
      aria-checked={isPicked}
      onPress={() => toggleRestaurant(slug, aData, { position: index, searchText: merchantSearch })}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <GumletScaledImage source={{ uri }} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={textStyles.label}>
          {name}
        </Text>
        {!!locality && (
          <Text numberOfLines={1} style={textStyles.detail}>
            {locality}
          </Text>
        )}
      </View>
      <CheckBox isOn={isPicked} />
    </Press>
  );
});

const SIDE = percentOfWidth(12);

/**
 * minWidth: 0 lets the texts shrink below their natural width, so a long name is cut to one line
 * and doesn't push the checkbox out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: percentOfWidth(3),
    paddingVertical: fontRatio(8),
    paddingHorizontal: percentOfWidth(5),
  },
  pressed: { backgroundColor: colorPalette.accent },
  picture: { width: SIDE, height: SIDE, borderRadius: fontRatio(6) },
  texts: { flex: 1, minWidth: 0 },
});
