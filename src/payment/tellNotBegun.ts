import { isPersonAway } from '@/core/session/person';
import { AlertType } from '@/core/tables/enums';
import { showToastMessage } from '@/core/util/toast';

import type { PaidCart } from './api';
import type { Press } from './beginPress';
import { keptPayments } from './keptPayments';

const NOT_BEGUN = 'Nothing has been ordered yet. Please press the button again once you are ready.';
const NOT_VERIFIED =
  'Your earlier payment is not verified yet. Please press the button again to find out.';

/** To be said when a press ends that nothing has come of. Who may have paid before isn't told that they haven't. */
export async function tellNotBegun(cart: PaidCart, { at }: Press): Promise<void> {
  const isOpen = (await keptPayments(cart)).some(
    ({ is_over: isOver, begun_at: begunAt }) => !isOver && begunAt < at,
  );
  // They have just read that they are signed out.
  if (isPersonAway()) return;
  showToastMessage({ type: AlertType.Info, message: isOpen ? NOT_VERIFIED : NOT_BEGUN });
}
