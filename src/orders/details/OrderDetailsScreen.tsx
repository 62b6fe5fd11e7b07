/*
 * Shows one order from the route params and offers what its state allows: review, chat, invoice,
 * and either tracking or repeating. The order itself isn't loaded or refreshed here, so a review
 * sent meanwhile is learnt from the event bus. Invoice and repeat live in hooks that hand back
 * their action and what has to be drawn for it. Both report failure through one toast, which is
 * held back once the person has left the screen.
 */
import { Image } from 'expo-image';
import { useEffect, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { isSignedIn } from '@/auth/socialGate';
import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { AlertType, EVENT_KEYS } from '@/core/tables/enums';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { eventBus } from '@/core/util/eventBus';
import { showToastMessage } from '@/core/util/toast';
import { ReferralCard } from '@/rewards/ReferralCard';
import { Press } from '@/ui/buttons/Press';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { FloatingNotice } from '@/ui/frame/FloatingNotice';
import { Heading } from '@/ui/frame/Heading';
import { OnBackPress } from '@/ui/frame/OnBackPress';
import { Page } from '@/ui/frame/Page';
import { Loader } from '@/ui/loader/Loader';

import { askAboutOrder } from '../askAboutOrder';
import { beginReview } from '../beginReview';
import { isOver } from '../isOver';
import { ShareFeedback } from '../ShareFeedback';
import { useRepeatOrder } from '../useRepeatOrder';
import { OrderBill } from './OrderBill';
import { OrderHeader } from './OrderHeader';
import { OrderRoute } from './OrderRoute';
import { useInvoice } from './useInvoice';

/** One order as it was when the screen was opened: its way, its bill, and what can be done about it. */
export default function OrderDetailsScreen({
  navigation,
  route,
}: ScreenProps<'OrderDetails' | 'OrderDetailsProfile'>) {
  const { item: order, type } = route.params;
  // The id of the order last reviewed while this screen is mounted, as a text. It may be another
  // order's, so it is compared with this one before the question is hidden.
  const [reviewed, setReviewed] = useState<string>();
  const { isLoading, isRefused, downloadInvoice } = useInvoice(order.id);
  // repeat does its work only together with notice, which has to stay in the output below for its
  // message to be seen.
  const { repeat, notice } = useRepeatOrder('Order Details');
  // Both can be missing when the restaurant is gone. Without the id, neither the review nor
  // repeating is offered, but a running order can still be tracked.
  const { id: merchantId, name: merchantName } = order.restaurant_details;
  // Uses the same test as pressButton, so the label and the deed can't drift apart. Change the two
  // together.
  const buttonLabel = isOver(order) ? strings.btnRepeatThisOrder : strings.btnTrackOrder;

  // What eventBus.on returns serves as the cleanup of the effect. Ids arrive as numbers or texts,
  // so they are turned into texts: 71 and '71' are the same order.
  useEffect(
    () => eventBus.on(EVENT_KEYS.ORDER_REVIEW_SUBMITTED, (id) => setReviewed(String(id))),
    [],
  );

  // Shared by the arrow in the header and by OnBackPress, so both ways lead to the same page. With
  // the type 'reset' the screens in between are skipped, down to the first of the stack.
  const goBack = () => {
    if (type === 'reset') navigation.popToTop();
    else navigation.goBack();
  };

  const startChat = () => askAboutOrder(order.id, order.order_status, 'Order Summary');

  // An answer may come long after the press. The focus is checked at that moment, so no error
  // appears over a page that has nothing to do with it.
  const sayThatItFailed = () => {
    if (!navigation.isFocused()) return;
    showToastMessage({ type: AlertType.Error, message: strings.lblSomethingWent });
  };

  const openInvoice = async () => {
    // The sign-in check comes first and stops the rest: a person who isn't signed in causes
    // neither a request nor an error toast.
    if (isSignedIn(navigation) && !(await downloadInvoice())) sayThatItFailed();
  };

  const pressButton = async () => {
    void combinedEvents('button_clicked', {
      Button_source: 'Order Details Screen',
      Button_title: buttonLabel,
    });
    if (isOver(order)) {
      // Ids are compared with undefined, not by truth, so an id of 0 would count. A missing id
      // ends like a failed repeat, in the toast.
      const isDone = merchantId !== undefined && (await repeat(order.id, merchantId));
      if (!isDone) sayThatItFailed();
      return;
    }
    // Both routes show this component, and each has a tracking page of its own:
    // OrderDetailsProfile leads to OrderStatusNoMapProfile, OrderDetails to OrderStatusNoMap.
    const isInProfile = route.name === 'OrderDetailsProfile';
    navigation.navigate(isInProfile ? 'OrderStatusNoMapProfile' : 'OrderStatusNoMap', {
      isTrackOrder: true,
      orderId: order.id,
    });
  };

  // The footer goes only when the order is over and its restaurant unknown. Delivered with
  // restaurant 5 gives the repeat button, Accepted without a restaurant still gives tracking,
  // Delivered without one gives nothing.
  return (
    <Page>
      <OnBackPress goBack={goBack} />
      <OrderHeader order={order} onBack={goBack} onSupport={startChat} />
      <ScrollView contentContainerStyle={styles.content}>
        <ReferralCard source="Order Details" />
        <OrderRoute order={order} />
        {order.order_review_possible &&
          merchantId !== undefined &&
          reviewed !== String(order.id) && (
            <Section heading={strings.feedback}>
              <ShareFeedback
                ratingId={order.order_review_rating}
                onSelectRating={(rating) =>
                  beginReview(
                    navigation,
                    { ...order, merchant: { id: merchantId, name: merchantName } },
                    rating,
                    'Order details',
                  )
                }
              />
            </Section>
          )}
        {!!order.completed_time && (
          <Section heading={strings.lblStatus}>
            <View style={styles.status}>
              <Image
                source={
                  order.order_status === 'Cancelled'
                    ? imageRegistry.orderCancelCircleRed
                    : imageRegistry.orderCheckCircleGreen
                }
                style={styles.sign}
                contentFit="contain"
              />
              <Text style={[textStyles.strongBody, styles.time]}>{order.completed_time}</Text>
            </View>
          </Section>
        )}
        <Section
          heading={strings.lblBillDetails}
          action={
            order.download_invoice && (
              <Press hitSlop={8} onPress={() => void openInvoice()} style={styles.invoice}>
                <Text style={textStyles.link}>Download Invoice</Text>
              </Press>
            )
          }
        >
          <OrderBill order={order} />
        </Section>
      </ScrollView>
      {(merchantId !== undefined || !isOver(order)) && (
        <View style={styles.footer}>
          <PrimaryButton next label={buttonLabel} onPress={pressButton} />
        </View>
      )}
      {notice}
      <FloatingNotice text={isRefused ? strings.msgAllowStoragePermission : null} />
      <Loader loading={isLoading} />
    </Page>
  );
}

interface SectionProps {
  heading: string;
  /**
   * Stands at the right end of the heading row. False or undefined draws nothing, which lets a
   * caller pass a condition.
   */
  action?: ReactNode;
  children: ReactNode;
}

/**
 * Keeps the distance between heading and content the same for feedback, status and bill.
 */
const Section = ({ heading, action, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.heading}>
      <Heading heading={heading} />
      {action}
    </View>
    {children}
  </View>
);

/**
 * Has to stand above the styles, which read it while the module loads.
 */
const SIGN = fontRatio(18);

const styles = StyleSheet.create({
  content: { gap: fontRatio(24), padding: percentOfWidth(5) },
  section: { gap: fontRatio(12) },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  status: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(8) },
  sign: { width: SIGN, height: SIGN },
  time: { flex: 1 },
  invoice: {
    paddingVertical: fontRatio(5),
    paddingHorizontal: fontRatio(10),
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: fontRatio(6),
  },
  footer: {
    alignItems: 'center',
    paddingVertical: fontRatio(10),
    borderTopWidth: 1,
    borderTopColor: colorPalette.borderSilver,
  },
});
