/*
 * Drives the question screen through a fake backend: typing, searching for similar questions,
 * posting, and ending on the new post or on the feed. open() renders the screens and holds back
 * each search and each post until the test replies, so that presses and departures can fall
 * between a request and its answer. Replies go to the requests in the order these were sent.
 * Timers are fake, so waiting means calling settle.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { eventBus } from '@/core/util/eventBus';
import { toasts } from '@/core/util/toast';
import { postOf } from '@/feed/postRecords';
import { keyValueStore } from '@/platform/keyValueStore';
import { backUnasked } from '@/ui/frame/unsaved';

import AskRecommendationScreen from './AskRecommendationScreen';
import PastFavouritesReccoScreen from './PastFavouritesReccoScreen';

const QUESTION = 'Where do they fry vada all night?';
const created: Answer = { status: 200, body: { id: 9, slug: '9-vada', body: QUESTION } };
const nothingAlike: Answer = { status: 200, body: { total_results: 0, feeds: [] } };
/**
 * A total above 0 leads to the past questions, while the empty result above lets the post go out
 * without a detour.
 */
const alike = (title: string): Answer => ({
  status: 200,
  body: { total_results: 1, feeds: [{ id: 1, slug: '1-past', title, restaurant_details: null }] },
});

const published: string[] = [];
let stopListening: () => void;

beforeEach(async () => {
  jest.useFakeTimers();
  await keyValueStore.set('showReccoOnboarding', 'true');
  store.dispatch(setUserProfile({ id: 7, profile_completed: true } as never));
  published.length = 0;
  // The variable is declared further down, which works because this hook runs only after the whole
  // module has been evaluated.
  mine = [];
  stopListening = eventBus.on('postCreated', (slug) => published.push(slug));
});
afterEach(() => {
  stopListening();
  jest.useRealTimers();
});

/**
 * Advances the fake clock by 600 ms and lets promises run in between; act makes sure that the
 * state changes are drawn before the next check.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(600));
const field = () => screen.getByLabelText('Type your post here...');
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const route = () => navigationRef.getCurrentRoute();
const openScreen = () =>
  act(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name: 'AskRecommendation' } }));

/** What the person has asked before. */
let mine: object[];

/** Each search and each question waits until the test answers it. */
async function open() {
  // The resolvers of requests that are still open, the oldest first.
  const waiting: ((answer: Answer) => void)[] = [];
  const requests: SentRequest[] = [];
  answerRequests((request) => {
    // The lookup of the person's own posts is answered at once and not recorded, so sent() lists
    // just searches and posts. The 7 is the profile id set before each test.
    if (request.path.endsWith('7/posts')) return { status: 200, body: { posts: mine } };
    requests.push(request);
    return new Promise((resolve) => waiting.push(resolve));
  });
  renderScreen(
    {
      Feed: null,
      AskRecommendation: AskRecommendationScreen,
      PastFavouritesRecco: PastFavouritesReccoScreen,
      HorizontalFeed: null,
      Auth: null,
    },
    'AskRecommendation',
  );
  await settle();
  return {
    sent: () => requests.map(({ method, path }) => `${method} ${path}`),
    requests,
    async reply(answer: Answer) {
      // Gives the press before it time to send its request; with nothing waiting, the next line
      // would throw.
      await settle();
      waiting.shift()!(answer);
      await settle();
    },
  };
}
const SEARCH = 'get v1/feed/feeds/search';
const POST = 'post v1/feed/questions';

test('past questions come first; one press more posts the question once and shows it', async () => {
  const { sent, requests, reply } = await open();
  fireEvent.changeText(field(), QUESTION);
  press('POST RECCO');
  // Pressed while the search is still open, so it must not start a second one: sent() below has a
  // single search.
  press('POST RECCO');
  await reply(alike('Vada at dawn?'));
  expect(screen.getByText('Vada at dawn?')).toBeOnTheScreen();

  const continueButton = screen.getByRole('button', { name: 'CONTINUE POSTING' });
  fireEvent.press(continueButton);
  fireEvent.press(continueButton);
  await settle();
  // The post is already on its way, so this press must send nothing either.
  press('POST RECCO');
  await reply(created);
  expect(sent()).toEqual([SEARCH, POST]);
  expect(requests[0]!.query.get('search_query')).toBe(QUESTION);
  // The posted text has a space at its end that the search query lacks.
  expect(requests[1]!.body).toMatchObject({ body: `${QUESTION} `, tag_names: [], is_public: true });
  expect(route()).toMatchObject({
    name: 'HorizontalFeed',
    params: { type: 'question', slug: '9-vada' },
  });
  expect(published).toEqual(['9-vada']);
  expect(postOf('9-vada')).toMatchObject({ post_type: 'question', body: QUESTION });

  // One step back reaches the feed, so neither the question screen nor the list of past questions
  // is left in between.
  act(() => navigationRef.goBack());
  expect(route()?.name).toBe('Feed');
});

test('a request that fails says so and keeps the text, and the next press asks again', async () => {
  const said: unknown[] = [];
  const stop = toasts.listen(({ message }) => said.push(message));
  const { sent, reply } = await open();
  fireEvent.changeText(field(), QUESTION);
  press('POST RECCO');
  await reply({ status: 500 });
  expect(said).toEqual(['Something went wrong.']);
  press('POST RECCO');
  await reply(nothingAlike);
  await reply('offline');
  stop();
  expect(said).toHaveLength(2);
  expect(field()).toHaveTextContent(QUESTION);
  // The first press stopped at its failed search; the second got as far as the post, which went
  // offline, so nothing was published.
  expect([sent(), published]).toEqual([[SEARCH, SEARCH, POST], []]);

  press('POST RECCO');
  await reply(nothingAlike);
  await reply(created);
  expect(route()?.name).toBe('HorizontalFeed');
});

test('a question that had arrived before it was changed stays, and so does the new one in its field', async () => {
  const said: unknown[] = [];
  const stop = toasts.listen(({ message }) => said.push(message));
  const { sent, reply } = await open();
  fireEvent.changeText(field(), QUESTION);
  press('POST RECCO');
  await reply(nothingAlike);
  // A timeout leaves open whether the question arrived. Putting it among the person's own posts
  // below makes it one that did.
  await reply('timeout');
  said.length = 0;
  mine = [{ id: 9, slug: '9-vada', post_type: 'question', body: QUESTION }];
  fireEvent.changeText(field(), `${QUESTION} Or idli?`);
  press('POST RECCO');
  await reply(nothingAlike);
  stop();
  // This press searches but doesn't post the changed text. The next one searches again and posts
  // it, which makes three searches and two posts in all.
  expect(said).toEqual([expect.stringContaining('has arrived after all')]);
  expect(field()).toHaveTextContent(`${QUESTION} Or idli?`);
  press('POST RECCO');
  await reply(nothingAlike);
  await reply(created);
  expect(sent()).toEqual([SEARCH, POST, SEARCH, SEARCH, POST]);
  expect(route()?.name).toBe('HorizontalFeed');
});

test('a question whose reply makes no sense has been asked: nobody is left to ask it again', async () => {
  const { reply } = await open();
  fireEvent.changeText(field(), QUESTION);
  press('POST RECCO');
  await reply(nothingAlike);
  // No question can be read from an array, so there is no slug to open and the screen gives way to
  // the feed.
  await reply({ status: 200, body: [] });
  expect(route()?.name).toBe('Feed');
});

test('who has left stays there: no old list opens, and a question on its way still gets out', async () => {
  const { sent, reply } = await open();
  fireEvent.changeText(field(), 'Vada?');
  press('POST RECCO');
  await settle();
  act(() => navigationRef.dispatch(backUnasked));
  openScreen();
  await settle();
  fireEvent.changeText(field(), QUESTION);
  press('POST RECCO');
  // The oldest request is the search for 'Vada?' from the screen that was left, so its result must
  // not open a list over the new screen.
  await reply(alike('Old news'));
  expect(route()?.name).toBe('AskRecommendation');
  await reply(nothingAlike);
  act(() => navigationRef.goBack());
  await reply(created);
  expect(route()?.name).toBe('Feed');
  expect([sent(), published]).toEqual([[SEARCH, SEARCH, POST], ['9-vada']]);
});

test('a question that fails after its writer has left is there when they ask again', async () => {
  const { reply } = await open();
  fireEvent.changeText(field(), QUESTION);
  press('POST RECCO');
  await reply(nothingAlike);
  act(() => navigationRef.goBack());
  await reply({ status: 500 });
  openScreen();
  await settle();
  // The screen was opened anew, so the text must have been kept outside of it.
  expect(field()).toHaveTextContent(QUESTION);
});

test('what is too short is not posted, and guests sign in first', async () => {
  const said: unknown[] = [];
  const stop = toasts.listen(({ message }) => said.push(message));
  const { sent, reply } = await open();
  // These are 11 characters but only 4 without the spaces around them, so the minimum of 10
  // applies to the trimmed text.
  fireEvent.changeText(field(), '   vada    ');
  press('POST RECCO');
  await reply(nothingAlike);
  stop();
  expect(said).toEqual(['Please enter minimum 10 character.']);

  store.dispatch(setUserProfile(null));
  press('POST RECCO');
  await settle();
  // The guest's press adds no search: the one listed is from the press before.
  expect([route()?.name, sent()]).toEqual(['Auth', [SEARCH]]);
});
