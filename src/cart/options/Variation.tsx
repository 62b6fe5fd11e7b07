/*
 * Shows a group of variations, and below it the further variations and add-ons that the current
 * choice brought along. A press doesn't change anything here: it passes a function to
 * `changeGroup`, which applies it to the latest choices in the store. The nested groups are part
 * of their variation, so their presses also go through the place of the outer group.
 */
import { Text } from 'react-native';

import { strings } from '@/core/tables/strings';

import { changeGroup } from './activeDish';
import {
  chooseLevelTwo,
  chooseVariation,
  chooseVariationAddon,
  type ChosenGroup,
} from './dishChoices';
import { GroupNotes, GroupOptions } from './GroupOptions';
import { optionGroupStyles } from './optionGroupStyles';

/** Sizes and the like, with the groups that the chosen one brings along. */
export const Variation = ({
  variationItem: group,
  variationIndex,
}: {
  variationItem: ChosenGroup;
  /**
   * The place among the dish's variations, which is where `changeGroup` writes.
   */
  variationIndex: number;
}) => (
  <>
    <GroupOptions
      group={group}
      isRequired={group.type === 'radio'}
      hidesZero
      onChoose={(option) =>
        changeGroup('variations', variationIndex, (now) => chooseVariation(now, option))
      }
    >
      <Limits group={group} />
    </GroupOptions>
    {group.applicable_variations?.map((item, place) => (
      <LevelTwoVariation
        key={`variation ${place}`}
        levelTwoVariationItem={item}
        variationIndex={variationIndex}
        itemIndex={place}
      />
    ))}
    {group.applicable_addons?.map((item, place) => (
      <VariationAddons
        key={`addon ${place}`}
        variationAddonItem={item}
        variationIndex={variationIndex}
        itemIndex={place}
      />
    ))}
  </>
);

interface Nested {
  variationIndex: number;
  /**
   * The place within `applicable_variations` or `applicable_addons`, each counted from 0.
   */
  itemIndex: number;
}

/**
 * A choice here also replaces the add-ons shown below, since they belong to the chosen
 * second-level option.
 */
const LevelTwoVariation = ({
  levelTwoVariationItem: group,
  variationIndex,
  itemIndex,
}: Nested & { levelTwoVariationItem: ChosenGroup }) => (
  <GroupOptions
    group={group}
    isRequired={group.type === 'radio'}
    onChoose={(option) =>
      changeGroup('variations', variationIndex, (now) => chooseLevelTwo(now, itemIndex, option))
    }
  >
    <Limits group={group} />
  </GroupOptions>
);

/**
 * Required by its minimum, not by its type: a checkbox group with a minimum of 1 counts, and a
 * radio group with 0 doesn't.
 */
const VariationAddons = ({
  variationAddonItem: group,
  variationIndex,
  itemIndex,
}: Nested & { variationAddonItem: ChosenGroup }) => (
  <GroupOptions
    group={group}
    isRequired={group.min > 0}
    onChoose={(option) =>
      changeGroup('variations', variationIndex, (now) =>
        chooseVariationAddon(now, itemIndex, option),
      )
    }
  >
    <GroupNotes group={group} />
  </GroupOptions>
);

/** "Choose up to 3   required 1" */
function Limits({ group: { type, min, max } }: { group: ChosenGroup }) {
  // With a minimum of 0 and a maximum of 3 only the first part remains. A maximum of 0 is still
  // shown, as only a missing one is left out.
  const parts = [
    max !== undefined && `${strings.lblChooseUpTo} ${max}`,
    min > 0 && `${strings.lblrequired} ${min}`,
  ].filter(Boolean);
  // A radio group takes one choice anyway, so its limits are not spelled out.
  if (type !== 'checkbox' || parts.length === 0) return null;
  return <Text style={optionGroupStyles.categorySubText}>{parts.join(' · ')}</Text>;
}
