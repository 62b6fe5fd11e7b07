/*
 * Wraps the filter modal so that its code comes through a dynamic import.
 */
import { latePart } from '@/ui/frame/latePart';

export const LateFilterModal = latePart(() =>
  import('./FilterModal').then((file) => file.FilterModal),
);
