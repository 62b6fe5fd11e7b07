import { changeGroup } from './activeDish';
import { choose, type ChosenGroup } from './dishChoices';
import { GroupNotes, GroupOptions } from './GroupOptions';

/** Boxes of what is optional are paler than those of the dish's variations. */
const PALE = 0.5;

export const ItemAddons = ({
  addonItem: group,
  addonIndex,
}: {
  addonItem: ChosenGroup;
  addonIndex: number;
}) => <Extras list="addons" place={addonIndex} group={group} />;

export const Combos = ({
  comboItem: group,
  comboIndex,
}: {
  comboItem: ChosenGroup;
  comboIndex: number;
}) => <Extras list="combos" place={comboIndex} group={group} />;

/** Dishes of their own that go well with this one. */
export const Upsell = ({
  upsellItem: group,
  upsellIndex,
}: {
  upsellItem: ChosenGroup;
  upsellIndex: number;
}) => <Extras list="upsell" place={upsellIndex} group={group} />;

const Extras = ({
  list,
  place,
  group,
}: {
  list: 'addons' | 'combos' | 'upsell';
  place: number;
  group: ChosenGroup;
}) => (
  <GroupOptions
    group={group}
    isRequired={list !== 'upsell' && group.min > 0}
    boxOpacity={PALE}
    onChoose={(option) => changeGroup(list, place, (now) => choose(now, option))}
  >
    {list !== 'upsell' && <GroupNotes group={group} />}
  </GroupOptions>
);
