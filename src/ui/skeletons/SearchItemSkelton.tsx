import { fontRatio } from '@/core/tables/fontRatio';

import { ResultSkeleton } from './ResultSkeleton';

/** A restaurant or dish among search results that load. */
export const SearchItemSkelton = () => (
  <ResultSkeleton side={fontRatio(32)} corner={3} gap={fontRatio(15)} />
);
