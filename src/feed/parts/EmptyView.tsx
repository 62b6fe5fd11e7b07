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
      title="Oops! No results found."
      subtitle="Try removing some filters to see more content."
      actionLabel="Clear all filters"
      onAction={clearFilters}
    />
  ) : (
    <NoDataFound
      heading="Oops! No questions showed up near you."
      subheading="Try modifying your search, or change your location!"
    />
  );
}
