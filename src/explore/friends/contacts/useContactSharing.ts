/*
 * Takes a press through the permission question, reading the address book, sending its unique
 * numbers and, after a pause, the caller's reload. share asks and turns the answer into a pop-up
 * flag, a toast or a call to send, which does the rest. Refusal and sending are state for the
 * caller to render. A send whose signal has been aborted ends without its error toast or its
 * reload.
 */
import { useRef, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { useLatestOnly } from '@/core/paging/latestOnly';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';
import { contacts } from '@/platform/contacts/contacts';
import { wait } from '@/platform/wait';

import { sendContacts } from '../api';
import { getUniqueContacts } from './getUniqueContacts';

/** The backend is given this long to look for members among new contacts. */
const LOOKS_FOR_MS = 2000;

const ELSEWHERE = 'Contacts are shared from the app on your phone';

/** The way from a press to contacts that the backend knows. `onShared` reads what it has made of them. */
export function useContactSharing(onShared: () => Promise<void>) {
  const turns = useLatestOnly();
  // A ref, since a second press before the next render must already see the change; state would
  // still read false there and the question would be asked twice.
  const isAsking = useRef(false);
  const [isRefused, setIsRefused] = useState(false);
  const [isSending, setIsSending] = useState(false);

  async function send(): Promise<void> {
    const signal = turns.next();
    const book = await contacts.read();
    const entries = book && getUniqueContacts(book);
    // A null book skips the request and counts as a failure, just as a falsy answer from
    // sendContacts does. An empty book isn't null and is still sent.
    const isSent = entries !== null && (await sendContacts(entries));
    if (!isSent) {
      if (signal.aborted) return;
      return showToastMessage({ type: AlertType.Error, title: strings.lblSomethingWent });
    }
    void combinedEvents('contacts_shared', { count: entries.length });
    await wait(LOOKS_FOR_MS);
    if (!signal.aborted) await onShared();
  }

  async function share(): Promise<void> {
    if (isAsking.current) return;
    isAsking.current = true;
    const permission = await contacts.requestPermission();
    isAsking.current = false;
    if (permission === 'denied') setIsRefused(true);
    if (permission === 'none') showToastMessage({ type: AlertType.Info, title: ELSEWHERE });
    if (permission !== 'granted') return;
    setIsSending(true);
    await send();
    setIsSending(false);
  }

  return { share, isSending, isRefused, setIsRefused };
}
