import { CommonActions, useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigation/screens';
import { setDeepLinking } from '@/core/store/homeSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { stack } from '@/core/tables/routes';
import { ScreenStatusBar } from '@/ui/frame/ScreenStatusBar';
import { screenStyles } from '@/ui/loader/screenStyles';

import { Listing } from './parts/Listing';
import { watchForReviewTime } from './reviewPrompt';
import { usePushToken } from './usePushToken';

/** These tabs act on what was asked of them by themselves. */
const OTHER_TABS: readonly string[] = [stack.TAB_FEED, stack.TAB_PROFILE];

/** The first screen of the food tab: the restaurants around the active location. */
export default function HomeScreen({ navigation }: ScreenProps<'Home'>) {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const target = useAppSelector(({ homeReducer }) => homeReducer.deepLinking);
  const isUnserved = useAppSelector(
    ({ addressReducer }) => addressReducer.activeLocation[0]?.serviceable === false,
  );
  const [isShown, setIsShown] = useState(false);
  const isListing = isFocused && !target && !isUnserved;
  if (isListing && !isShown) setIsShown(true);

  usePushToken();
  useEffect(watchForReviewTime, []);

  useEffect(() => {
    if (isFocused && !target && isUnserved) navigation.navigate('ZeroStateListing');
  }, [isFocused, target, isUnserved, navigation]);

  useEffect(() => {
    if (!target) return;
    const { route, params } = target;
    if (!OTHER_TABS.includes(route)) dispatch(setDeepLinking(null));
    // A link to the food tab asks for this very screen.
    if (route !== stack.TAB_FOOD) navigation.dispatch(CommonActions.navigate(route, params));
    else if (params?.page === stack.HOME) navigation.navigate('Home');
  }, [target, dispatch, navigation]);

  return (
    <View style={[screenStyles.baseViewStyle, { paddingTop: top }]}>
      <ScreenStatusBar backgroundColor={colorPalette.white} />
      {isShown && <Listing />}
    </View>
  );
}
