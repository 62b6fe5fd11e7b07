import { strings } from '@/core/tables/strings';
import { useReconnection } from '@/platform/reachability/useReconnection';

import { TroublePage } from './TroublePage';

interface Props {
  onRefresh: () => void;
  refreshing: boolean;
  /** False when the data didn't come for another reason. */
  isServerError?: boolean;
  onBack?: () => void;
}

/** Covers a page whose data the server failed to give, until somebody or a new connection has it tried again. */
export function Error500View({ onRefresh, refreshing, onBack, isServerError = true }: Props) {
  useReconnection(() => {
    if (!refreshing) onRefresh();
  });
  return (
    <TroublePage
      title={strings.lblOOPS}
      subtitles={[strings.lblSomethingWent, ...(isServerError ? [strings.lblError500] : [])]}
      text={strings.lblPleaseRefreshPage}
      busy={refreshing}
      onRefresh={onRefresh}
      onBack={onBack}
    />
  );
}
