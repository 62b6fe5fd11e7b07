import { fontRatio } from '@/core/tables/fontRatio';

import { ResultSkeleton } from './ResultSkeleton';

/** A post among search results that load. */
export const FeedSearchItemSkelton = () => (
  <ResultSkeleton side={fontRatio(20)} corner={fontRatio(10)} gap={fontRatio(8)} />
);
