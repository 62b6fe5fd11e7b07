/*
 * Draws the options of one category as a row of discs with names, which slides in and out. It
 * holds no choice itself: a press reports the category, the option and the selection type, and the
 * new marks come back through the props. When `isOpen` turns false the row stays mounted for its
 * way out, and `onGone` lets the owner drop it.
 */
import { Image } from 'expo-image';
import { Animated, ScrollView, StyleSheet, Text, View } from 'react-native';

import type { Id } from '@/core/store/types';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { percentOfWidth } from '@/core/tables/windowShare';
import { memo } from '@/platform/memo';
import { Press } from '@/ui/buttons/Press';
import { RemoteImage } from '@/ui/images/RemoteImage';

import type { CategoryKey, CategoryOption, FilterCategory, SelectionType } from './filterOptions';
import { useSlide } from './useSlide';

/**
 * `isOpen` and `onGone` both go to useSlide. The bar passes a callback for `onGone` that forgets
 * the leaving category, which unmounts this row.
 */
interface Props {
  category: FilterCategory;
  onChange: (key: CategoryKey, option: Id, selectionType: SelectionType) => void;
  /** False sends it away. */
  isOpen: boolean;
  onGone: () => void;
}

/** What there is to choose of one kind. */
export const FilterCategoryOptions = memo(function FilterCategoryOptions({
  category: { key, options, selectionType },
  onChange,
  isOpen,
  onGone,
}: Props) {
  const slide = useSlide(isOpen, onGone);
  // A row on its way out is hidden from screen readers and takes no touches, so no option can be
  // chosen by a late press. Options are announced as checkboxes only where several can be chosen,
  // otherwise as radio buttons.
  return (
    <Animated.View aria-hidden={!isOpen} style={[slide, !isOpen && styles.leaving]}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEnabled={key !== 'type'}
        contentContainerStyle={styles.row}
      >
        {options.map((option) => (
          <Press
            key={option.id}
            accessibilityRole={selectionType === 'multiple' ? 'checkbox' : 'radio'}
            aria-checked={option.isSelected}
            onPress={() => onChange(key, option.id, selectionType)}
            style={styles.option}
          >
            <Disc option={option} category={key} />
            <Text numberOfLines={2} style={[styles.name, option.isSelected && styles.chosenName]}>
              {option.name}
            </Text>
          </Press>
        ))}
      </ScrollView>
    </Animated.View>
  );
});

function Disc({ option, category }: { option: CategoryOption; category: CategoryKey }) {
  // The default colour applies only to undefined, which is what a quarter without a colour of its
  // own has.
  const { address, image, isSelected, bgColor = colorPalette.newLightYellow } = option;
  // Only the picture of a quarter fills the whole disc and does without a background. A cuisine's
  // picture is drawn smaller on a coloured disc, even when it comes from an address.
  const isPhoto = category === 'location' && address !== undefined;
  // If DISC is 46, a photo is 46 wide, the picture of a type 20.7 and any other 29.9.
  const side = isPhoto ? DISC : DISC * (category === 'type' ? 0.45 : 0.65);
  const size = { width: side, height: side };
  return (
    <View
      style={[
        styles.disc,
        !isPhoto && { backgroundColor: bgColor },
        isSelected && styles.chosenDisc,
      ]}
    >
      {address ? (
        <RemoteImage
          address={address}
          placeholder={image!}
          style={[size, { borderRadius: side / 2 }]}
          contentFit="cover"
        />
      ) : (
        <Image source={image} style={size} contentFit="contain" />
      )}
    </View>
  );
}

const DISC = fontRatio(46);

/**
 * `overflow` cuts the picture to the round disc. Its `minWidth` lets the row fill the strip even
 * with few options.
 */
const styles = StyleSheet.create({
  leaving: { pointerEvents: 'none' },
  row: {
    minWidth: '100%',
    paddingHorizontal: percentOfWidth(3),
    paddingTop: fontRatio(6),
    paddingBottom: fontRatio(8),
  },
  option: { width: percentOfWidth(22), alignItems: 'center' },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  chosenDisc: { borderWidth: 1, borderColor: colorPalette.black },
  name: {
    marginTop: fontRatio(4),
    paddingHorizontal: 2,
    textAlign: 'center',
    fontFamily: fontFamilies.secondaryPoppinsRegular,
    fontSize: fontRatio(10),
    lineHeight: fontRatio(14),
    color: colorPalette.black,
  },
  chosenName: { fontFamily: fontFamilies.secondarySemiBold },
});
