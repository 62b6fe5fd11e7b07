/*
 * Lists the wallets that are both offered by the gateway, according to the store, and known to
 * `walletList`. Each row compares its code with the shared selection and hands the same code to
 * `choosePaymentMethod` when pressed.
 */
import { useAppSelector } from '@/core/store/hooks';
import { strings } from '@/core/tables/strings';

import { choosePaymentMethod } from '../choosePaymentMethod';
import { checkDowntime } from '../downtime';
import { MethodRow } from './MethodRow';
import { MethodSection, Separator } from './MethodSection';
import { useSelection } from './useSelection';
import { walletList } from './walletList';

export function Wallets() {
  const { selection, downtime } = useSelection();
  const offered = useAppSelector(
    ({ paymentReducer }) => paymentReducer.availablePaymentMethods?.wallet,
  );
  return (
    <>
      <Separator />
      <MethodSection title={strings.lblWALLETS}>
        {Object.keys(offered ?? {}).map((code) => {
          // A code that `walletList` lacks gives undefined, and React renders nothing for it. With
          // paytm and an unlisted code on offer, only the Paytm row appears.
          const wallet = walletList[code];
          return (
            wallet && (
              <MethodRow
                key={code}
                icon={{ uri: wallet.logo, headers: { Accept: '*/*' } }}
                label={wallet.name}
                isSelected={selection.method === 'wallet' && selection.wallet === code}
                isDown={checkDowntime(downtime, 'wallet', code)}
                onPress={() => choosePaymentMethod({ method: 'wallet', wallet: code })}
              />
            )
          );
        })}
      </MethodSection>
    </>
  );
}
