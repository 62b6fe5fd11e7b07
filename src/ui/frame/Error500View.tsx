import { strings } from '@/core/tables/strings';

import { TroublePage } from './TroublePage';

interface Props {
  onRefresh: () => void;
  refreshing: boolean;
}

/** Covers a page whose data the server failed to give. */
export const Error500View = ({ onRefresh, refreshing }: Props) => (
  <TroublePage
    title={strings.lblOOPS}
    subtitles={[strings.lblSomethingWent, strings.lblError500]}
    text={strings.lblPleaseRefreshPage}
    busy={refreshing}
    onRefresh={onRefresh}
  />
);
