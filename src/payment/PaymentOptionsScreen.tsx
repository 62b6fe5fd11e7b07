/*
 * Puts together the page on which the cart is paid: the list of methods, the button below it, and
 * the forms, popups and covers on top. usePayment runs the payment and tells its progress as
 * stage, which decides what is laid over the list, while presses are handed back to it. The chosen
 * method is kept outside this component, written by choosePaymentMethod and read through
 * useSelection. Only the open form is state of the page itself.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView } from 'react-native';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import type { ScreenProps } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/store/hooks';
import type { SavedPaymentMethod, SelectedPaymentMethod } from '@/core/store/paymentTypes';
import { strings } from '@/core/tables/strings';
import { rupees } from '@/core/text/rupees';
import { Page } from '@/ui/frame/Page';

import { choosePaymentMethod } from './choosePaymentMethod';
import { isEntryDown } from './downtime';
import { AddCard } from './forms/AddCard';
import { AddCVV } from './forms/AddCVV';
import { AddUPI } from './forms/AddUPI';
import { AddressSection } from './methods/AddressSection';
import { BankCards } from './methods/BankCards';
import { CODMethod } from './methods/CODMethod';
import { HeaderSection } from './methods/HeaderSection';
import { Netbanking } from './methods/Netbanking';
import { OtherMethods } from './methods/OtherMethods';
import { PreferredMethods } from './methods/PreferredMethods';
import { UPIs } from './methods/UPIs';
import { useSelection } from './methods/useSelection';
import { Wallets } from './methods/Wallets';
import { PaymentFooter } from './PaymentFooter';
import { usePayment } from './usePayment';
import { usePaymentMethods } from './usePaymentMethods';
import { CODConfirmation } from './waiting/CODConfirmation';
import { PaymentCover } from './waiting/PaymentCover';
import { PaymentNotVerified } from './waiting/PaymentNotVerified';
import { WaitPopup } from './waiting/WaitPopup';

/** All ways to pay for the cart. */
export default function PaymentOptions(props: ScreenProps<'PaymentOptions'>) {
  const { navigation } = props;
  const { run, stage, proceedToPaymentPress, payWithApp, giveUp } = usePayment(props);
  // Needs giveUp from the hook above, so the two can't change places.
  const { isLoading, installed, remembered } = usePaymentMethods((why) => void giveUp(why));
  const { selection, downtime } = useSelection();
  // One value for all the forms, so no two can be open at once. The words open the forms for a new
  // card or UPI id; a saved method, being an object, opens the CVV form for that method.
  const [form, setForm] = useState<'card' | 'upi' | SavedPaymentMethod | null>(null);
  const cart = useAppSelector(({ cartReducer }) => cartReducer.cart);
  // Undefined as long as there is no key, and the list asks for exactly true, so cash isn't
  // offered until the key says so.
  const offersCash = useAppSelector(
    ({ paymentReducer }) => paymentReducer.paymentGatewayKey?.offline_payment_available,
  );

  // As an effect event it sees the latest stage without the effect depending on it. Otherwise the
  // step out of "verifying" would report an unchanged selection.
  const reportMethod = useEffectEvent(() => {
    // What a payment does to the selection is nobody's choice.
    if (stage.step === 'verifying') return;
    void combinedEvents('payment_method_updated', {
      Payment_method: selection.method,
      Selection_type: 'Manual',
      Update_type: 'Edit',
    });
  });
  // Runs on mount too, so the method that is selected when the page opens is reported as well.
  useEffect(() => reportMethod(), [selection]);

  const closeForm = () => setForm(null);
  // Shared by the forms: what they hand over becomes the selection, and paying is left to the
  // button in the footer.
  const choose = (method: SelectedPaymentMethod) => {
    closeForm();
    choosePaymentMethod(method);
  };

  const isCash = selection.method === 'cash_on_delivery';
  // The button is off without a method, while the chosen one is down, and in any step but "ready",
  // so no second payment starts during the first. It hands over the same cart that its label
  // shows: with a gross_amount of 450 it names ₹450 and passes on that total. "begun" and
  // "verifying" share one PaymentCover, which stays mounted when the stage goes from one to the
  // other.
  return (
    <Page>
      <HeaderSection navigation={navigation} />
      <ScrollView showsVerticalScrollIndicator={false}>
        <AddressSection />
        <PreferredMethods
          savedUPIIntent={remembered}
          payWithApp={payWithApp}
          setCVVPopup={setForm}
        />
        <UPIs installedUPIs={installed} payWithApp={payWithApp} addUpiId={() => setForm('upi')} />
        <BankCards addCard={() => setForm('card')} />
        <Netbanking navigation={navigation} />
        <Wallets />
        {offersCash === true && <CODMethod />}
        <OtherMethods />
      </ScrollView>
      <PaymentFooter
        label={isCash ? 'PLACE ORDER' : `${strings.btnProceedPay} ${rupees(cart.gross_amount)}`}
        disabled={!selection.method || isEntryDown(downtime, selection) || stage.step !== 'ready'}
        onPress={() => void proceedToPaymentPress(cart)}
      />

      {form === 'card' && <AddCard onClose={closeForm} onContinue={choose} />}
      {form === 'upi' && <AddUPI onClose={closeForm} onContinue={choose} />}
      {form !== null && typeof form === 'object' && (
        <AddCVV selectedMethod={form} onClose={closeForm} onContinue={choose} />
      )}
      {isLoading && <WaitPopup desc={strings.lblLoadingPaymentMethods} />}
      {stage.step === 'confirmingCash' && (
        <CODConfirmation placeMyOrder={() => void run.placeMyOrder(cart)} onClose={run.release} />
      )}
      {(stage.step === 'begun' || stage.step === 'verifying') && (
        <PaymentCover
          isVerifying={stage.step === 'verifying'}
          pendingPayment={stage.secondsLeft}
          cod={stage.isCash}
          orderAmount={stage.amount}
          onBack={run.goBack}
        />
      )}
      {stage.step === 'unverified' && (
        <PaymentNotVerified onRetryPayment={() => void run.retryPayment()} />
      )}
    </Page>
  );
}
