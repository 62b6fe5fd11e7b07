/*
 * Hands lazyPart a callback that imports the filter modal's module and picks its named export.
 */
import { lazyPart } from '@/ui/frame/lazyPart';

export const LazyFilterModal = lazyPart(() =>
  import('./FilterModal').then((file) => file.FilterModal),
);
