import { fontRatio } from '@/core/tables/fontRatio';

import { ResultSkeleton } from './ResultSkeleton';

/** A person among search results that load. */
export const PeopleSearchItemSkelton = () => (
  <ResultSkeleton side={fontRatio(36)} corner={fontRatio(18)} gap={fontRatio(8)} />
);
