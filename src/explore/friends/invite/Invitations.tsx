/*
 * Gives the rows beneath it one invite function through context, and keeps a single sheet for all
 * of them. An invite waits for the referral, has the message written from it, and only then stores
 * the friend and the text. The message doubles as the sheet's open flag, so storing it opens the
 * sheet and clearing it closes the sheet.
 */
import { createContext, useContext, useState, type ReactNode } from 'react';

import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';
import type { UserReferral } from '@/rewards/types';
import { useTurns } from '@/ui/frame/useTurns';

import type { ShownPerson } from '../rows/shownPerson';
import { FriendInviteShare } from './FriendInviteShare';
import { writeInvitation } from './invitation';

type Invited = Pick<ShownPerson, 'mobile' | 'reported'>;

/**
 * A row outside Invitations gets this default, which settles at once and opens nothing, instead of
 * an error.
 */
const Invite = createContext<(friend: Invited) => Promise<void>>(async () => undefined);

/** Opens the ways to invite a contact. Settles once they are open, or can't be. */
export const useInvite = () => useContext(Invite);

interface Props {
  getReferral: () => Promise<UserReferral | null>;
  children: ReactNode;
}

/** Holds the sheet in which the rows of `children` invite contacts. */
export function Invitations({ getReferral, children }: Props) {
  const turns = useTurns();
  const [friend, setFriend] = useState<Invited>({ mobile: '', reported: undefined });
  const [message, setMessage] = useState('');

  const invite = async (invited: Invited) => {
    const turn = turns.next();
    const referral = await getReferral();
    const text = referral && (await writeInvitation(referral));
    // Checked after both waits and before any effect, so an aborted turn neither opens the sheet
    // nor shows the toast.
    if (turn.aborted) return;
    if (!text) {
      showToastMessage({ type: AlertType.Error, message: strings.lblSomethingWent });
      return;
    }
    setFriend(invited);
    setMessage(text);
  };

  return (
    <Invite value={invite}>
      {children}
      <FriendInviteShare
        isShowModal={message !== ''}
        msg={message}
        phoneNumber={friend.mobile}
        userId={friend.reported}
        onRequestClose={() => setMessage('')}
      />
    </Invite>
  );
}
