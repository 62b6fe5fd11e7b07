/*
 * Tests the curated card drawn with real card data and a backend whose answers the test controls.
 * The first test follows closing through a double press, a failure and a second try. The second
 * changes the shared post records after the card is drawn and expects its lists to follow.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderOnScreen } from '@/core/navigation/renderScreen';
import { settle } from '@/core/net/settle';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { readFeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';

import { readCuratedCard } from '../curatedCard';
import { changePost, expectPosts, removePost } from '../postRecords';
import { CuratedComponent } from './CuratedComponent';

/**
 * The first has three cuisines, of which two are to show, and a cost; the second has a single
 * mention, for the singular word.
 */
const restaurants = [
  { id: 1, name: 'Annam', cuisines: ['Andhra', 'Biryani', 'Sweets'], cost_for_two: 400 },
  { id: 2, name: 'Swad', mentions_data: { count: 1 } },
];

test('a card goes once the backend has closed it, however often one presses', async () => {
  // Holds the `resolve` of each request, so a request stays open until the test answers it. That
  // is what lets the second press fall into the time when the first is still running.
  const waiting: ((answer: Answer) => void)[] = [];
  const requests = answerRequests(() => new Promise((resolve) => waiting.push(resolve)));
  const onClickClose = jest.fn();
  const card = readCuratedCard({
    id: 'curated_restaurants',
    slug: 'talk of/town',
    version: 3,
    title: 'Talk of the town',
    restaurants,
  })!;
  renderOnScreen(<CuratedComponent itemObj={card} onClickClose={onClickClose} />);
  expect(screen.getByText('Andhra, Biryani')).toBeTruthy();
  expect(screen.getByText('₹400 for two')).toBeTruthy();
  expect(screen.getByText('1 mention')).toBeTruthy();

  const press = () => fireEvent.press(screen.getByLabelText('Close Talk of the town'));
  press();
  press();
  await settle();
  // Two presses made one request. The slash and the space in the slug arrive encoded, so the slug
  // stays one segment of the path.
  expect(requests.map(({ path }) => path)).toEqual(['v1/feed/posts/talk%20of%2Ftown/unpin']);
  expect(requests[0]!.query.get('version')).toBe('3');

  // A failure must keep the card and free the button again; otherwise the next press would send
  // nothing and `waiting[1]` wouldn't exist.
  waiting[0]!({ status: 500, body: {} });
  await settle();
  expect(onClickClose).not.toHaveBeenCalled();
  press();
  await settle();
  waiting[1]!({ status: 200, body: {} });
  await settle();
  expect(onClickClose).toHaveBeenCalledTimes(1);
});

test('lists follow what their owner has made of them since', () => {
  // The viewer has the same id, 7, as the author of the lists. Records by others wouldn't change
  // what the card shows.
  store.dispatch(setUserProfile({ id: 7, name: 'Asha' }));
  const own = { post_type: 'list', body: 'Idlis', is_public: true, user_data: { id: 7 } };
  const slugs = ['1-renamed', '2-hidden', '3-deleted'];
  // Puts the records in place before the card is drawn; ids run from 1 because `id` is the index
  // here.
  expectPosts()(slugs.map((slug, id) => readFeedPost({ ...own, id: id + 1, slug })!));
  const lists = slugs.map((slug) => ({ slug, body: slug }));
  const card = readCuratedCard({ id: 'curated_lists', slug: 'worth-saving', lists })!;
  renderOnScreen(<CuratedComponent itemObj={card} onClickClose={jest.fn()} />);
  expect(screen.getAllByRole('link')).toHaveLength(3);

  act(() => {
    changePost('1-renamed', { body: 'Dosas' });
    changePost('2-hidden', { is_public: false });
    removePost('3-deleted');
  });
  // Of three lists, the hidden and the deleted one are gone, and the one left shows its new text.
  expect(screen.getAllByRole('link')).toHaveLength(1);
  expect(screen.getByText('Dosas')).toBeTruthy();
});
