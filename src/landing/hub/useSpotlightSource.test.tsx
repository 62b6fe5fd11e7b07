/*
 * Builds a small app of real navigators and checks which ways out of a restaurant's page clear the
 * order source in the store. Each case opens that page from the hub, sets a source, makes one move
 * and compares what is left.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { setOrderSource, type OrderSourceState } from '@/core/store/orderSourceSlice';
import { store } from '@/core/store/store';

import { useSpotlightSource } from './useSpotlightSource';

function Hub() {
  useSpotlightSource([{ id: 71014 }]);
  return null;
}
const Blank = () => null;
const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
/**
 * The hub stays mounted beneath the restaurant's page, so its listeners still hear the later
 * moves.
 */
const HomeTab = () => (
  <Stack.Navigator>
    <Stack.Screen name="Landing" component={Hub} />
    <Stack.Screen name="RestaurantInfo" component={Blank} />
    <Stack.Screen name="RestaurantsDetails" component={Blank} />
  </Stack.Navigator>
);
const App = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="HomeTab" component={HomeTab} />
    <Tabs.Screen name="FoodTab" component={Blank} />
  </Tabs.Navigator>
);

const spotlight: OrderSourceState = { id: 71014, type: 'Feed::QuestionRecommendation' };
/**
 * A source of another type: the hook must leave it alone even when the tab changes.
 */
const post: OrderSourceState = { id: 9, type: 'Feed::Post' };

test.each<[string, () => void, OrderSourceState, isOwed: boolean]>([
  ['opens the menu', () => navigate('RestaurantsDetails', {} as never), spotlight, true],
  ['has to sign in', () => navigate('Auth'), spotlight, true],
  ['goes back to the hub', () => navigationRef.goBack(), spotlight, false],
  ['goes to FOOD', () => navigate('FoodTab'), spotlight, false],
  ['goes to FOOD, and was led there by a post', () => navigate('FoodTab'), post, true],
])('who %s from the page of a restaurant in the spotlight', (_, go, source, isOwed) => {
  // "Auth" stands beside the tabs in the outer stack. Opening it takes the focus from the tab, yet
  // HomeTab remains the selected one, and so the source stays.
  render(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled>
      <Stack.Navigator>
        <Stack.Screen name="App" component={App} />
        <Stack.Screen name="Auth" component={Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigate('RestaurantInfo', {} as never));
  // Set only now that the hub is no longer in front, because the hub's focus clears a source of
  // its own.
  store.dispatch(setOrderSource(source));
  act(go);
  expect(store.getState().orderSourceReducer).toEqual(isOwed ? source : { id: null, type: null });
});
