/*
 * Shows the signed-in person's profile from the store, with a bar, a header, tabbed entries and a
 * share sheet. The route's parameters choose the filter and the first tab, and `useProfileEntries`
 * supplies the list that the page draws and this screen updates. New posts and a return to the
 * screen both fetch the profile again; a new post is put into the list directly, while a return
 * renews the list. The bar has a compact form, which depends on how the screen was reached and on
 * scrolling.
 */
import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { useUnreadCount } from '@/core/session/useUnreadCount';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { resetOrderSource } from '@/core/store/orderSourceSlice';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { startingWith, useNewPosts } from '@/feed/useNewPosts';
import { BackButton } from '@/ui/buttons/BackButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { Badge } from '@/ui/frame/Badge';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';
import { useReturn } from '@/ui/frame/useReturn';

import type { ProfileEntry } from './api';
import { fetchOwnProfile } from './fetchOwnProfile';
import { EmptyView } from './page/EmptyView';
import { Lists } from './page/Lists';
import { ProfileBar } from './page/ProfileBar';
import { ProfileEntries } from './page/ProfileEntries';
import { ProfileShare } from './page/ProfileShare';
import { useFollowLink } from './page/useFollowLink';
import { useFreshProfile } from './page/useFreshProfile';
import { useProfileEntries } from './page/useProfileEntries';
import { UserProfileHeaderView } from './page/UserProfileHeaderView';
import { reportProfileShared } from './profileEvents';
import { ownRules } from './profileRules';

/** A place of one's own. For who has a complete profile: the gate sees to that. */
export default function OwnProfileScreen({ navigation, route }: ScreenProps<'OwnProfile'>) {
  // Opened without parameters, the screen shows the posts that the person wrote.
  const { isFromNotification = false, filterTab = 'posted_by_user', postType } = route.params ?? {};
  const dispatch = useAppDispatch();
  const profile = useAppSelector(({ cartReducer }) => cartReducer.userProfile);
  const unread = useUnreadCount();
  /** Of another screen, such as a list of people. */
  const isOnTop = useNavigationState(({ routes }) => routes[0]?.key !== route.key);
  // Set by the entries through `onCompact`, and only one of three reasons for the compact bar.
  const [isScrolled, setIsScrolled] = useState(false);
  const [isShared, setIsShared] = useState(false);
  useFreshProfile(filterTab);
  useFollowLink(navigation);
  // The inner function is the effect's cleanup, so the order source is reset when the screen is
  // unmounted, not when it opens.
  useEffect(() => () => void dispatch(resetOrderSource()), [dispatch]);

  // The hook runs even without a profile, because the early return has to stand after all hooks.
  const entries = useProfileEntries(ownRules, {
    userId: profile?.id ?? '',
    filter: filterTab,
    firstTab: postType,
  });
  const { tab, list } = entries;
  // The profile is fetched for a new post of whatever type, but the list changes only if it shows
  // written posts and the tab has the same type. A new post of another type leaves the open tab as
  // it is.
  useNewPosts(({ slug, post_type }) => {
    void fetchOwnProfile();
    if (filterTab !== 'posted_by_user' || post_type !== tab) return;
    // Works on the entries known at that moment, so the new post appears without loading the list
    // again.
    list.change((known) => startingWith<ProfileEntry>(slug, known));
  });
  // Whoever comes back may have followed somebody, written a post or deleted a list.
  useReturn(useIsFocused(), () => {
    // Neither call is awaited: the profile and the list are brought up to date independently, and
    // neither holds up the other.
    void fetchOwnProfile();
    void list.renew();
  });

  // Signed out: the gate is about to show something else.
  if (!profile) return null;
  // A profile may lack a name; the parts below then get an empty text in its place.
  const own = { ...profile, name: profile.name ?? '' };
  // The event counts the opening of the share sheet, whether or not anything is sent from it.
  const share = () => {
    reportProfileShared();
    setIsShared(true);
  };
  // Any one reason is enough. Compact, the bar shows the name and a back button; otherwise it has
  // no name and the bell with the unread count. Scrolling back up does not bring the bell back on
  // a screen that was opened from a notification or over another.
  const isCompact = isFromNotification || isOnTop || isScrolled;

  return (
    <Page color={colorPalette.palePurple} clearOf={TOP_AND_SIDES}>
      <ProfileBar
        name={isCompact ? own.name : undefined}
        onShare={share}
        more={
          <IconButton
            label="Menu"
            icon={imageRegistry.hamburgerHome}
            size={fontRatio(32)}
            onPress={() => navigation.navigate('SideBar')}
          />
        }
      >
        {isCompact ? (
          <BackButton onPress={navigation.goBack} />
        ) : (
          <View>
            <IconButton
              label={unread > 0 ? `Notifications, ${unread} unread` : 'Notifications'}
              icon={imageRegistry.notificationBellIco2}
              size={fontRatio(32)}
              onPress={() => navigation.navigate('NotificationScreen')}
            />
            <Badge count={unread} style={styles.badge} />
          </View>
        )}
      </ProfileBar>
      <ProfileEntries
        rules={ownRules}
        entries={entries}
        header={<UserProfileHeaderView profileData={own} />}
        lists={<Lists isSelfProfile userId={own.id} data={own} />}
        empty={(tab) => <EmptyView activeFilter={filterTab} selectedPostType={tab} />}
        onCompact={setIsScrolled}
      />
      <ProfileShare profile={own} isOpen={isShared} onClose={() => setIsShared(false)} />
    </Page>
  );
}

/**
 * The badge overlaps the bell, and without `pointerEvents: 'none'` it would catch presses meant
 * for the button beneath.
 */
const styles = StyleSheet.create({
  badge: { position: 'absolute', top: fontRatio(3), right: fontRatio(3), pointerEvents: 'none' },
});
