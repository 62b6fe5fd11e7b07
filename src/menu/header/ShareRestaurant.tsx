/*
 * Joins an icon button to `useShareRestaurant`. The hook is given the name, a tap hands it the id,
 * and the `sheet` it returns has to be rendered here beside the button for it to appear at all.
 */
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight } from '@/core/tables/windowShare';
import { useShareRestaurant } from '@/sharing/useShareRestaurant';
import { IconButton } from '@/ui/buttons/IconButton';

/** Hands the restaurant's address on, with a word of recommendation. */
export function ShareRestaurant({ name, id }: { name: string; id: number }) {
  const { share, sheet } = useShareRestaurant(name);
  return (
    <>
      <IconButton
        label={strings.lblShareRestaurant}
        icon={imageRegistry.newDirection}
        size={SIDE}
        onPress={() => share(id)}
      />
      {sheet}
    </>
  );
}

const SIDE = percentOfHeight(2.5);
