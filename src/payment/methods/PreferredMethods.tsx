/*
 * Gathers the ways to pay that are already known for this person: the last UPI app, saved UPI ids
 * and saved cards. The ids and cards come from the gateway tokens in the store, the app from the
 * caller. The three kinds act differently on a press: an app pays at once, an id becomes the
 * selection, and a card first goes to `setCVVPopup`.
 */
import { useAppSelector } from '@/core/store/hooks';
import type { SavedPaymentMethod } from '@/core/store/paymentTypes';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import type { UpiApp } from '@/platform/paymentGateway/types';

import { choosePaymentMethod } from '../choosePaymentMethod';
import { checkDowntime } from '../downtime';
import { networkLogo } from '../logos';
import { MethodRow } from './MethodRow';
import { MethodSection, Separator } from './MethodSection';
import { UpiAppRow } from './UpiAppRow';
import { useSelection } from './useSelection';

interface Props {
  /** The app that was paid with last. */
  savedUPIIntent: UpiApp | null;
  payWithApp: (packageName: string) => void;
  /** A saved card is chosen once its CVV is there. */
  setCVVPopup: (card: SavedPaymentMethod) => void;
}

/** What the person has paid with before. */
export function PreferredMethods({ savedUPIIntent, payWithApp, setCVVPopup }: Props) {
  const { selection, downtime } = useSelection();
  const tokens = useAppSelector(({ paymentReducer }) => paymentReducer.paymentGatewayKey?.tokens);
  // The inner defaults cover a list that is missing, and `?? {}` covers tokens that are missing
  // altogether, so the code below can count and map without checks.
  const {
    saved_gpay_vpa: googleIds = [],
    saved_vpa: upiIds = [],
    saved_cards: cards = [],
  } = tokens ?? {};
  // With nothing to show, the title and the separator go, too. This return has to stay below the
  // hooks, which React needs to run in the same order on each render.
  if (!savedUPIIntent && googleIds.length + upiIds.length + cards.length === 0) return null;

  // Both kinds of id are chosen and checked for downtime alike. A Google Pay one is labelled with
  // the app's name and has the id as its detail; any other has the id itself as its label.
  const upiRow = ({ id, upi = '' }: SavedPaymentMethod, isGoogle: boolean) => (
    <MethodRow
      key={id}
      icon={isGoogle ? imageRegistry.gpay : imageRegistry.upi}
      label={isGoogle ? strings.lblGpay : upi}
      detail={isGoogle ? upi : undefined}
      isSelected={selection.method === 'upi' && selection.vpa === upi}
      isDown={checkDowntime(downtime, 'upi', upi)}
      onPress={() => choosePaymentMethod({ method: 'upi', vpa: upi })}
    />
  );

  return (
    <>
      <MethodSection title="Preferred Methods">
        {savedUPIIntent && <UpiAppRow app={savedUPIIntent} payWithApp={payWithApp} />}
        {googleIds.map((saved) => upiRow(saved, true))}
        {upiIds.map((saved) => upiRow(saved, false))}
        {cards.map((saved) => (
          <MethodRow
            key={saved.id}
            icon={networkLogo(saved.card?.network) ?? imageRegistry.addcards}
            label={`**** ${saved.card?.last4 ?? ''}`}
            spokenLabel={`Card ending in ${saved.card?.last4 ?? ''}`}
            isSelected={
              selection.method === 'card' &&
              !selection.save &&
              selection.card?.last4 === saved.card?.last4
            }
            isDown={checkDowntime(downtime, 'card', saved)}
            onPress={() => setCVVPopup(saved)}
          />
        ))}
      </MethodSection>
      <Separator />
    </>
  );
}
