import { stack } from '@/core/tables/routes';

const COMMON_ROOTS = ['Landing', 'Home', 'ZeroStateListing', 'Feed'];

/** The screens of each tab that have the tab bar below them. Every other one has the whole window. */
export const tabRoots: Partial<Record<string, readonly string[]>> = {
  [stack.TAB_HOME]: COMMON_ROOTS,
  [stack.TAB_FOOD]: COMMON_ROOTS,
  [stack.CUSTOM_TAB]: COMMON_ROOTS,
  [stack.TAB_FEED]: COMMON_ROOTS,
  [stack.TAB_PROFILE]: ['OwnProfile'],
};
