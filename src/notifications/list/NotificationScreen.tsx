/*
 * Shows the notification history as a long list with a header, and beneath the rows either a
 * sign-in prompt, a button for more, or the state of loading. The list and the marking come from
 * `useNotifications`; this screen adds the handling of a press. A press is logged, then the item
 * is marked as read and its page opened, both in a deferred step.
 */
import { useRef } from 'react';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { afterInteractions } from '@/core/afterInteractions';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { askToSignIn } from '@/core/session/askToSignIn';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { LongList } from '@/platform/longList/LongList';
import { Press } from '@/ui/buttons/Press';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';
import { useWhenStale } from '@/ui/frame/useWhenStale';
import { ZeroState } from '@/ui/frame/ZeroState';
import { ListFoot } from '@/ui/loader/ListFoot';
import { LoadMoreFooter } from '@/ui/loader/LoadMoreFooter';
import { PeopleSearchItemSkelton } from '@/ui/skeletons/PeopleSearchItemSkelton';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { openNotification } from '../openNotification';
import type { NotificationHistoryItem } from '../types';
import { NotificationRow } from './NotificationRow';
import { useNotifications } from './useNotifications';

/**
 * What the foot shows for a list that has loaded without any items.
 */
const nothing = { title: 'No new notification', subtitle: '' };

/** What has happened to who uses the app. A press reads a notification and opens what it is about. */
export default function NotificationScreen({ navigation }: ScreenProps<'NotificationScreen'>) {
  const { bottom } = useSafeAreaInsets();
  const { list, isForGuest, read, readAll } = useNotifications();
  const { items, loading, failed, hasNextPage, loadNext } = list;
  // A ref, not state: a second press must see the change at once, without waiting for a render.
  const isOpening = useRef(false);
  useWhenStale(() => void list.renew());

  function open(item: NotificationHistoryItem): void {
    const { notification_data: about } = item;
    // An item without data is neither opened nor marked. The flag covers the time until the
    // deferred step has run; from then on the focus check stops further presses, as the opened
    // page covers the list.
    if (!about || isOpening.current || !navigation.isFocused()) return;
    isOpening.current = true;
    void combinedEvents('in_app_notification_clicked', {
      'Notification type': about.notification_type,
      'Notification id': about.notifiable_id,
    });
    afterInteractions(() => {
      isOpening.current = false;
      // Marking isn't awaited, so a slow or failing request doesn't hold up the page. Focus is
      // checked anew because the person may have left since the press; the item then still counts
      // as read, but nothing opens over the place they went to.
      void read(item);
      if (navigation.isFocused()) openNotification(navigation, about);
    });
  }

  // The button needs rows above it, a next page and no failure. With 10 items and a next page that
  // failed to load, `ListFoot` takes its place, as it does for the first load, an empty list and
  // the end.
  const foot =
    items.length > 0 && hasNextPage && !failed ? (
      <LoadMoreFooter
        hasNextPage
        isLoadingMore={loading === 'next'}
        loadMore={() => void loadNext()}
      />
    ) : (
      <ListFoot
        list={list}
        skeleton={<PeopleSearchItemSkelton />}
        firstSkeletons={8}
        empty={nothing}
      />
    );

  // The page keeps clear of the top and sides only, so the space below the last row adds the
  // bottom inset itself, plus a margin.
  return (
    <Page clearOf={TOP_AND_SIDES}>
      <NewCommonHeader
        title={strings.lblNotifications}
        backButton={navigation.goBack}
        rightComponent={
          items.length > 0 && (
            <Press hitSlop={14} onPress={readAll}>
              <Text style={textStyles.link}>MARK ALL AS READ</Text>
            </Press>
          )
        }
      />
      <DashBorder />
      <LongList
        data={items}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <NotificationRow item={item} onPress={() => open(item)} />}
        below={
          <View style={{ paddingBottom: bottom + fontRatio(16) }}>
            {isForGuest ? (
              <ZeroState
                title="Sign in to see your notifications"
                subtitle=""
                actionLabel={strings.lblSignUpOrIn}
                onAction={() => askToSignIn(navigation)}
              />
            ) : (
              foot
            )}
          </View>
        }
      />
    </Page>
  );
}
