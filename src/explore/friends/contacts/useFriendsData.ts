import { useRef, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { useLatestOnly } from '@/core/paging/latestOnly';
import { usePagedList } from '@/core/paging/usePagedList';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';
import type { ExploreFriend } from '@/explore/types';
import { contacts } from '@/platform/contacts/contacts';

import { fetchMorsleUsers, fetchNonMorsleUsers, sendContacts } from '../api';
import { usePinAll } from '../usePinAll';
import { getUniqueContacts } from './getUniqueContacts';

/** The backend is given this long to look for members among new contacts. */
const LOOKS_FOR_MS = 2000;

const keyOf = ({ id }: ExploreFriend) => id;

/**
 * The person's contacts as the backend knows them, members apart from those who could be invited, and
 * the way to share them. `shareBtnVisible` hears whether the page has a use for its own invite button.
 */
export function useFriendsData(shareBtnVisible: (isVisible: boolean) => void) {
  const turns = useLatestOnly();
  const [isContactShared, setIsContactShared] = useState(false);
  const [totalMorsleUsers, setTotalMorsleUsers] = useState(0);
  const [contactsFoundCount, setContactsFoundCount] = useState(0);
  const [showFullUsers, setShowFullUsers] = useState(false);
  const [isRefused, setIsRefused] = useState(false);
  const [showContactLoader, setShowContactLoader] = useState(false);
  const isAsking = useRef(false);
  const isAfterUpload = useRef(false);

  const members = usePagedList<ExploreFriend>({
    keyOf,
    async load(page, signal) {
      const reply = await fetchMorsleUsers(page, signal);
      if (!reply || signal.aborted) return null;
      const { morsle_users: items, total_results: total, shared_contact: isShared } = reply;
      setIsContactShared(isShared);
      if (page === 1 && items.length > 0) {
        setTotalMorsleUsers(total);
        if (isAfterUpload.current) setContactsFoundCount(total);
        shareBtnVisible(true);
      } else if (page === 1 && !isShared) {
        shareBtnVisible(false);
      }
      return { items, hasNextPage: reply.has_next_page && items.length > 0 };
    },
  });
  const invitable = usePagedList<ExploreFriend>({ keyOf, load: fetchNonMorsleUsers });

  async function upload(): Promise<void> {
    const signal = turns.next();
    const book = await contacts.read();
    const entries = book && getUniqueContacts(book);
    const isSent = entries !== null && (await sendContacts(entries));
    if (!isSent) {
      if (signal.aborted) return;
      return showToastMessage({ type: AlertType.Error, title: strings.lblSomethingWent });
    }
    void combinedEvents('contacts_shared', { count: entries.length });
    await new Promise((resolve) => setTimeout(resolve, LOOKS_FOR_MS));
    if (signal.aborted) return;
    isAfterUpload.current = true;
    void invitable.refresh();
    await members.refresh();
    isAfterUpload.current = false;
  }

  async function onShareClick(): Promise<void> {
    if (isAsking.current) return;
    isAsking.current = true;
    const permission = await contacts.requestPermission();
    isAsking.current = false;
    if (permission === 'denied') setIsRefused(true);
    if (permission !== 'granted') return;
    setShowContactLoader(true);
    await upload();
    setShowContactLoader(false);
  }

  const pinning = usePinAll('friend', () => {
    setShowFullUsers(false);
    void members.reload();
  });

  return {
    members,
    invitable,
    isContactShared,
    totalMorsleUsers,
    contactsFoundCount,
    showFullUsers,
    setShowFullUsers,
    showContactPermissionDeniedPopUp: isRefused,
    setShowContactPermissionDeniedPopUp: setIsRefused,
    showContactLoader,
    onShareClick,
    ...pinning,
  };
}
