/*
 * Lays out the tracking page: a header, a hint about pictures, and below them either the order or
 * the reason why there is none. The hook does the asking; this component turns its results into
 * views and decides where back leads, for the header, the system's back button and the notice of
 * an unknown order alike. The content is keyed by the order's id, so another order starts with
 * fresh state.
 */
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { onBackButton } from '@/platform/backButton/backButton';
import { Error500View } from '@/ui/frame/Error500View';
import { Gone } from '@/ui/frame/Gone';
import { Page, TOP_AND_SIDES } from '@/ui/frame/Page';

import { NudgeMealPictures } from './NudgeMealPictures';
import { TrackingContent } from './TrackingContent';
import { TrackingHeader } from './TrackingHeader';
import { useOrderTracking } from './useOrderTracking';

type Props = ScreenProps<'OrderStatusNoMap' | 'OrderStatusNoMapProfile'>;

/** Follows an order from the kitchen to the door. */
export default function OrderTracking({ navigation, route }: Props) {
  const { known, missing, isJustRefreshed, ...tracking } = useOrderTracking({
    navigation,
    route,
  });
  const status = known?.status;
  const stageDetails = status?.current_order_status.stage_details;

  /** Whether the confirmation of the payment led here. */
  const isNewOrder = () => {
    // Looks at the screen right below this one. With Home, OrderConfirmation and this screen that
    // is the confirmation; as the first screen, index -1 gives undefined and the answer is no.
    const { routes } = navigation.getState();
    const below = routes[routes.findIndex(({ key }) => key === route.key) - 1];
    return below?.name === 'OrderConfirmation';
  };

  const goBack = () => {
    // The screen stays mounted under others and still hears the back button. False says that it
    // did nothing with the press.
    if (!navigation.isFocused()) return false;
    // One step back would show the confirmation of a payment that is over, so the whole stack is
    // left.
    if (isNewOrder()) navigation.popToTop();
    else navigation.goBack();
    return true;
  };
  // Reads the current route and navigation at each press, though the effect below subscribes only
  // once.
  const meetBackButton = useEffectEvent(goBack);
  useEffect(() => onBackButton(() => meetBackButton()), []);

  return (
    <Page color={colorPalette.eggPlant} clearOf={TOP_AND_SIDES}>
      <TrackingHeader
        status={status?.overall_status}
        isJustRefreshed={isJustRefreshed}
        onRefresh={tracking.refresh}
        onBack={goBack}
      />
      {stageDetails && <NudgeMealPictures stageDetails={stageDetails} />}
      <View style={styles.content}>
        {missing === 'gone' && (
          <Gone
            title="We can’t find this order."
            subtitle="All that you have ordered is in your order history."
            onLeave={goBack}
          />
        )}
        {missing === 'unanswered' && (
          <Error500View
            isServerError={false}
            refreshing={tracking.isRefreshing}
            onRefresh={tracking.refresh}
          />
        )}
        {missing === 'awaited' && (
          <ActivityIndicator
            accessibilityLabel="Loading"
            color={colorPalette.eggPlant}
            style={styles.wait}
          />
        )}
        {known && (
          <TrackingContent key={known.orderId} {...known} {...tracking} isNewOrder={isNewOrder()} />
        )}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, backgroundColor: colorPalette.pureWhite },
  wait: { flex: 1 },
});
