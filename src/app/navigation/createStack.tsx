import type {
  NavigationAction,
  ParamListBase,
  Router,
  StackNavigationState,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType, ReactElement } from 'react';

import type { RouteName } from '@/core/navigation/routeParams';
import { stackLayout } from '@/platform/transitions/stackLayout';
import { ScreenBoundary } from '@/ui/frame/ScreenBoundary';

import { AboveTabBar } from '../tabs/AboveTabBar';
import { screenFor } from './screenFor';

type State = StackNavigationState<ParamListBase>;

/** The second press of a burst: a page below asks for the very one that lies on top already. */
function isOnTop({ routes }: State, { type, source, payload }: NavigationAction): boolean {
  if (type !== 'PUSH' || !routes.slice(0, -1).some(({ key }) => key === source)) return false;
  const { name, params } = routes.at(-1)!;
  const wanted = payload as { name?: string; params?: object };
  return name === wanted.name && JSON.stringify(params) === JSON.stringify(wanted.params);
}

/**
 * A screen that opens a route which is already in its stack expects to return to it. The library
 * pushes a second copy unless a call asks for the return, so the stack asks on behalf of all.
 */
function returnToOpenRoutes<Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction: (state, action, options) =>
      isOnTop(state, action)
        ? state
        : original.getStateForAction(
            state,
            action.type === 'NAVIGATE'
              ? { ...action, payload: { ...action.payload, pop: true } }
              : action,
            options,
          ),
  };
}

type Identify = (route: { params?: any }) => string | undefined;
const postOf: Identify = ({ params }) => params?.slug;
const searchOf: Identify = ({ params }) => params?.tagData ?? params?.searchQuery;
// Some who open a person's pages know the id as a number, others as text.
const asText = (id: unknown) => (id == null ? undefined : String(id));
const personOf: Identify = ({ params }) => asText(params?.userData);
const ownerOf: Identify = ({ params }) => asText(params?.userId);
const commentOf: Identify = ({ params }) => asText(params?.commentData?.id);

/**
 * A post opened from another one, say by a tag in it, is a page of its own, and so are the search for
 * that tag, what people say about a list, each person's profile and the lists and comments there.
 */
const PAGES_OF_THEIR_OWN: Partial<Record<RouteName, Identify>> = {
  HorizontalFeed: postOf,
  PostDetails: postOf,
  SingleFeed: postOf,
  ListComments: postOf,
  SingleComment: commentOf,
  FeedSearch: searchOf,
  PublicProfile: personOf,
  BeenTo: ownerOf,
  Wishlist: ownerOf,
  CuratedList: ownerOf,
};

export interface StackRoute {
  name: RouteName;
  options?: NativeStackNavigationOptions;
  initialParams?: object;
  /** Of the app itself, such as a navigator inside this one. The others come from the features. */
  screen?: ComponentType<any>;
}

interface StackStart {
  initial?: RouteName;
  /** For the screen on which the stack starts. */
  params?: object;
  /** Screens that leave room for the tab bar. */
  aboveTabBar?: readonly string[];
}

/** A stack without header bars, built from a list of route names. */
export function createStack(routes: readonly StackRoute[]) {
  const Stack = createNativeStackNavigator<ParamListBase>();

  return function AppStack({ initial, params, aboveTabBar }: StackStart): ReactElement {
    return (
      <Stack.Navigator
        initialRouteName={initial}
        layout={stackLayout}
        screenLayout={({ route, children }) => {
          const screen = <ScreenBoundary>{children}</ScreenBoundary>;
          return aboveTabBar?.includes(route.name) ? <AboveTabBar>{screen}</AboveTabBar> : screen;
        }}
        screenOptions={{ headerShown: false, animation: 'slide_from_right' }}
        UNSTABLE_router={returnToOpenRoutes}
      >
        {routes.map(({ name, options, initialParams, screen }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={screen ?? screenFor(name)}
            options={options}
            getId={PAGES_OF_THEIR_OWN[name]}
            initialParams={name === initial ? { ...initialParams, ...params } : initialParams}
          />
        ))}
      </Stack.Navigator>
    );
  };
}
