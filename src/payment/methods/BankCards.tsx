/*
 * Lists payment by debit or credit card: the new card that is chosen at present, if there is one,
 * and a row that calls `addCard`. The chosen card comes from the shared selection, so it appears
 * here as soon as that changes.
 */
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';

import { isEntryDown } from '../downtime';
import { networkLogo } from '../logos';
import { MethodRow } from './MethodRow';
import { MethodSection, Separator } from './MethodSection';
import { useSelection } from './useSelection';

/** The digits that tell a new card from others; its network and bank know the first twelve. */
const lastDigits = (number = ''): string => number.slice(12);

/**
 * Any defined `save`, even false, makes the upper row appear. That row has no `onPress`, so it
 * only displays the choice. A sixteen-digit number ending in 1111 is shown as (1111).
 */
export function BankCards({ addCard }: { addCard: () => void }) {
  const { selection, downtime } = useSelection();
  return (
    <>
      <Separator />
      <MethodSection title={strings.lblDEBITCREDITCARDS}>
        {selection.method === 'card' && selection.save !== undefined && (
          <MethodRow
            isSelected
            icon={networkLogo(selection.cardIssuer) ?? imageRegistry.addcards}
            label={`${selection['card[name]']} (${lastDigits(selection['card[number]'])}) `}
            isDown={isEntryDown(downtime, selection)}
          />
        )}
        <MethodRow
          isEntry
          icon={imageRegistry.addcards}
          label={strings.lblAddCreditDebit}
          onPress={addCard}
        />
      </MethodSection>
    </>
  );
}
