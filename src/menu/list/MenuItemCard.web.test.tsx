/*
 * Renders two dishes one after the other into the same React root and checks that the second
 * leaves no text of the first behind.
 */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';

import { readMenuItem } from '@/cart/itemTypes';
import { store } from '@/core/store/store';

import { MenuItemCard } from './MenuItemCard';

test('the next dish in the same row keeps nothing of the one before it', () => {
  const row = document.createElement('div');
  const root = createRoot(row);
  const show = (dish: object) => {
    const foodItem = readMenuItem({ display_item_price: 90, ...dish })!;
    act(() =>
      root.render(
        <Provider store={store}>
          <MenuItemCard foodItem={foodItem} />
        </Provider>,
      ),
    );
  };
  show({ id: 1, name: 'Dosa', description: 'Crisp.', offer_related_tags: ['20% OFF'] });
  expect(row.textContent).toContain('20% OFF');
  // Nothing in the tree has a new key, so React updates the mounted card and would keep state left
  // from Dosa.
  show({ id: 2, name: 'Idli', description: 'Soft.' });
  expect(row.textContent).not.toMatch(/20% OFF|Crisp/);
});
