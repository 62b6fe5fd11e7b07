import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { ScreenProps } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/store/hooks';
import type { Id } from '@/core/store/types';
import { reachability } from '@/platform/reachability/reachability';
import { useBriefly } from '@/ui/frame/useBriefly';

import type { OrderTrackingStatus } from '../trackingTypes';
import { useOrderDetails } from '../useOrderDetails';
import { fetchOrderStatus } from './fetchOrderStatus';
import { followOrder, type FollowedOrder, type TrackingWorld } from './followOrder';

const SPINS_FOR_MS = 2000;
const FRESH_FOR_MS = 10_000;

const world: TrackingWorld = {
  every(ms, action) {
    const timer = setInterval(action, ms);
    return () => clearInterval(timer);
  },
  reachability,
  fetchStatus: fetchOrderStatus,
};

/** The order that the screen was opened for, else the one that was paid last. */
function useOrderId({ params }: Pick<TrackingProps['route'], 'params'>): Id | undefined {
  const paid = useAppSelector(({ paymentReducer }) => paymentReducer.successObj?.order_id);
  // A session that ends forgets the payment, but not what this screen is about.
  const [last, setLast] = useState(paid);
  if (paid !== undefined && paid !== last) setLast(paid);
  return params?.isTrackOrder ? params.orderId : (paid ?? last);
}

/** What the backend said last about an order. */
export interface KnownOrder {
  orderId: Id;
  status: OrderTrackingStatus;
}

type TrackingProps = ScreenProps<'OrderStatusNoMap' | 'OrderStatusNoMapProfile'>;

/** The latest that is known of the screen's order, and the way on to its details. */
export function useOrderTracking({ navigation, route }: TrackingProps) {
  const orderId = useOrderId(route);
  const isFocused = useIsFocused();
  const followed = useRef<FollowedOrder>(null);
  const isLeaving = useRef(false);
  const isInProfile = route.name === 'OrderStatusNoMapProfile';
  const openDetails = useOrderDetails(isInProfile ? 'OrderDetailsProfile' : 'OrderDetails');
  const [latest, setLatest] = useState<KnownOrder>();
  /** The order about which the last question got no answer, or that there is none. */
  const [silence, setSilence] = useState<{ orderId: Id; isGone: boolean }>();
  const [isRefreshing, spin] = useBriefly(SPINS_FOR_MS);
  const [isJustRefreshed, tellFresh] = useBriefly(FRESH_FOR_MS);

  /** The backend says that the order is over with each answer, until somebody has left for its details. */
  const leave = useEffectEvent(async (id: Id) => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    await openDetails(id, 'reset');
    isLeaving.current = false;
  });

  useEffect(() => {
    if (orderId === undefined) return;
    const order = followOrder(
      orderId,
      {
        isInFront: () => navigation.isFocused(),
        onStatus: (status) => setLatest({ orderId, status }),
        onSilence: (isGone) => setSilence({ orderId, isGone }),
        onOver: (id) => void leave(id),
      },
      world,
    );
    followed.current = order;
    return () => {
      order.stop();
      followed.current = null;
    };
  }, [navigation, orderId]);

  useEffect(() => {
    if (isFocused) void followed.current?.ask();
  }, [isFocused, orderId]);

  /** Another order's news are none. */
  const known = latest?.orderId === orderId ? latest : undefined;
  const isAwaited = orderId !== undefined && !known;
  const reason = silence?.orderId !== orderId ? 'awaited' : silence?.isGone ? 'gone' : 'unanswered';
  return {
    known,
    /** What stands in place of the order. Perhaps there is none that nobody can tell about. */
    missing: isAwaited ? reason : null,
    isFocused,
    isRefreshing,
    isJustRefreshed,
    refresh() {
      spin();
      tellFresh();
      void followed.current?.ask();
    },
    openDetails,
  };
}
