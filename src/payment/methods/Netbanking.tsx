/*
 * Offers netbanking as one radio row that leads to the `SelectBanks` screen. The press itself
 * chooses nothing here; the row is marked once the shared selection has the method `netbanking`,
 * whichever bank it is for.
 */
import type { AppNavigation } from '@/core/navigation/screens';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';

import { MethodRow } from './MethodRow';
import { MethodSection, Separator } from './MethodSection';
import { useSelection } from './useSelection';

export function Netbanking({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const { selection } = useSelection();
  return (
    <>
      <Separator />
      <MethodSection title={strings.lblNetbanking}>
        <MethodRow
          icon={imageRegistry.netbanking}
          label={strings.lblNetbanking}
          detail={strings.lblChooseListBank}
          isSelected={selection.method === 'netbanking'}
          onPress={() => navigation.navigate('SelectBanks')}
        />
      </MethodSection>
    </>
  );
}
