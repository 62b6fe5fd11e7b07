/*
 * Shows the two facts of a restaurant and runs the sheets through which people add them. A press
 * on a line passes the gate in `add` and opens a sheet; saving goes through `post`, which closes
 * the sheet and hands the request to `contribute` from the surrounding `Contributions`. The drafts
 * live here and not in the sheets, since those are unmounted when they close.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { mayTakePart } from '@/auth/socialGate';
import type { AppNavigation } from '@/core/navigation/screens';

import { addToRestaurant } from '../api';
import { CTA_NAME, triggerCtaEvent, triggerRestaurantEvent } from '../restaurantEvents';
import type { Contribution, RestaurantSocialDetails } from '../types';
import { AddCost } from './AddCost';
import { AddCuisine } from './AddCuisine';
import { useContribute } from './contribute';
import { createSuccessMessage } from './createSuccessMessage';
import { FactLine } from './FactLine';
import type { Fact } from './knownFact';
import { useCuisineChoice } from './useCuisineChoice';
import { VerificationAlert } from './VerificationAlert';

const CTAS: Record<Fact, Parameters<typeof triggerCtaEvent>[0]> = {
  cuisines: CTA_NAME.ADD_CUISINE,
  cost_for_two: CTA_NAME.ADD_PRICE_FOR_TWO,
};

/** Cuisines and the cost for two, under the name of a restaurant. Who knows what is missing adds it. */
export function RestaurantFacts({ restaurant }: { restaurant: RestaurantSocialDetails }) {
  const { id: restaurantId, name } = restaurant;
  const navigation = useNavigation<AppNavigation>();
  const contribute = useContribute();
  // One value for all three sheets, so two can't be open at once.
  const [opened, setOpened] = useState<Fact | 'pending' | null>(null);
  const close = () => setOpened(null);
  // What could not be sent is still there when its sheet opens again.
  const [cost, setCost] = useState('');
  const choice = useCuisineChoice(restaurantId);

  // The event goes out before the gate, so it also counts people whom `mayTakePart` holds back.
  const add = (fact: Fact) => {
    triggerCtaEvent(CTAS[fact]);
    if (mayTakePart(navigation, 'page')) setOpened(fact);
  };

  // The sheet closes before the request starts, leaving the page free for the loader and then the
  // thanks or the trouble.
  const post = (detail: Contribution) => {
    close();
    return contribute(async () => {
      const { status } = await addToRestaurant(restaurantId, detail);
      // Without a status the empty object has neither thanks nor trouble, and `Contributions`
      // falls back on its general message.
      return status ? { thanks: createSuccessMessage(detail, name) } : {};
    });
  };

  // The event doesn't wait for the reply, so it tells what was chosen and not what was stored.
  const addCost = () => {
    void post({ attribute_name: 'cost_for_two', attribute_value: cost });
    triggerRestaurantEvent('price_for_two_selected', {
      Restaurant_ID: restaurantId,
      Price_for_two_selected: cost,
    });
  };

  const addCuisines = () => {
    const { selected } = choice;
    // Ids go out in the order of `selected`; the event below joins the same ones with commas, as
    // in "2,0".
    void post({ attribute_name: 'cuisines', attribute_value: selected.map(({ id }) => id) });
    triggerRestaurantEvent('cuisines_added', {
      Restaurant_ID: restaurantId,
      Cuisine_IDs: selected.map(({ id }) => id).join(','),
      Cuisine_names: selected.map((cuisine) => cuisine.name).join(','),
    });
  };

  const line = { restaurant, onAdd: add, onPressPending: () => setOpened('pending') };
  return (
    <>
      <FactLine fact="cuisines" {...line} />
      <FactLine fact="cost_for_two" {...line} />
      {opened === 'cost_for_two' && (
        <AddCost
          restaurantName={name}
          cost={cost}
          onChange={setCost}
          onSaveClick={addCost}
          onClose={() => {
            // Closing the sheet by hand drops the draft. `post` calls `close` alone, so a cost
            // that was refused is still in the field next time.
            close();
            setCost('');
          }}
        />
      )}
      {opened === 'cuisines' && (
        <AddCuisine
          restaurantName={name}
          choice={choice}
          onClickAddCuisine={addCuisines}
          onClose={close}
        />
      )}
      {opened === 'pending' && <VerificationAlert onClose={close} />}
    </>
  );
}
