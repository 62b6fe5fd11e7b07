import { strings } from '@/core/tables/strings';
import { NoDataFound } from '@/ui/frame/NoDataFound';
import { ZeroState } from '@/ui/frame/ZeroState';

import type { FeedFilters } from '../types';

interface Props {
  filters: FeedFilters;
  clearFilters: () => void;
}

/** Tells why there are no posts; where the filters are to blame, how to get some. */
export function EmptyView({ filters, clearFilters }: Props) {
  const isNarrowed = filters.post_type !== undefined || (filters.tag_category_ids ?? []).length > 0;
  return isNarrowed ? (
    <ZeroState
      title={strings.zeroStateTitleFeedFilters}
      subtitle={strings.zeroStateSubtitleFeedFilters}
      actionLabel={strings.zeroStateActionFeedFilters}
      onAction={clearFilters}
    />
  ) : (
    <NoDataFound
      heading={strings.lblNoQuestionShowedHeading}
      subheading={strings.lblTryModifying}
    />
  );
}
