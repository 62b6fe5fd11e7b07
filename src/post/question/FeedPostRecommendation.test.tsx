/*
 * Runs a question's page against a scripted backend and checks what people see of votes, answers,
 * tabs and deletion. `open` renders the page in a tab navigator beside an empty 'Feed', so that a
 * test can leave and come back through `navigation`. It hands back the backend, whose list a test
 * may swap later, and `sent`, which tells what was sent besides GETs. Tests hold back, accept or
 * refuse those requests through the `answer` they pass, then read the screen through `votes` or
 * the stored post through `postOf`. The store outlives a single test, so the session is ended and
 * person 7 signed in before each.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  useIsFocused,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { settle } from '@/core/net/settle';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { setUserProfile } from '@/core/store/cartSlice';
import { readFeedPost } from '@/core/store/socialTypes';
import { store } from '@/core/store/store';
import { expectPosts, postOf } from '@/feed/postRecords';

import FeedPostRecommendation from './FeedPostRecommendation';

// Nothing has a size in a test run.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  // Makes a measuring function that ignores its arguments. Jest lifts the mock above the imports,
  // so this helper has to live inside the factory. With a parent 2000 high and items of 100 there
  // is room for about twenty rows, far more than these tests send.
  const sized = (height: number) => () => ({ x: 0, y: 0, width: 400, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: sized(2000),
    measureFirstChildLayout: sized(0),
    measureItemLayout: sized(100),
  };
});

/**
 * A row has an id of its own besides the restaurant's: restaurant 1 comes as row 501. Code that
 * matched by the wrong one of the two would find nothing here.
 */
const restaurant = (id: number, votes: number, voted: 0 | 1 = 0) => ({
  id: id + 500,
  restaurant_id: id,
  name: `Café ${id}`,
  total_upvotes: votes,
  user_has_upvoted: voted,
});
/**
 * The mentions of an answer, keyed by restaurant id: `naming(1, 8)` has the entries 1 and 8. They
 * carry no votes, so the page has to work out the counts itself.
 */
const naming = (...ids: number[]) => ({
  Restaurant: Object.fromEntries(ids.map((id) => [id, { id, name: `Café ${id}` }])),
});
/**
 * Asked by person 7, who is also signed in, so it is one's own question unless `more` names
 * another author. The counts exceed the rows that the tests send, as when only a first page is
 * loaded.
 */
const question = (more: object = {}) => ({
  id: 4,
  slug: 'cake',
  post_type: 'question',
  body: 'Who bakes?',
  user_data: { id: 7, name: 'Asha' },
  total_comments: 40,
  total_recommendations: 12,
  ...more,
});

const Tabs = createBottomTabNavigator();
const navigation = createNavigationContainerRef<Record<string, undefined>>();

/**
 * Settles once more after the condition holds, so that what follows from it is drawn as well.
 * There is no limit on the rounds: the condition has to come true at some point.
 */
const until = async (isDone: () => boolean) => {
  while (!isDone()) await settle();
  await settle();
};
/**
 * Takes the first match where several fit. A name that nothing has fails the test right here,
 * because `getAllByRole` throws.
 */
const press = async (role: 'button' | 'tab', name: string | RegExp) => {
  fireEvent.press(screen.getAllByRole(role, { name })[0]!);
  await settle();
};
/**
 * Gives a pair for each vote button, such as ['Café 1, 6', true]: its label without 'Upvote ', and
 * whether it is pressed. The pressed state is read from whichever of the two props the rendered
 * element carries. Without any vote buttons the result is empty rather than an error.
 */
const votes = () =>
  screen
    .queryAllByRole('button', { name: /^Upvote/ })
    .map(({ props }) => [
      props.accessibilityLabel.slice('Upvote '.length),
      props.accessibilityState?.selected ?? props['aria-pressed'],
    ]);

interface Sent {
  recommendations: object[];
  default_recommendations?: boolean;
  has_next_page?: boolean;
}

/** Opens the question. `answer` speaks for what isn't a list of it. */
async function open(
  post: object,
  first: Sent | null,
  answer: (request: SentRequest) => Answer | Promise<Answer>,
) {
  // An object, so that a test can change `lists` once the page is open: the handler reads it anew
  // for each request. Null makes the recommendations fail with 500.
  const backend = { lists: first };
  const requests = answerRequests((request) => {
    const { method, path, query } = request;
    // `has_next_page: true` thus tells the page that there is more without any further rows
    // arriving. A request without a page number goes on, since `Number(null)` is 0.
    if (Number(query.get('page_no')) > 1) return 'offline';
    if (path.endsWith('cake/recommendations')) {
      return backend.lists ? { status: 200, body: backend.lists } : { status: 500 };
    }
    // The one comment is the viewer's own, which offers 'Delete', and has two replies, which
    // offers 'Show replies'.
    if (path.endsWith('cake/comments')) {
      const own = { id: 1, body: 'Mine', commented_by_user: 1, total_replies: 2 };
      return { status: 200, body: { comments: [own], has_next_page: true } };
    }
    // Other GETs fail, so a count that changes during a test was changed by the app itself or by
    // what `answer` sent.
    return method === 'get' ? { status: 500 } : answer(request);
  });
  // The post has to be stored before rendering, because the page draws nothing for a slug without
  // a post.
  expectPosts()([readFeedPost(post)!]);
  // Visibility follows the focus of the tab, which makes going to 'Feed' and back a return in the
  // eyes of the page.
  const Page = () => (
    <FeedPostRecommendation
      slug="cake"
      params={{ type: 'question', slug: 'cake' }}
      position={0}
      isVisible={useIsFocused()}
      turnPage={() => {}}
    />
  );
  // 'Feed' is the first tab and therefore shown first. The question opens with the `navigate`
  // below, and back from it leads to 'Feed'.
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Tabs.Navigator backBehavior="history">
          <Tabs.Screen name="Feed">{() => null}</Tabs.Screen>
          <Tabs.Screen name="Question" component={Page} />
        </Tabs.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  act(() => navigation.navigate('Question'));
  await settle();
  const sent = () =>
    requests
      .filter(({ method }) => method !== 'get')
      .map(({ method, path }) => `${method} ${path}`);
  return { backend, sent };
}

beforeEach(() => {
  endSession();
  store.dispatch(setUserProfile({ id: 7, profile_completed: true } as never));
});

test('votes show at once, and the last press counts; what is refused is undone in its place', async () => {
  // Requests stay open until a test calls their entry. Entries are in the order of sending:
  // `replies[1]` belongs to the second request, whichever restaurant it was for.
  const replies: ((answer: Answer) => void)[] = [];
  const rows = [restaurant(1, 5), restaurant(2, 1, 1), restaurant(3, 1)];
  const { sent } = await open(
    question(),
    { recommendations: rows, has_next_page: true },
    () => new Promise((resolve) => replies.push(resolve)),
  );
  await press('button', /^Upvote Café 1/);
  expect(votes()[0]).toEqual(['Café 1, 6', true]);
  await press('button', /^Upvote Café 1/);
  expect(votes()[0]).toEqual(['Café 1, 5', false]);
  // The second press isn't sent while the first is on its way. Once the first is refused, the
  // backend has no vote and the person wants none, so nothing is left to send, and `sent()` still
  // has one entry further down.
  expect(sent()).toEqual(['post v1/feed/questions/cake/upvote_restaurant']);
  replies[0]!({ status: 422 });
  await settle();
  expect(votes()[0]).toEqual(['Café 1, 5', false]);

  // The only vote is asked about; without it the restaurant goes.
  await press('button', /^Upvote Café 2/);
  expect(sent()).toHaveLength(1);
  await press('button', 'REMOVE UPVOTE');
  replies[1]!({ status: 422 });
  await settle();
  // The list draws a row that comes back after the others, though in its place.
  expect(votes().map(String).sort()).toEqual([
    'Café 1, 5,false',
    'Café 2, 1,true',
    'Café 3, 1,false',
  ]);
  // A restaurant that comes back counts again. After the removal that is accepted below, the tab
  // says 11, which is 12 less the one that went.
  expect(postOf('cake')!.total_recommendations).toBe(12);

  await press('button', /^Upvote Café 2/);
  await press('button', 'REMOVE UPVOTE');
  replies[2]!({ status: 200, body: {} });
  await settle();
  expect(votes().map(([label]) => label)).toEqual(['Café 1, 5', 'Café 3, 1']);
  expect(screen.getByRole('tab', { name: '11 recommendations' })).toBeOnTheScreen();
});

test('a vote that is on its way outlasts a renewal that lacks it, and goes when it is refused', async () => {
  const replies: ((answer: Answer) => void)[] = [];
  await open(
    question(),
    { recommendations: [restaurant(1, 5), restaurant(2, 3)] },
    () => new Promise((resolve) => replies.push(resolve)),
  );
  await press('button', /^Upvote Café 1/);
  await press('button', /^Upvote Café 2/);
  const leaveAndReturn = async () => {
    act(() => navigation.navigate('Feed'));
    act(() => navigation.navigate('Question'));
    await settle();
  };
  // The backend's list still says 5 and 3 without votes. The two open votes are laid over it,
  // which gives 6 and 4.
  await leaveAndReturn();
  expect(votes()).toEqual([
    ['Café 1, 6', true],
    ['Café 2, 4', true],
  ]);
  replies[0]!({ status: 200, body: {} });
  replies[1]!({ status: 422 });
  await settle();
  expect(votes()).toEqual([
    ['Café 1, 6', true],
    ['Café 2, 3', false],
  ]);
  // What the backend says from now on counts.
  await leaveAndReturn();
  // No vote is open any more, so the unchanged list, with 5 and no vote, replaces the 6.
  expect(votes()[0]).toEqual(['Café 1, 5', false]);
});

test('what an answer names has one’s vote, and comes last if it is new', async () => {
  // Does nothing until the answer is posted. Then it becomes the resolver of that request, and the
  // test picks the moment at which the backend accepts.
  let acceptAnswer = (_answer: Answer): void => {};
  await open(
    question(),
    { recommendations: [restaurant(1, 5), restaurant(2, 3)], has_next_page: true },
    ({ path }) =>
      path.endsWith('comments')
        ? new Promise((resolve) => (acceptAnswer = resolve))
        : { status: 200, body: {} },
  );
  fireEvent.changeText(screen.getByLabelText('Add your recommendation'), 'Both');
  await press('button', 'POST');
  // What the person does meanwhile stays done.
  await press('button', /^Upvote Café 2/);
  // The answer names 1 and 8. Café 1 goes from 5 to 6, Café 8 starts with one vote at the end, and
  // Café 2 keeps the vote that was pressed while the answer was open.
  acceptAnswer({ status: 200, body: { id: 90, body: 'Both', mentions_data: naming(1, 8) } });
  await settle();
  expect(votes()).toEqual([
    ['Café 1, 6', true],
    ['Café 2, 4', true],
    ['Café 8, 1', true],
  ]);
  // Most of the others haven't been loaded.
  expect(screen.getByRole('tab', { name: '13 recommendations' })).toBeOnTheScreen();
  // Café 1 was counted before, so only Café 8 raises the 12 to 13, while the single answer turns
  // 40 comments into 41.
  expect(screen.getByRole('tab', { name: '41 comments' })).toBeOnTheScreen();
});

test('the first answer takes the place of the platform’s suggestions, which have no votes', async () => {
  await open(
    question({ total_comments: 0, total_recommendations: 0, user_data: { id: 9, name: 'Ravi' } }),
    { recommendations: [restaurant(1, 0), restaurant(2, 0)], default_recommendations: true },
    () => ({ status: 200, body: { id: 90, body: 'This', mentions_data: naming(2) } }),
  );
  expect(screen.getByText('Café 1')).toBeOnTheScreen();
  expect(votes()).toEqual([]);
  expect(screen.queryByRole('tab', { name: /comment/ })).toBeNull();

  fireEvent.changeText(screen.getByLabelText('Add your recommendation'), 'This');
  await press('button', 'POST');
  // Both suggestions are gone, although Café 2 was one of them: it is back as a recommendation
  // with one vote. Both counts are now above 0, so the tabs appear.
  expect(votes()).toEqual([['Café 2, 1', true]]);
  expect(screen.getByRole('tab', { name: '1 recommendation' })).toBeOnTheScreen();
});

test('the question and its tabs stay when the list fails after an answer was deleted', async () => {
  const rows = { recommendations: [restaurant(1, 5)] };
  const { backend } = await open(question(), rows, () => ({ status: 200, body: {} }));
  await press('tab', '40 comments');
  await press('button', 'Delete');
  // Set only now, so that the page opens with its row and the refresh after the deletion is what
  // fails.
  backend.lists = null;
  await press('button', 'YES, DELETE COMMENT');
  // Deleted comments go once their sheet has.
  await until(() => postOf('cake')!.total_comments === 39);
  // With 39 comments and 12 recommendations the question still has both, which keeps the tabs in
  // place.
  await press('tab', '12 recommendations');
  expect(screen.getByText('Who bakes?')).toBeOnTheScreen();
  expect(votes()).toEqual([['Café 1, 5', false]]);
});

test('who comes back finds what is new, and threads as open as before', async () => {
  const { backend } = await open(
    question(),
    { recommendations: [restaurant(1, 5)] },
    () => 'offline',
  );
  await press('tab', '40 comments');
  await press('button', 'Show replies');
  act(() => navigation.navigate('Feed'));
  backend.lists = { recommendations: [restaurant(2, 6), restaurant(1, 5)] };
  act(() => navigation.navigate('Question'));
  await settle();
  expect(screen.getByRole('button', { name: 'Hide replies' })).toBeOnTheScreen();

  // Nothing settles after this return, so the press below happens while the refresh is still under
  // way and has to last beyond it.
  act(() => navigation.navigate('Feed'));
  act(() => navigation.navigate('Question'));
  // The lists are on their way again.
  await press('button', 'Hide replies');
  expect(screen.getByRole('button', { name: 'Show replies' })).toBeOnTheScreen();
  await press('tab', '12 recommendations');
  expect(votes().map(([label]) => label)).toEqual(['Café 2, 6', 'Café 1, 5']);
});

test('one’s own question is deleted once, and the page left', async () => {
  const { sent } = await open(question(), { recommendations: [] }, () => ({
    status: 200,
    body: { message: 'Gone' },
  }));
  await press('button', 'Delete question');
  // Looked up once and pressed twice without settling in between: the second press comes before
  // the first is answered and must not send another request.
  const confirm = screen.getByRole('button', { name: 'YES, DELETE QUESTION' });
  fireEvent.press(confirm);
  fireEvent.press(confirm);
  await settle();
  // There is time to read the message.
  expect(navigation.getCurrentRoute()!.name).toBe('Question');
  await until(() => !postOf('cake'));
  expect(navigation.getCurrentRoute()!.name).toBe('Feed');
  expect(sent()).toEqual(['delete v1/feed/questions/cake']);
});
