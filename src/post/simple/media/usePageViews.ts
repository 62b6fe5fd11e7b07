import { useEffect, useState } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';

export const reportView = (page: 'Post media view' | 'Post split view') =>
  void combinedEvents('page_view', { Page_name: page, Page_source: 'Post page' });

interface Options {
  /** The pager draws posts before anybody sees them. */
  isVisible: boolean;
  isOpenedOnMedia: boolean;
  isWriting: boolean;
}

/** Reports a post that was opened on its photos, and who begins to write beside them. */
export function usePageViews({ isVisible, isOpenedOnMedia, isWriting }: Options): void {
  const [wasSeen, setWasSeen] = useState(isVisible);
  if (isVisible && !wasSeen) setWasSeen(true);

  useEffect(() => {
    if (!wasSeen) return;
    if (isOpenedOnMedia) reportView('Post media view');
    if (isWriting) reportView('Post split view');
  }, [wasSeen, isOpenedOnMedia, isWriting]);
}
