/*
 * Draws the top of the dish sheet: a note for a free dish, the large picture, then mark, name,
 * tags and whatever description the caller passes in. Each part but the name block drops out when
 * its data is empty.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import type { MenuItem } from '../itemTypes';
import { markOf } from '../menuItems';
import { MarkedName } from './MarkedName';
import { optionGroupStyles } from './optionGroupStyles';

/** What the dish is, over its options. */
export const DishHead = ({
  dish,
  isGift,
  children,
}: {
  /**
   * Tests on its picture and tags are turned into booleans, because React Native can't draw a bare
   * empty string or 0 outside a Text.
   */
  dish: MenuItem;
  /**
   * DishSheet sets it for a free dish that also has options to choose, not for each free one.
   */
  isGift?: boolean;
  /** The description. */
  children: ReactNode;
}) => (
  <>
    {isGift && (
      <View style={optionGroupStyles.freeItemInfo}>
        <Text style={optionGroupStyles.freeItemInfoText}>{strings.LBTFREECUSTOMITEM}</Text>
      </View>
    )}
    {!!dish.full_image && (
      <GumletScaledImage
        source={{ uri: dish.full_image }}
        contentFit="cover"
        style={[optionGroupStyles.animatedImage, styles.picture]}
      />
    )}
    <View style={optionGroupStyles.animatedContentView}>
      <MarkedName isHeading mark={markOf(dish)} name={dish.name} />
      {!!dish.tags?.length && (
        <Text style={textStyles.strongBody} numberOfLines={1}>
          {dish.tags.map(({ name }) => name).join(' • ')}
        </Text>
      )}
      {children}
    </View>
  </>
);

const styles = StyleSheet.create({
  picture: { marginTop: percentOfWidth(3) },
});
