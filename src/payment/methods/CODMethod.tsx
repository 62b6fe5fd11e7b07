/*
 * Offers cash on delivery as a section with a single radio row. Pressing it hands the method to
 * `choosePaymentMethod`, and the mark follows the shared selection, not a state of its own.
 */
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';

import { choosePaymentMethod } from '../choosePaymentMethod';
import { MethodRow } from './MethodRow';
import { MethodSection, Separator } from './MethodSection';
import { useSelection } from './useSelection';

export function CODMethod() {
  const { selection } = useSelection();
  return (
    <>
      <Separator />
      <MethodSection title={strings.lblCOD}>
        <MethodRow
          icon={imageRegistry.codIcon}
          label={strings.lblCOD}
          isSelected={selection.method === 'cash_on_delivery'}
          onPress={() => choosePaymentMethod({ method: 'cash_on_delivery' })}
        />
      </MethodSection>
    </>
  );
}
