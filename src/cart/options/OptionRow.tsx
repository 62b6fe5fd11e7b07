/*
 * Draws one option as a pressable row: its name, the first of its offer tags, its price and a
 * radio button or checkbox. It holds no state; whether it is chosen or disabled comes from the
 * caller, and a press only calls back.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { Press } from '@/ui/buttons/Press';

import { DishPrice } from '../DishPrice';
import type { OptionItem } from '../itemTypes';
import { OfferBadge } from './OfferBadge';
import { optionGroupStyles } from './optionGroupStyles';

interface Props {
  option: OptionItem;
  /**
   * Decides on both the spoken role and the pair of images.
   */
  isSingleChoice: boolean;
  isChosen: boolean;
  /**
   * Blocks presses, and fades a box to a tenth of `opacity`: 1 becomes 0.1. A radio button isn't
   * faded.
   */
  isDisabled: boolean;
  /**
   * Without a price the image itself is pushed to the end of the row.
   */
  hasPrice: boolean;
  /** Of boxes. */
  opacity: number;
  onPress: () => void;
}

export function OptionRow({
  option: { name, display_price: price, discounted_price: reduced, offer_related_tags: tags },
  isSingleChoice,
  isChosen,
  isDisabled,
  hasPrice,
  opacity,
  onPress,
}: Props) {
  const {
    radio_checked: dot,
    radio_unchecked: ring,
    imgCheckBox: tick,
    imgBox: box,
  } = imageRegistry;
  const [chosen, free] = isSingleChoice ? [dot, ring] : [tick, box];
  return (
    <Press
      accessibilityRole={isSingleChoice ? 'radio' : 'checkbox'}
      aria-checked={isChosen}
      disabled={isDisabled}
      onPress={onPress}
      style={styles.row}
    >
      <Text style={optionGroupStyles.itemLabel}>{name}</Text>
      {!!tags?.[0] && (
        <View>
          <OfferBadge strTitle={tags[0]} marginRight={0} />
        </View>
      )}
      {hasPrice && <DishPrice price={price} reduced={reduced} style={styles.atEnd} />}
      <Image
        source={isChosen ? chosen : free}
        contentFit="contain"
        style={[
          optionGroupStyles.radios,
          !hasPrice && styles.atEnd,
          !isSingleChoice && { opacity: isDisabled ? opacity / 10 : opacity },
        ]}
      />
    </Press>
  );
}

/**
 * `atEnd` goes to either the price or the image. An automatic margin on both would split the free
 * space between them.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(8),
    paddingVertical: fontRatio(8),
  },
  atEnd: { marginLeft: 'auto' },
});
