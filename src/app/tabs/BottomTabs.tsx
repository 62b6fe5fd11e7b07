/*
 * Sets up the tab navigator and decides how long the screens of each tab live. Tabs that use
 * CommonStack directly stay mounted once visited, while the two wrapped ones lose their screens
 * when left. The home tab exists only while the store says so, so the positions of the other tabs
 * shift by one with it. Each focus of a tab runs fetchMissing.
 */
import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useNavigationState, usePreventRemoveContext, useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';

import { useAppSelector } from '@/core/store/hooks';
import { stack } from '@/core/tables/routes';
import { strings } from '@/core/tables/strings';

import { CommonStack, ProfileStack } from '../navigation/tabStacks';
import { fetchMissing } from './fetchMissing';
import { SaveOverTabs } from './SaveOverTabs';
import { TabBar } from './TabBar';
import { tabBarStyle } from './tabBarStyle';
import { useDeepLinkHandOver } from './useDeepLinkHandOver';
import { useNews } from './useNews';
import { usePushToken } from './usePushToken';

const Tabs = createBottomTabNavigator();

/**
 * A tab that starts afresh at each visit: its screens go when the user opens another tab. They stay
 * while something lies over the tabs, as the sign-in does, and while something half-written is there.
 */
const freshAtEachVisit = (Screen: ComponentType) =>
  function FreshTab() {
    // This is the tab's own route, so its key can be looked up among the routes of the tab
    // navigator.
    const { key } = useRoute();
    // Selecting a boolean keeps re-renders to the moments when this tab comes to the front or
    // leaves it.
    const isInFront = useNavigationState(({ index, routes }) => routes[index]?.key === key);
    // A screen nested in the tab that prevents its removal also marks the tab's own key here.
    const { preventedRoutes } = usePreventRemoveContext();
    return (isInFront || preventedRoutes[key]) && <Screen />;
  };

/**
 * Wrapped once, outside any render: a wrapper made while rendering would be a new component type
 * each time and would remount the tab.
 */
const FeedTab = freshAtEachVisit(CommonStack);
const ProfileTab = freshAtEachVisit(ProfileStack);

/**
 * The navigator calls this as a plain function, so TabBar, which uses hooks, is returned as an
 * element.
 */
const renderTabBar = (props: BottomTabBarProps) => <TabBar {...props} />;

/** The main app: four tabs with histories of their own, and "+", which opens a pop-up instead. */
export function BottomTabs() {
  const hasHomeTab = useAppSelector(({ cartReducer }) => cartReducer.favOnboarding.homeTabVisible);
  useDeepLinkHandOver();
  useNews();
  usePushToken();

  return (
    <>
      <Tabs.Navigator
        tabBar={renderTabBar}
        backBehavior="history"
        safeAreaInsets={{ bottom: 0 }}
        screenListeners={{ focus: fetchMissing }}
        screenOptions={({ route }) => ({
          headerShown: false,
          lazy: true,
          tabBarStyle: tabBarStyle(route),
        })}
      >
        {hasHomeTab && (
          <Tabs.Screen
            name={stack.TAB_HOME}
            component={CommonStack}
            options={{ title: strings.lblHomeTab }}
          />
        )}
        <Tabs.Screen
          name={stack.TAB_FOOD}
          component={CommonStack}
          options={{ title: strings.lblFood }}
        />
        <Tabs.Screen
          name={stack.CUSTOM_TAB}
          component={CommonStack}
          options={{ title: 'Create' }}
        />
        <Tabs.Screen
          name={stack.TAB_FEED}
          component={FeedTab}
          options={{ title: strings.lblFeed }}
        />
        <Tabs.Screen
          name={stack.TAB_PROFILE}
          component={ProfileTab}
          options={{ title: strings.lblProfile }}
        />
      </Tabs.Navigator>
      <SaveOverTabs />
    </>
  );
}
