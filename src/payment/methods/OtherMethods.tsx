/*
 * Offers to pay later with one provider, provided that the store lists it among the available
 * methods. The separator is drawn either way.
 */
import { useAppSelector } from '@/core/store/hooks';
import { strings } from '@/core/tables/strings';

import { choosePaymentMethod } from '../choosePaymentMethod';
import { MethodRow } from './MethodRow';
import { MethodSection, Separator } from './MethodSection';
import { useSelection } from './useSelection';

/**
 * Serves both as the key looked for in the offered methods and as the provider that is selected,
 * so the two can't drift apart.
 */
const LAZYPAY = 'lazypay';

/** Pay later. */
export function OtherMethods() {
  const { selection } = useSelection();
  const offered = useAppSelector(
    ({ paymentReducer }) => paymentReducer.availablePaymentMethods?.paylater,
  );
  // `in` would throw on undefined, hence the check of `offered` before it.
  return (
    <>
      <Separator />
      {offered && LAZYPAY in offered && (
        <MethodSection title={strings.lblOthers}>
          <MethodRow
            label="Lazy pay"
            detail="Order now and pay later at no extra cost"
            isSelected={selection.method === 'paylater' && selection.provider === LAZYPAY}
            onPress={() => choosePaymentMethod({ method: 'paylater', provider: LAZYPAY })}
          />
        </MethodSection>
      )}
    </>
  );
}
