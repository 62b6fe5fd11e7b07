/*
 * Drives the post editor through a small composer with a draft and a Send button, against a fake
 * backend and fake timers. Each test types, lets the keyword rest, answers the requests and then
 * looks at the suggestions on offer or at the body that Send produced. Time moves only through
 * `pass`, so a test decides exactly which request goes out and which reply comes first.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from 'react-native';

import { answerRequests, type Answer } from '@/core/net/testBackend';

import { useDraft } from '../useDraft';
import { PostInput } from './PostInput';

/**
 * Filled by each press on Send; the tests take their own entry out again with `pop`.
 */
const sent: string[] = [];
function Composer({ text = '' }) {
  const post = useDraft({ key: 'post', text, isNew: true });
  return (
    <>
      <PostInput {...post} />
      <Button title="Send" onPress={async () => sent.push(await post.getBody())} />
    </>
  );
}

const field = () => screen.getByLabelText('Type your post here...');
const type = (text: string) => fireEvent.changeText(field(), text);
/**
 * Advances the clock inside `act` and lets pending promises run, so `pass(0)` is enough for a
 * reply to reach the screen.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const found = (names: string[], more: object = {}): Answer => ({
  status: 200,
  body: {
    restaurants: names.map((name, index) => ({ name, restaurant_id: index + 1 })),
    has_next_page: true,
    ...more,
  },
});

beforeEach(() => jest.useFakeTimers());

test('only the restaurants for the latest keyword are offered, also when they come first', async () => {
  // Holds back each reply under its keyword, so that the test can answer in any order.
  const replies = new Map<string, (answer: Answer) => void>();
  const requests = answerRequests(
    ({ query }) => new Promise((resolve) => replies.set(query.get('query') ?? '', resolve)),
  );
  render(<Composer />);
  type('@b');
  await pass(300);
  type('@ba');
  await pass(100);
  type('@bad');
  await pass(300);
  expect(requests.map(({ query }) => query.get('query'))).toEqual(['b', 'bad']);

  // The newer keyword is answered first; the late reply for "b" must not replace its rows.
  replies.get('bad')!(found(['Bademiya']));
  replies.get('b')!(found(['Bombay Brasserie']));
  await pass(0);
  expect(screen.getByText('Bademiya')).toBeOnTheScreen();
  expect(screen.queryByText('Bombay Brasserie')).toBeNull();

  fireEvent(field(), 'keyPress', { nativeEvent: { key: 'Escape' } });
  expect(screen.queryByText('Bademiya')).toBeNull();
});

test('a page that fails is asked for again, and a place is stored as the restaurant it becomes', async () => {
  // One failure in stock: the first request for page 2 pops `true` and gets a 500, the next pops
  // `undefined` and gets the place.
  const failures = [true];
  const requests = answerRequests(async ({ path, query }) => {
    if (path.endsWith('places_restaurant_details')) {
      await new Promise((resolve) => setTimeout(resolve, 2000));
      return { status: 200, body: { restaurant_id: 40, name: 'Leopold' } };
    }
    if (query.get('page_no') === '1') return found(['Leon']);
    if (failures.pop()) return { status: 500 };
    const restaurants = [{ name: 'Leopold Cafe', place_id: 'gp_1' }];
    return { status: 200, body: { restaurants, from_places: true } };
  });
  render(<Composer />);
  type('Go to @le');
  await pass(400);
  for (let press = 0; press < 2; press += 1) {
    fireEvent.press(screen.getByText('LOAD MORE'));
    await pass(0);
    expect(screen.getByText('Leon')).toBeOnTheScreen();
  }
  // The second "2" shows that the failed page was repeated and not skipped.
  expect(requests.map(({ query }) => query.get('page_no'))).toEqual(['1', '2', '2']);

  fireEvent.press(screen.getByText('Leopold Cafe'));
  expect(field()).toHaveTextContent('Go to @Leopold Cafe');
  expect(screen.queryByText('Leon')).toBeNull();
  // Send is pressed while the lookup of the place still has its 2000 ms to run, so the body has to
  // wait for restaurant 40.
  fireEvent.press(screen.getByText('Send'));
  await pass(2000);
  expect(sent.pop()).toBe('Go to <!Restaurant-40> ');
});

test('places are on offer also where the platform knows no restaurant', async () => {
  // The first page is empty but reports a next one, which keeps the list and its LOAD MORE row on
  // screen.
  answerRequests(({ query }) =>
    query.get('page_no') === '1'
      ? found([])
      : { status: 200, body: { restaurants: [{ name: 'Leopold Cafe', place_id: 'gp_1' }] } },
  );
  render(<Composer />);
  type('@leopold');
  await pass(400);
  fireEvent.press(screen.getByText('LOAD MORE'));
  await pass(0);
  expect(screen.getByText('Leopold Cafe')).toBeOnTheScreen();
});

test('a text that begins with the sign for a restaurant tells at once what to do', async () => {
  render(<Composer text="@" />);
  await pass(300);
  expect(screen.getByText('Start typing to see restaurant suggestions')).toBeOnTheScreen();
});

test('a new tag is stored by its name, or stays as typed where none can have it', async () => {
  answerRequests(() => ({ status: 200, body: [{ id: 7, name: 'मसाला चाय' }] }));
  render(<Composer />);
  type('#मसाला');
  await pass(400);
  fireEvent.press(screen.getByText('Add मसाला as tag'));
  fireEvent.press(screen.getByText('Send'));
  await pass(0);
  expect(sent.pop()).toBe('<!Tag-मसाला> ');

  // With no "Add" row there is nothing to pick, so the words go out without tag markup.
  type('#must_try');
  await pass(400);
  expect(screen.queryByText(/^Add/)).toBeNull();
  fireEvent.press(screen.getByText('Send'));
  await pass(0);
  expect(sent.pop()).toBe('#must_try ');
});
