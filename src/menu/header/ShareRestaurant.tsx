import { useState } from 'react';

import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { percentOfHeight } from '@/core/tables/windowShare';
import { FeedShare } from '@/sharing/FeedShare';
import { CreateDynamicLinkRestaurant } from '@/sharing/shareLinks';
import { useFormPresses } from '@/ui/buttons/formPresses';
import { IconButton } from '@/ui/buttons/IconButton';

/** Hands the restaurant's address on, with a word of recommendation. */
export function ShareRestaurant({ name, id }: { name: string; id: number }) {
  const presses = useFormPresses();
  const [message, setMessage] = useState<string | null>(null);
  const open = async () =>
    setMessage(await CreateDynamicLinkRestaurant(name.trim(), id).catch(() => null));

  return (
    <>
      <IconButton
        label={strings.lblShareRestaurant}
        icon={imageRegistry.newDirection}
        size={SIDE}
        onPress={() => presses.run(open)}
      />
      <FeedShare
        headerTitle={strings.lblShareRestaurant}
        hideForSocial="instagram"
        isShowModal={message !== null}
        message={message ?? ''}
        onRequestClose={() => setMessage(null)}
      />
    </>
  );
}

const SIDE = percentOfHeight(2.5);
