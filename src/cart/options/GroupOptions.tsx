/*
 * Draws one group of options: a heading, a "required" badge if asked for, notes passed in as
 * children, and a row for each option. It holds no selection. A press reports the option's place,
 * the caller changes the group, and the new group comes back in to be drawn. Extras uses it for
 * add-ons, combos and upsell.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { isStringNonEmpty } from '@/core/util/values';

import { checkedOption } from '../menuItems';
import { isFull, type ChosenGroup } from './dishChoices';
import { optionGroupStyles } from './optionGroupStyles';
import { OptionRow } from './OptionRow';

interface Props {
  group: ChosenGroup;
  /**
   * Only shows the badge; it doesn't check that something was chosen.
   */
  isRequired?: boolean;
  /** Small print under the name. */
  children?: ReactNode;
  /** Leaves "₹0.00" out. */
  hidesZero?: boolean;
  /**
   * Handed to each option row, not to the heading; 1 when left out.
   */
  boxOpacity?: number;
  /** Gets the place of the option. */
  onChoose: (option: number) => void;
}

/** A heading with its options. */
export function GroupOptions({
  group,
  isRequired = false,
  children,
  hidesZero = false,
  boxOpacity = 1,
  onChoose,
}: Props) {
  const { name, type, items, selected_index: chosen } = group;
  // Sets both the role told to screen readers and the look of the rows, so the two can't differ.
  const isSingleChoice = type === 'radio';
  // A full group disables just what isn't chosen. If two of four options fill it, the other two
  // are off, while the chosen two can still be pressed.
  const takesNoMore = isFull(group);
  return (
    <View
      role={isSingleChoice ? 'radiogroup' : 'group'}
      aria-label={name}
      style={optionGroupStyles.sidebarItem}
    >
      <View style={styles.head}>
        <Text accessibilityRole="header" style={optionGroupStyles.categoryText}>
          {name}
        </Text>
        {isRequired && (
          <View style={optionGroupStyles.requiredView}>
            <Text style={optionGroupStyles.requiredViewText}>{strings.lblRequired}</Text>
          </View>
        )}
      </View>
      {children}
      {items.map((option, place) => {
        // Goes by place and not by name, so two options with the same name stay apart. The row's
        // key and the reported choice use that same place, so the order of items must match that
        // of the caller's group.
        const isChosen = checkedOption(type, chosen, place);
        return (
          <OptionRow
            key={place}
            option={option}
            isSingleChoice={isSingleChoice}
            isChosen={isChosen}
            isDisabled={takesNoMore && !isChosen}
            hasPrice={!hidesZero || option.display_price > 0}
            opacity={boxOpacity}
            onPress={() => onChoose(place)}
          />
        );
      })}
      <View style={optionGroupStyles.sidebarDivider} />
    </View>
  );
}

/** What add-ons and combos say about themselves. */
export const GroupNotes = ({ group: { description, max } }: { group: ChosenGroup }) => (
  <>
    {isStringNonEmpty(description) && (
      <Text style={optionGroupStyles.categorySubText}>{description}</Text>
    )}
    {max !== undefined && (
      <Text style={optionGroupStyles.categorySubText}>
        {strings.lblChooseUpTo} {max} {strings.lblOptions}
      </Text>
    )}
  </>
);

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: fontRatio(8),
  },
});
