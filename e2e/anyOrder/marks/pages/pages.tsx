/*
 * Mounts whichever pages are named in the watched list `open`, on the real store, with a
 * navigation that goes nowhere. `renderPages` is called once; from then on `pages` changes the
 * list, and `Open` mounts and unmounts to match.
 */
import { NavigationContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { store } from '@/core/store/store';
import { createWatched, useWatched } from '@/platform/watched';

import { BeenToPage, HeartsPage, ListsPage, OwnPage, WishlistPage } from './ownPages';
import type { Subjects } from './page';
import { AuthorPage, FriendsPage, PeoplePage } from './peoplePages';
import { PostPage, QuestionCard, QuestionPage } from './postPages';

/**
 * The keys are also the names under which the pages tell things through `usePage`.
 */
const PAGES: Record<string, ComponentType<Subjects>> = {
  author: AuthorPage,
  people: PeoplePage,
  friends: FriendsPage,
  post: PostPage,
  question: QuestionPage,
  card: QuestionCard,
  wishlist: WishlistPage,
  'been to': BeenToPage,
  own: OwnPage,
  lists: ListsPage,
  hearts: HeartsPage,
};
export const PAGE_NAMES = Object.keys(PAGES);

/** With the number of the visit: who comes back finds a new page. */
const open = createWatched<readonly { page: string; visit: number }[]>([]);
/**
 * Never set back: a page closed and opened again between two drawings still gets another key, so
 * React mounts it afresh instead of keeping its state.
 */
let visits = 0;

/**
 * `open` doesn't look whether the page is open already. Callers ask `isOpen` or close all first,
 * as two of one name would share one entry in `shown`.
 */
export const pages = {
  isOpen: (name: string) => open.current().some(({ page }) => page === name),
  open: (page: string) => open.put([...open.current(), { page, visit: (visits += 1) }]),
  close: (name: string) => open.put(open.current().filter(({ page }) => page !== name)),
  closeAll: () => open.put([]),
};

const navigation = {
  navigate: () => undefined,
  isFocused: () => true,
  addListener: () => () => undefined,
};

/** Pages as they run in the app, with all that they do and nothing of what they draw. */
export function renderPages(subjects: Subjects): void {
  const Open = () =>
    useWatched(open).map(({ page, visit }) => {
      const Page = PAGES[page]!;
      return <Page key={visit} {...subjects} />;
    });
  render(
    <Provider store={store}>
      <NavigationContext.Provider value={navigation as never}>
        <Open />
      </NavigationContext.Provider>
    </Provider>,
  );
}
