/*
 * Runs two paged lists, members and contacts to invite, and joins them with contact sharing and
 * pinning into one object for the section and its list. Replies for members also carry facts about
 * the whole: whether contacts are shared and how many members there are. After an upload both
 * lists refresh, and a ref marks that load so that its total also becomes the number of contacts
 * found.
 */
import { useRef, useState } from 'react';

import { usePagedList } from '@/core/paging/usePagedList';
import type { ExploreFriend } from '@/explore/types';

import { fetchMorsleUsers, fetchNonMorsleUsers } from '../api';
import { usePinAll } from '../usePinAll';
import { useContactSharing } from './useContactSharing';

const keyOf = ({ id }: ExploreFriend) => id;

/**
 * The person's contacts as the backend knows them, members apart from those who could be invited, and
 * the way to share them. `shareBtnVisible` hears whether the page has a use for its own invite button.
 */
export function useFriendsData(shareBtnVisible: (isVisible: boolean) => void) {
  const [isContactShared, setIsContactShared] = useState(false);
  const [totalMorsleUsers, setTotalMorsleUsers] = useState(0);
  const [contactsFoundCount, setContactsFoundCount] = useState(0);
  const [showFullUsers, setShowFullUsers] = useState(false);
  const isAfterUpload = useRef(false);

  const members = usePagedList<ExploreFriend>({
    keyOf,
    async load(page, signal) {
      const reply = await fetchMorsleUsers(page, signal);
      // State is set only below this line, so a reply that was aborted can't overwrite what a
      // newer load has stored.
      if (!reply || signal.aborted) return null;
      const { morsle_users: items, total_results: total, shared_contact: isShared } = reply;
      setIsContactShared(isShared);
      // The first page has three outcomes: with members the page's invite button is shown; with
      // none and nothing shared it is hidden, as the share prompt offers an invite itself; with
      // none but contacts shared, nothing is reported.
      if (page === 1 && items.length > 0) {
        setTotalMorsleUsers(total);
        if (isAfterUpload.current) setContactsFoundCount(total);
        shareBtnVisible(true);
      } else if (page === 1 && !isShared) {
        shareBtnVisible(false);
      }
      // An empty page ends the list even if the backend says that more follow, so paging can't go
      // on without gaining rows.
      return { items, hasNextPage: reply.has_next_page && items.length > 0 };
    },
  });
  const invitable = usePagedList<ExploreFriend>({ keyOf, load: fetchNonMorsleUsers });

  const sharing = useContactSharing(async () => {
    // load reads this flag when its reply arrives, so it must be set before the refresh and
    // cleared only after it. That is why members is awaited and invitable is not.
    isAfterUpload.current = true;
    void invitable.refresh();
    await members.refresh();
    isAfterUpload.current = false;
  });

  const onPinAll = usePinAll('friend', () => {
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
    showContactPermissionDeniedPopUp: sharing.isRefused,
    setShowContactPermissionDeniedPopUp: sharing.setIsRefused,
    showContactLoader: sharing.isSending,
    onShareClick: sharing.share,
    onPinAll,
  };
}
