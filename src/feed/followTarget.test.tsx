/*
 * Sends links through the store and the feed's visit hook, then reads which screen the navigator
 * ended on. The helper mounts a bare feed, dispatches the link, lets time pass and also tells
 * whether the link is still waiting in the store. The table pairs a page and its parameters with
 * the expected screen; pages that the feed doesn't know and links without their slug, id or query
 * have to leave the feed open.
 */
import { useNavigation } from '@react-navigation/native';
import { act } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/navigationRef';
import { renderScreen } from '@/core/navigation/renderScreen';
import type { AppNavigation } from '@/core/navigation/screens';
import { setUserProfile } from '@/core/store/cartSlice';
import { setDeepLinking } from '@/core/store/homeSlice';
import { store } from '@/core/store/store';

import { useFeedVisit } from './useFeedVisit';

function Feed() {
  useFeedVisit(useNavigation<AppNavigation>());
  return null;
}

async function follow(route: string, params: Record<string, unknown>) {
  // Has to come before rendering, so that timers started by the feed are fake ones and the three
  // seconds below pass at once.
  jest.useFakeTimers();
  store.dispatch(setUserProfile({ id: 7, profile_completed: true }));
  renderScreen({
    Feed,
    HorizontalFeed: null,
    ListComments: null,
    FeedSearch: null,
    PublicProfile: null,
    AskRecommendation: null,
    NameYourList: null,
    PostMediaScreen: null,
  });
  act(() => void store.dispatch(setDeepLinking({ route, params })));
  // The async variant lets promise callbacks run between timers, so steps that await something
  // before navigating are finished too.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  jest.useRealTimers();
  const { name, params: opened } = navigationRef.getCurrentRoute()!;
  // A link that has been used up leaves null in the store, so isLeft is false for it.
  return { name, params: opened, isLeft: store.getState().homeReducer.deepLinking !== null };
}

const slug = '12-best-vada-pav';

test.each([
  ['questions', { slug }, 'HorizontalFeed', { type: 'question', slug }],
  [
    'questions_comment',
    { slug },
    'HorizontalFeed',
    { type: 'question', slug, isSelectComment: true, shouldFocus: true },
  ],
  ['posts', { slug }, 'HorizontalFeed', { type: 'simple_post', slug }],
  ['posts_comment', { slug }, 'HorizontalFeed', { type: 'simple_post', slug, shouldFocus: true }],
  ['lists', { slug }, 'HorizontalFeed', { type: 'list', slug }],
  ['lists_comment', { slug }, 'ListComments', { type: 'list', slug, isSelectComment: true }],
  ['searchfeed', { query: 'vada pav' }, 'FeedSearch', { searchQuery: 'vada pav' }],
  ['profiles', { id: '31' }, 'PublicProfile', { userData: '31' }],
  ['create_recco', {}, 'AskRecommendation', undefined],
  ['create_list', {}, 'NameYourList', undefined],
  ['create_post', {}, 'PostMediaScreen', undefined],
  ['comments', { slug }, 'Feed', undefined],
  ['social_feeds', { userId: '31' }, 'Feed', undefined],
  // Half a link.
  ['posts', {}, 'Feed', undefined],
  ['profiles', {}, 'Feed', undefined],
  ['searchfeed', {}, 'Feed', undefined],
])('a link to %s with %j opens %s', async (page, more, name, params) => {
  // isLeft is expected to be false even where the feed stays open: a link to this tab is used up
  // although no screen came of it.
  expect(await follow('FeedTab', { page, ...more })).toEqual({ name, params, isLeft: false });
});

test('what a link wants from another tab is left to it', async () => {
  const target = { page: 'order_review' };
  expect(await follow('FoodTab', target)).toEqual({
    name: 'Feed',
    params: undefined,
    isLeft: true,
  });
});
