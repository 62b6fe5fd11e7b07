/*
 * Lists addresses and runs the check behind a press: each press takes a new signal, asks
 * pickAddress, and either remembers the refusal for that row or hands the pick to the parent.
 */
import { Fragment, useState } from 'react';

import { useLatestOnly } from '@/core/paging/latestOnly';
import type { UserAddress } from '@/core/store/types';
import { DashBorder } from '@/ui/widgets/DashBorder';

import { AddressRow } from './AddressRow';
import { pickAddress, type ServedPick } from './pickAddress';

interface Props {
  addresses: readonly UserAddress[];
  /** One of them will do, perhaps with another outlet. */
  onPicked: (pick: ServedPick) => void;
  onChecking?: (isChecking: boolean) => void;
}

/** Saved addresses to choose from. One that nobody serves says so and can't be chosen again. */
export function AddressRows({ addresses, onPicked, onChecking }: Props) {
  const [refusals, setRefusals] = useState<Record<number, { message: string | undefined }>>({});
  const picks = useLatestOnly();

  const choose = async (address: UserAddress) => {
    const signal = picks.next();
    onChecking?.(true);
    const pick = await pickAddress(address, signal);
    // Leaves before onChecking(false), so an outdated press can't end the busy state of a newer
    // one.
    if (signal.aborted) return;
    onChecking?.(false);
    // A null pick means that no answer came: nothing is marked, and the row can be pressed again.
    if (pick?.outcome === 'unserved') {
      // Built on the previous state, so earlier refusals stay; they last until the list unmounts.
      setRefusals((before) => ({ ...before, [address.id]: { message: pick.message } }));
    } else if (pick) {
      onPicked(pick);
    }
  };

  return addresses.map((address, place) => (
    <Fragment key={address.id}>
      {place > 0 && <DashBorder />}
      <AddressRow address={address} refusal={refusals[address.id]} onPick={() => choose(address)} />
    </Fragment>
  ));
}
