/*
 * Drives the sheet through its labels and roles, with fake timers and answered requests, and
 * checks the list draft that results. Each test starts from a fresh draft with restaurant 71002,
 * since the draft lives outside the component. `open` renders the picking mode and lets the first
 * page load; the reading mode is rendered directly because it loads nothing.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderOnScreen } from '@/core/navigation/renderScreen';
import { answerRequests } from '@/core/net/testBackend';
import { beginList, changeDraft, listDraft } from '@/lists/draft';
import { withRestaurant } from '@/lists/draftRules';

import { AddListItems } from './AddListItems';
import { dishesOf } from './dishes';

/**
 * The ids are the positions, so Idli has id 0 and Vada id 1.
 */
const menu = ['Idli', 'Vada'].map((name, id) => ({
  id,
  item_name: name,
  item_configured_for: 'menu_items',
}));
const chutney = { id: 90, item_name: 'Red chutney', item_configured_for: 'custom_items' };
const merchantData = { name: 'Idli Corner', merchant_info: { chain_id: 4 } };

/**
 * The async form also lets promises settle between timers, which the answered requests need before
 * their dishes show.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const tick = (name: RegExp) => fireEvent.press(screen.getByRole('checkbox', { name }));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Names of the menu dishes first, then of those added by name.
 */
const picked = () => {
  const { items, custom_items: custom } = dishesOf(listDraft(), '71002');
  return [items, custom].map((dishes) => dishes.map((dish) => (dish as typeof chutney).item_name));
};

beforeEach(() => {
  jest.useFakeTimers();
  beginList('Mornings');
  changeDraft(undefined, (draft) => withRestaurant(draft, { restaurant_id: 71002, name: 'Idli' }));
});
afterEach(() => jest.useRealTimers());

async function open(isFrom: 'New' | 'Edit') {
  const requests = answerRequests(({ method, query }) => {
    if (method === 'post') return { status: 200, body: chutney };
    // Any search finds nothing, which is what brings up the offer to add the dish.
    const items = query.get('search_query') ? [] : menu;
    return { status: 200, body: { items, has_next_page: false } };
  });
  const onRequestClose = jest.fn();
  renderOnScreen(
    <AddListItems
      isShowModal
      onRequestClose={onRequestClose}
      merchantData={merchantData}
      restaurant_id={71002}
      merchand_id={1002}
      isFrom={isFrom}
    />,
  );
  await pass(500);
  return { requests, onRequestClose };
}

test('dishes are picked from the menu, and one that is missing is added once', async () => {
  const { requests, onRequestClose } = await open('Edit');
  tick(/Idli/);
  tick(/Vada/);
  // The second press on Idli takes it out again, so only Vada stays picked.
  tick(/Idli/);
  fireEvent.changeText(screen.getByLabelText('Search for an item'), 'Red chutney');
  await pass(500);
  expect(screen.getByText('Add new item')).toBeOnTheScreen();
  tick(/Red chutney/);
  // Pressed again while the first request is still running; the single body expected below shows
  // that the second press sends nothing.
  tick(/Red chutney/);
  await pass(1000);

  const created = requests.filter(({ method }) => method === 'post');
  expect(created.map(({ body }) => body)).toEqual([
    { restaurant_id: 71002, item_name: 'Red chutney' },
  ]);
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
  // After the dish is created the search is emptied and the menu loads again: Red chutney from the
  // draft, then Idli and Vada, make three rows, of which Red chutney and Vada are checked.
  expect(screen.getAllByRole('checkbox')).toHaveLength(3);
  press('UPDATE ITEMS');
  expect(onRequestClose).toHaveBeenCalledWith(false);
  expect(picked()).toEqual([['Vada'], ['Red chutney']]);
});

test('closing the sheet of a new list drops what was ticked on the menu', async () => {
  await open('New');
  tick(/Idli/);
  expect(picked()).toEqual([['Idli'], []]);
  press('Close');
  // Idli was already in the draft when it was ticked, so closing has to remove it.
  expect(picked()).toEqual([[], []]);
});

test('what a list recommends can be read, and ordered from', () => {
  const onMerchantClick = jest.fn();
  const requests = answerRequests(() => ({ status: 200 }));
  renderOnScreen(
    <AddListItems
      isShowModal
      isFromRecommended
      onRequestClose={jest.fn()}
      merchantData={merchantData}
      arrData={[{ id: 1, name: 'Idli' }]}
      onMerchantClick={onMerchantClick}
    />,
  );
  expect(screen.getByText('Idli')).toBeOnTheScreen();
  expect(screen.queryByRole('checkbox')).toBeNull();
  press('Order now');
  expect(onMerchantClick).toHaveBeenCalled();
  // Reading shows the dishes it was given and asks the server for nothing.
  expect(requests).toEqual([]);
});
