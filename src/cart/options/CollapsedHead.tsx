/*
 * Draws a narrow bar with the picture, the name and the chosen options of a dish, each text cut to
 * one line. DishSheet puts it above the scrolling part once the full head has scrolled away.
 */
import { Text, View } from 'react-native';

import { GumletScaledImage } from '@/ui/images/GumletScaledImage';

import { markOf } from '../menuItems';
import { myVariationNames } from './chosenOptions';
import type { ChosenDish } from './dishChoices';
import { MarkedName } from './MarkedName';
import { optionGroupStyles } from './optionGroupStyles';

/** Stays in sight while the options scroll: the dish and what has been chosen. */
export function CollapsedHead({ dish }: { dish: ChosenDish }) {
  // Worked out at each drawing from the dish passed in, so the bar follows every new choice. An
  // empty list drops the second line.
  const chosen = myVariationNames(dish);
  return (
    <View style={optionGroupStyles.topBarView}>
      {!!dish.image && (
        <GumletScaledImage
          source={{ uri: dish.image }}
          contentFit="cover"
          style={optionGroupStyles.leftView}
        />
      )}
      <View style={optionGroupStyles.middleView}>
        <MarkedName
          mark={markOf(dish)}
          name={dish.name}
          numberOfLines={1}
          style={optionGroupStyles.lblScrolledItemName}
        />
        {chosen.length > 0 && (
          <Text numberOfLines={1} style={optionGroupStyles.itemDescriptionText}>
            {chosen.join(', ')}
          </Text>
        )}
      </View>
    </View>
  );
}
