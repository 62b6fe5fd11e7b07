/*
 * Renders the tag with React DOM and checks what reaches the analytics services.
 */
import { act } from 'react';
import { createRoot } from 'react-dom/client';

import { setActiveRestaurant } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { listenToServices } from '@/platform/services/testCalls';

import { OfferBadge } from './OfferBadge';

const heard = listenToServices();

test('the tag of a dish tells analytics whose dish it is', async () => {
  // The tag isn't told the merchant; it has to find this 5 in the store.
  store.dispatch(setActiveRestaurant({ id: 5 }));
  const root = createRoot(document.createElement('div'));
  // `act` runs the effects before it returns, so the report has been started by the next line.
  act(() => root.render(<OfferBadge strTitle="20% OFF" item={{ id: 11, name: 'Dosa' }} />));
  const shown = (await heard()).find(([, name]) => name === 'Offer tag shown');
  expect(shown?.[2]).toMatchObject({ Item_ID: 11, Merchant_ID: 5 });
});
