/*
 * Mounts small stacks from createStack in a real navigation container and reads the routes out of
 * its state, so the history itself is checked and not just what is drawn. First come two stacks
 * side by side in tabs, then single stacks whose pages are told apart by post, comment or person.
 * Navigation runs within act, so that the state has settled before it is read.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { openProfile } from '@/core/navigation/openProfile';
import type { RouteName } from '@/core/navigation/routeParams';
import type { AppNavigation } from '@/core/navigation/screens';
import { navigateToRestaurantDetails } from '@/listings/navigateToRestaurantDetails';

import { createStack } from './createStack';

const named = (...names: string[]) =>
  names.map((name) => {
    const Page = () => <Text>{name}</Text>;
    return { name: name as RouteName, screen: Page };
  });
const Food = createStack(named('List', 'Menu', 'Cart'));
const Feed = createStack(named('Stories', 'Post'));
const Tabs = createBottomTabNavigator();

/**
 * The root state is that of the tabs, and each tab's route holds its stack's state once that is
 * mounted. Keys are left out, as they are generated.
 */
function routesOfTab(ref: { getRootState: () => unknown }, position: number) {
  const root = ref.getRootState() as {
    routes: { state?: { routes: { name: string; params?: object }[] } }[];
  };
  return root.routes[position]?.state?.routes.map(({ name, params }) => [name, params]);
}

test('navigating returns to open routes and finds those of a mounted sibling stack', async () => {
  const ref = createNavigationContainerRef<ParamListBase>();
  // With lazy off, FeedTab is mounted before anybody goes there. Navigating by name alone finds a
  // route in another tab only if its stack is mounted, and navigationInChildEnabled allows that
  // search.
  render(
    <NavigationContainer ref={ref} navigationInChildEnabled>
      <Tabs.Navigator screenOptions={{ headerShown: false, lazy: false }}>
        <Tabs.Screen name="FoodTab">{() => <Food />}</Tabs.Screen>
        <Tabs.Screen name="FeedTab">{() => <Feed />}</Tabs.Screen>
      </Tabs.Navigator>
    </NavigationContainer>,
  );
  await screen.findByText('List');

  act(() => ref.navigate('Menu', { id: 1 }));
  act(() => ref.navigate('Cart'));
  // Menu lies below Cart, so this returns to it: Cart comes off and the params become those of the
  // second call.
  act(() => ref.navigate('Menu', { id: 2 }));
  expect(routesOfTab(ref, 0)).toEqual([
    ['List', undefined],
    ['Menu', { id: 2 }],
  ]);

  act(() => ref.navigate('Post', { slug: 'chai' }));
  expect(ref.getCurrentRoute()).toMatchObject({ name: 'Post', params: { slug: 'chai' } });
  expect(routesOfTab(ref, 0)).toHaveLength(2);
});

function openPages() {
  const ref = createNavigationContainerRef<ParamListBase>();
  const Empty = () => null;
  // These have to be real route names, since createStack finds by name how to tell pages apart.
  const screens: RouteName[] = ['Feed', 'HorizontalFeed', 'SingleComment', 'PublicProfile'];
  const Posts = createStack(screens.map((name) => ({ name, screen: Empty })));
  render(
    <NavigationContainer ref={ref}>
      <Posts />
    </NavigationContainer>,
  );
  // A page appears as the first value of its params, such as 'dosa' for { slug: 'dosa' }, or by
  // its name if it has none.
  const shown = () =>
    ref
      .getRootState()
      ?.routes.map(({ name, params = {} }) => Object.values(params as object)[0] ?? name);
  return { ref, shown };
}

test('a post opened from another post is a page of its own, and is returned to', () => {
  const { ref, shown } = openPages();
  const open = (slug: string) => act(() => ref.navigate('HorizontalFeed', { slug }));
  open('dosa');
  act(() => ref.navigate('PublicProfile'));
  open('idli');
  expect(shown()).toEqual(['Feed', 'dosa', 'PublicProfile', 'idli']);
  open('dosa');
  expect(shown()).toEqual(['Feed', 'dosa']);
});

test('a comment opened from its author’s profile doesn’t show an earlier one', () => {
  const { ref, shown } = openPages();
  act(() => ref.navigate('SingleComment', { commentData: { id: 1 } }));
  act(() => openProfile(ref as unknown as AppNavigation, 31));
  act(() => ref.navigate('SingleComment', { commentData: { id: 2 } }));
  expect(shown()).toEqual(['Feed', { id: 1 }, 31, { id: 2 }]);
});

test('back from somebody’s profile is the profile that led there', () => {
  const { ref, shown } = openPages();
  const open = (id: number | string) => act(() => openProfile(ref as unknown as AppNavigation, id));
  open(31);
  open(32);
  // A name that is pressed twice.
  open('32');
  // As ids, 32 and '32' are the same text, so no third profile is added. The page takes the params
  // of the last call, hence the text in the list.
  expect(shown()).toEqual(['Feed', 31, '32']);
  act(() => ref.goBack());
  expect(shown()).toEqual(['Feed', 31]);
});

test('a restaurant that is pressed twice opens once, and again from a page of its own', () => {
  const pages: AppNavigation[] = [];
  const Place = ({ navigation }: { navigation: AppNavigation }) => {
    useEffect(() => void pages.push(navigation), [navigation]);
    return null;
  };
  const ref = createNavigationContainerRef<ParamListBase>();
  const Places = createStack([{ name: 'RestaurantInfo', screen: Place }]);
  render(
    <NavigationContainer ref={ref}>
      <Places />
    </NavigationContainer>,
  );
  const press = (restaurantId: number) => () =>
    navigateToRestaurantDetails(pages.at(-1)!, { restaurantId });
  const count = () => ref.getRootState()?.routes.length;

  // Which page presses is decided at the call. Both calls in the burst come from the first page,
  // as the second hasn't rendered yet, so the repeat is dropped. The press after that comes from
  // the page on top and adds a third.
  const open = press(12);
  act(() => {
    open();
    open();
  });
  expect(count()).toBe(2);
  act(press(12));
  expect(count()).toBe(3);
});
