/*
 * Shows the order history as one long list, with status chips over it and a foot that tells of
 * loading, failure, emptiness or a missing sign-in. `useOrderHistory` owns the orders and the
 * chosen status; a press on a chip goes back to it through `select` and changes what the list
 * holds. Opening details and repeating an order are set up once here and handed to the cards, so
 * the cards share their state.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigation/screens';
import { useEndReached } from '@/core/paging/useEndReached';
import { askToSignIn } from '@/core/session/askToSignIn';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { LongList } from '@/platform/longList/LongList';
import type { LongListControls } from '@/platform/longList/types';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';
import { ZeroState } from '@/ui/frame/ZeroState';
import { ListFoot } from '@/ui/loader/ListFoot';
import { skeletonStyles } from '@/ui/skeletons/skeletonStyles';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { useOrderDetails } from '../useOrderDetails';
import { useRepeatOrder } from '../useRepeatOrder';
import { OrderListing, SOURCE } from './OrderListing';
import { StatusChips } from './StatusChips';
import { useOrderHistory } from './useOrderHistory';

/** Everything that the person has ordered, the latest first. */
export default function OrderHistoryScreen({ navigation }: ScreenProps<'OrderHistory'>) {
  // The page keeps clear of the top and sides alone, so the foot of the list adds the bottom inset
  // itself.
  const { bottom } = useSafeAreaInsets();
  const { list, isForGuest, filters, selected, select } = useOrderHistory();
  const endReached = useEndReached(list);
  const openDetails = useOrderDetails('OrderDetailsProfile');
  // The notice is drawn once, beside the list; the rest, `repeat` and `isRepeating`, is spread
  // into the cards.
  const { notice, ...again } = useRepeatOrder(SOURCE);

  // A list that begins anew begins at its top.
  const rows = useRef<LongListControls>(null);
  // The first id marks a new beginning. With 71 on top, a second page leaves it at 71 and the list
  // stays put; once 80 is on top, it scrolls up. An empty list gives undefined and no scrolling.
  const first = list.items[0]?.id;
  useEffect(() => {
    if (first !== undefined) rows.current?.scrollToTop();
  }, [first]);

  // While the filters are on their way their length is undefined, not 0, so the strip is there and
  // keeps its room. An empty array removes it, and so does a guest's view.
  return (
    <Page clearOf={TOP_AND_SIDES}>
      <NewCommonHeader title={strings.lblOrderHistory} backButton={navigation.goBack} />
      <DashBorder />
      {!isForGuest && filters?.length !== 0 && (
        <StatusChips names={filters} selected={selected} onSelect={select} />
      )}
      <LongList
        ref={rows}
        data={list.items}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <OrderListing
            key={item.id}
            navigation={navigation}
            order={item}
            openDetails={openDetails}
            {...again}
          />
        )}
        above={<View style={styles.above} />}
        below={
          <View style={{ paddingBottom: bottom }}>
            {isForGuest ? (
              <ZeroState
                title="Sign in to see your orders"
                subtitle=""
                actionLabel={strings.lblSignUpOrIn}
                onAction={() => askToSignIn(navigation)}
              />
            ) : (
              <ListFoot
                list={list}
                skeleton={<View style={[skeletonStyles.block, styles.skeleton]} />}
                empty={{ title: strings.lblOrderNotFound, subtitle: '' }}
              />
            )}
          </View>
        }
        onEndReachedThreshold={2}
        onEndReached={endReached}
      />
      {notice}
    </Page>
  );
}

const styles = StyleSheet.create({
  above: { height: fontRatio(8) },
  skeleton: { height: fontRatio(180), borderRadius: fontRatio(12) },
});
