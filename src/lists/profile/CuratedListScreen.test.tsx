/*
 * Runs the screen of a person's lists against scripted replies and a fake clock. One test makes a
 * first list while one post is refused and the reply to another gets lost, and checks that a
 * single list comes of it. The other signs the person out with a name already typed, and checks
 * that the name is still there after the sign-in.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { closeLayers } from '@/ui/popups/layers';

import CuratedListScreen from './CuratedListScreen';

/**
 * Asynchronous, so that promise callbacks between the timers run too, and inside `act`, so that
 * the screen is up to date afterwards.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a first list is made once, whatever becomes of the replies, and then shows', async () => {
  const made: object[] = [];
  // One answer for each post that may go out: the first is refused and stores nothing, the second
  // is stored below before it times out.
  const answers: Answer[] = [{ status: 422 }, 'timeout'];
  const requests = answerRequests(({ method, path, body }) => {
    if (path.endsWith('user_lists')) return { status: 200, body: [...made, { count: 0 }] };
    if (method === 'get') {
      return { status: 200, body: { posts: made, total_results: made.length } };
    }
    const answer = answers.shift()!;
    // Only its reply is lost.
    if (answer === 'timeout') made.push({ id: 5, slug: 'mornings-5', ...(body as object) });
    return answer;
  });
  const routes = { Home: null, CuratedList: CuratedListScreen, HorizontalFeed: null };
  store.dispatch(setUserProfile({ id: 51, name: 'Priya' }));
  renderScreen(routes, 'CuratedList', { userId: 51 });
  await pass(1100);
  expect(screen.getByText('Curated List (0)')).toBeVisible();

  press('CREATE A LIST');
  await pass(600);
  fireEvent.changeText(screen.getByLabelText('Enter list name'), 'Mornings');
  // Each round presses twice with no time in between, and the second press must not send a post of
  // its own. By the third round the list is already stored, so that round has to find it instead
  // of posting again.
  for (let presses = 0; presses < 3; presses += 1) {
    press('CONFIRM');
    press('CONFIRM');
    await pass(1100);
  }
  await pass(1100);
  expect(screen.queryByLabelText('Enter list name')).toBeNull();
  expect(screen.getByText('Curated List (1)')).toBeVisible();
  expect(screen.getByText('Mornings')).toBeVisible();
  // Six presses, two posts: the refused one and the one whose reply was lost.
  expect(requests.filter(({ method }) => method === 'post')).toHaveLength(2);

  // Whoever swipes on from a list gets to others of the same person.
  fireEvent.press(screen.getByText('Mornings'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'HorizontalFeed',
    params: { slug: 'mornings-5', profileId: 51 },
  });
});

test('who is signed out over the name of a list signs in, and finds it still there', async () => {
  answerRequests(({ method }) =>
    method === 'get' ? { status: 200, body: { posts: [], total_results: 0 } } : { status: 401 },
  );
  store.dispatch(setUserProfile({ id: 51, name: 'Priya' }));
  renderScreen({ Home: null, CuratedList: CuratedListScreen, Auth: null }, 'CuratedList', {
    userId: 51,
  });
  await pass(1100);
  // Looks the field up anew on each call, since it is unmounted and mounted again along the way.
  const name = () => screen.queryByLabelText('Enter list name');
  press('CREATE A LIST');
  await pass(600);
  fireEvent.changeText(name()!, 'Mornings');
  // The profile goes while the form is open, so here it is CONFIRM that leads to the sign-in.
  act(() => void store.dispatch(setUserProfile(null)));
  press('CONFIRM');
  await pass(1100);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Auth');

  // The sign-in closes what lies over it.
  act(() => closeLayers());
  // Back without having signed in: now the button leads to the sign-in itself, before any form
  // opens.
  act(() => navigationRef.goBack());
  press('CREATE A LIST');
  await pass(600);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Auth');

  act(() => navigationRef.goBack());
  act(() => void store.dispatch(setUserProfile({ id: 51, name: 'Priya' })));
  press('CREATE A LIST');
  await pass(600);
  expect(name()).toHaveProp('value', 'Mornings');
});
