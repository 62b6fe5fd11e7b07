import { useEffect, useState } from 'react';

import { strings } from '@/core/tables/strings';
import { useReachable } from '@/platform/reachability/useReachable';
import { TroublePage } from '@/ui/frame/TroublePage';

const BUSY_MS = 3000;

/** Covers the app while the device has no connection. It goes by itself when there is one again. */
export const OfflineOverlay = () => (useReachable() === false ? <OfflinePage /> : null);

function OfflinePage() {
  const [busy, setBusy] = useState(false);

  useEffect(() => {
    if (!busy) return;
    const timer = setTimeout(() => setBusy(false), BUSY_MS);
    return () => clearTimeout(timer);
  }, [busy]);

  return (
    <TroublePage
      title={strings.lblNoInternetLine1}
      subtitles={[strings.lblNoInternetLine2]}
      text={strings.lblNoInternetLine3}
      busy={busy}
      onRefresh={() => setBusy(true)}
    />
  );
}
