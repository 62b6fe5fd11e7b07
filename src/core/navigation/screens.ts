import type { NavigationProp, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import type { RouteName, RouteParamList } from './routeParams';

/** What a screen gets from the stack that shows it. */
export interface ScreenProps<Name extends RouteName> {
  navigation: NativeStackNavigationProp<RouteParamList, Name>;
  route: RouteProp<RouteParamList, Name>;
}

/** The navigation as parts and hooks see it, whatever screen they stand on. */
export type AppNavigation = NavigationProp<RouteParamList>;

/** The screens that a feature brings, by route name. `app/` builds every stack from these tables. */
export type ScreenTable = {
  // Each screen knows its own parameters; the tables only need that it is a component.
  [Name in RouteName]?: ComponentType<any>;
};
