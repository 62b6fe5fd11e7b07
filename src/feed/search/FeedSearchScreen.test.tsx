/*
 * Tests the search screen as a person uses it: typing, submitting, arriving with a tag and
 * pressing what was found. `open` draws the screen over a fake backend and returns a live list of
 * the terms asked for, which goes on growing during the test. Time is faked, so each test moves
 * the clock itself to pass the pauses in typing.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import type { RouteParams } from '@/core/navigation/routeParams';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { strings } from '@/core/tables/strings';

import FeedSearchScreen from './FeedSearchScreen';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The async variant lets promises settle between timers, and `act` has the resulting updates
 * drawn.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * The title doubles as the slug, so titles must differ within a test. `more` comes last and can
 * override any field.
 */
const post = (title: string, more: object = {}) => ({
  record_type: 'Post',
  post_type: 'question',
  title,
  slug: title,
  total_recommendations: 0,
  format_created_at: '2 days ago',
  ...more,
});
const found = (...feeds: object[]): Answer => ({
  status: 200,
  body: { feeds, total_results: feeds.length },
});

async function open(
  answer: (term: string) => Answer | Promise<Answer>,
  params?: RouteParams['FeedSearch'],
) {
  const asked: string[] = [];
  // Requests to other paths fail as offline and are not noted, so `asked` holds search terms
  // alone.
  answerRequests(({ path, query }) => {
    if (path !== 'v1/feed/feeds/feed_search') return 'offline';
    asked.push(query.get('search_query')!);
    return answer(query.get('search_query')!);
  });
  renderScreen(
    {
      Feed: null,
      FeedSearch: FeedSearchScreen,
      HorizontalFeed: null,
      PublicProfile: null,
      Auth: null,
    },
    'FeedSearch',
    params,
  );
  await wait(0);
  return asked;
}

async function type(text: string, pause: number) {
  fireEvent.changeText(screen.getByLabelText('Search'), text);
  await wait(pause);
}

test('asks when typing pauses, and shows the answer to the latest text only', async () => {
  // Keeps each reply open under its term, so that the test can choose the order of the answers.
  const replies = new Map<string, (answer: Answer) => void>();
  const asked = await open((term) => new Promise((resolve) => replies.set(term, resolve)));
  expect(screen.getByText(/all things food/)).toBeVisible();

  // Two letters send nothing, even after a long pause.
  await type('do', 1500);
  expect(asked).toEqual([]);
  // Pauses of 300 ms are too short to send the texts in between; one request has gone out 1000 ms
  // after the last change.
  for (const text of ['dos', 'dosa', 'dosa & chai']) await type(text, 300);
  await wait(700);
  expect(asked).toEqual(['dosa & chai']);

  // Both requests are open here, and the newer one is answered first. If late replies were not
  // ignored, the chai post would replace the dosa one.
  await type('dosa', 100);
  replies.get('dosa')!(found(post('Best dosa?')));
  replies.get('dosa & chai')!(found(post('Chai at six')));
  await wait(2000);
  expect(screen.getByRole('button', { name: /dosa/ })).toBeVisible();
  expect(screen.queryByText(/Chai at six/)).toBeNull();
  expect(asked).toEqual(['dosa & chai', 'dosa']);

  await type('', 1000);
  expect(screen.getByText(/all things food/)).toBeVisible();
});

test('a search that failed can be sent again, and says when there is nothing', async () => {
  // Read anew at each request, so assigning another answer changes the next reply.
  let answer: Answer = { status: 500 };
  const asked = await open(() => answer, { searchQuery: 'misal' });
  expect(screen.getByText(strings.lblSomethingWent)).toBeVisible();
  answer = found();
  // Submitting sends the same term again without waiting for a pause, which is why no time has to
  // pass.
  fireEvent(screen.getByLabelText('Search'), 'submitEditing');
  await wait(0);
  expect(screen.getByText(strings.lblNoQuestionText)).toBeVisible();
  expect(asked).toEqual(['misal', 'misal']);
});

test('another tag, pressed in a post that was found, begins anew at once', async () => {
  const asked = await open((term) => found(post(`Where is good ${term}?`)), { tagData: 'misal' });
  // The first tag is given its pause; the one that comes by navigation below is asked for with no
  // time passing.
  await wait(1000);
  act(() => navigationRef.navigate('FeedSearch', { tagData: 'chai' }));
  await wait(0);
  expect(screen.getByLabelText('Search')).toHaveDisplayValue('chai');
  expect(screen.getByText('Where is good chai?')).toBeVisible();
  expect(asked).toEqual(['misal', 'chai']);
});

test('tells of a post what is known, and opens it; people are for members', async () => {
  const person = { record_type: 'User', user_id: 31, display_name: 'Asha Rao', username: 'asha' };
  const asked = await open(
    () =>
      found(
        post('Where is good misal?', { total_recommendations: '4' }),
        post('Misal map', { post_type: 'list' }),
        { record_type: 'Advert' },
        person,
      ),
    { tagData: 'misal' },
  );
  // Unlike a `searchQuery`, a tag that the screen opens with is not asked for right away.
  expect(asked).toEqual([]);
  await wait(1000);
  expect(screen.getByText('4 reccos • 2 days ago')).toBeVisible();
  expect(screen.getByText('2 days ago')).toBeVisible();

  // Returns where a press led, then goes back, so that the next press starts from the results
  // again.
  const press = async (text: string) => {
    fireEvent.press(screen.getByText(text));
    await wait(0);
    const { name, params } = navigationRef.getCurrentRoute()!;
    act(() => navigationRef.goBack());
    return [name, params];
  };
  // Positions count from 0 over the hits that are shown. The advert is dropped, so the person,
  // fourth in the reply, has position 2.
  expect(await press('2 days ago')).toEqual([
    'HorizontalFeed',
    { type: 'list', slug: 'Misal map', isFromFeedSearch: true, cardPosition: 1 },
  ]);
  // No profile is in the store yet, so a guest ends at the sign-in; with a profile, the same press
  // opens the person.
  expect(await press('@asha')).toEqual(['Auth', { isFromFeed: true }]);
  store.dispatch(setUserProfile({ id: 7 }));
  expect(await press('@asha')).toEqual([
    'PublicProfile',
    { userData: 31, isFromFeedSearch: true, cardPosition: 2 },
  ]);
});
