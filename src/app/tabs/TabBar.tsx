/*
 * Draws the bar and decides what a press on it does. The plus only sets the flag that opens its
 * popup. A press on another tab first reports the badge if there is one, then updates what the
 * store knows of the feed, and navigates last. The badge, its spoken words and the reported event
 * all start from the same nudge status. Where the screen in front hides the bar, the popup goes
 * with it.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Image } from 'expo-image';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { setUserNudgeStatus } from '@/core/store/feedSlice';
import { setFeedMoveToTop, setPlusTabPopupVisible } from '@/core/store/homeSlice';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { imageRegistry } from '@/core/tables/images';
import { stack } from '@/core/tables/routes';
import { percentOfWidth } from '@/core/tables/windowShare';
import { cleverTap } from '@/platform/services/cleverTap';
import { mixpanel } from '@/platform/services/mixpanel';
import { Press } from '@/ui/buttons/Press';
import { lazyPart } from '@/ui/frame/lazyPart';

import { TAB_BAR_HEIGHT } from './AboveTabBar';
import { badgeType, badgeWords } from './badge';
import { FeedBadge } from './FeedBadge';
import { TabIcon, type TabWithIcon } from './TabIcon';

/**
 * The dynamic import keeps the popup's module out of what loads with the bar.
 */
const PlusTabPopup = lazyPart(() => import('./PlusTabPopup').then((file) => file.PlusTabPopup));

/** Only two of the services receive it, so it isn't in the table of events. */
const BADGE_EVENT = 'Bottom nav badge shown';

/** The tabs as analytics knows them. */
const pageSources: Record<string, string> = {
  [stack.TAB_HOME]: 'Home Tab',
  [stack.TAB_FOOD]: 'Food tab',
  [stack.CUSTOM_TAB]: 'Custom tab',
  [stack.TAB_FEED]: 'Social tab',
  [stack.TAB_PROFILE]: 'Profile tab',
};

export function TabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const nudge = useAppSelector(({ feedReducer }) => feedReducer.userNudgeStatus);
  const moveToTop = useAppSelector(({ homeReducer }) => homeReducer.feedMoveToTop);

  const focused = state.routes[state.index]!;
  const { tabBarStyle } = descriptors[focused.key]!.options;
  // This return has to stay below the hooks: the bar comes and goes between renders, and React
  // needs the same hooks in each one.
  if ((tabBarStyle as ViewStyle | undefined)?.display === 'none') return null;

  // Looked up by name because the home tab may be absent: the position is 2 with it and 1 without.
  const plusPosition = state.routeNames.indexOf(stack.CUSTOM_TAB);

  // Page_source is the tab that the user is on when pressing, not the one about to open. Without a
  // badge nothing is sent.
  function reportBadge() {
    const type = badgeType(nudge);
    if (!type) return;
    const properties = { Page_source: pageSources[focused.name] ?? '', Badge_type: type };
    mixpanel.track(BADGE_EVENT, properties);
    cleverTap.recordEvent(BADGE_EVENT, properties);
  }

  function openTab(name: string) {
    // Returns before navigating, so the tab in front stays there beneath the popup, and no badge
    // is reported.
    if (name === stack.CUSTOM_TAB) return dispatch(setPlusTabPopupVisible(true));
    reportBadge();
    // For the feed the flag is flipped, not set: a second press would otherwise leave the stored
    // value as it was, and nobody watching it would notice.
    if (name === focused.name) {
      if (name === stack.TAB_FEED) dispatch(setFeedMoveToTop(!moveToTop));
    } else if (focused.name === stack.TAB_FEED && nudge?.new_user) {
      // Somebody who leaves the feed is no longer new to it.
      dispatch(setUserNudgeStatus(null));
    }
    navigation.navigate(name);
  }

  // The cells share the width equally, so the middle of the plus lies at (position + 0.5) / count.
  // At position 2 of 5 that is 0.5, the middle of the window.
  return (
    <View style={[styles.bar, { paddingBottom: insets.bottom }]} accessibilityRole="tablist">
      {state.routes.map((route) => {
        const isFocused = route.key === focused.key;
        const label = descriptors[route.key]!.options.title ?? route.name;
        const isPlus = route.name === stack.CUSTOM_TAB;
        return (
          <Press
            key={route.key}
            accessibilityRole={isPlus ? 'button' : 'tab'}
            aria-selected={isPlus ? undefined : isFocused}
            accessibilityLabel={route.name === stack.TAB_FEED ? label + badgeWords(nudge) : label}
            style={styles.cell}
            onPress={() => openTab(route.name)}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
          >
            {isPlus ? (
              <Image source={imageRegistry.plusTab} style={styles.plus} />
            ) : (
              <>
                <TabIcon tab={route.name as TabWithIcon} focused={isFocused} />
                {route.name === stack.TAB_FEED && <FeedBadge status={nudge} />}
                <Text style={[styles.label, isFocused && styles.focusedLabel]}>{label}</Text>
              </>
            )}
          </Press>
        );
      })}
      <PlusTabPopup plusMiddle={(plusPosition + 0.5) / state.routes.length} />
    </View>
  );
}

/**
 * The bar lies over the screens and takes no room in their layout. Its height is TAB_BAR_HEIGHT
 * plus the bottom inset, the same sum that AboveTabBar leaves free, so the two must change
 * together.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    backgroundColor: colorPalette.pureWhite,
    boxShadow: '0 -2px 10px #00000014',
  },
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: TAB_BAR_HEIGHT,
  },
  plus: { width: fontRatio(52), height: fontRatio(52) },
  label: {
    fontFamily: fontFamilies.secondaryRegular,
    fontSize: fontRatio(10),
    letterSpacing: percentOfWidth(0.2),
    textAlign: 'center',
    color: colorPalette.darkBlack,
  },
  focusedLabel: { fontFamily: fontFamilies.secondaryExtraBold, color: colorPalette.eggPlant },
});
