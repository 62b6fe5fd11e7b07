import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { Press } from '@/ui/buttons/Press';

import type { OptionItem } from '../itemTypes';
import { OfferBadge } from './OfferBadge';
import { optionGroupStyles } from './optionGroupStyles';

interface Props {
  option: OptionItem;
  isSingleChoice: boolean;
  isChosen: boolean;
  isDisabled: boolean;
  hasPrice: boolean;
  /** Of boxes. */
  opacity: number;
  onPress: () => void;
}

const rupees = (amount: number): string => `₹${amount.toFixed(2)}`;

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
      {hasPrice && (
        <Text style={[optionGroupStyles.itemPrice, styles.price]}>
          <Text style={reduced !== undefined && optionGroupStyles.oldPrice}>{rupees(price)}</Text>
          {reduced !== undefined && (
            <Text style={optionGroupStyles.discountedPrice}> {rupees(reduced)}</Text>
          )}
        </Text>
      )}
      <Image
        source={isChosen ? chosen : free}
        contentFit="contain"
        style={[
          optionGroupStyles.radios,
          !hasPrice && styles.price,
          !isSingleChoice && { opacity: isDisabled ? opacity / 10 : opacity },
        ]}
      />
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fontRatio(8),
    paddingVertical: fontRatio(8),
  },
  price: { marginLeft: 'auto' },
});
