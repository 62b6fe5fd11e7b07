import { useEffect } from 'react';

import { combinedEvents } from '@/core/analytics/combinedEvents';
import { useEver } from '@/ui/frame/useEver';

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
  const wasSeen = useEver(isVisible);

  useEffect(() => {
    if (!wasSeen) return;
    if (isOpenedOnMedia) reportView('Post media view');
    if (isWriting) reportView('Post split view');
  }, [wasSeen, isOpenedOnMedia, isWriting]);
}
