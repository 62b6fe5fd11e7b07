/*
 * Offers a retry that asks the list for its next page, which is still the first after a failed
 * start.
 */
import type { PagedListControls } from '@/core/paging/usePagedList';
import { strings } from '@/core/tables/strings';
import { ZeroState } from '@/ui/frame/ZeroState';

interface Props {
  /**
   * Only loadNext is needed, so lists of any item type fit.
   */
  list: Pick<PagedListControls<unknown>, 'loadNext'>;
}

/** Fills a tab whose first people couldn't be fetched. */
export const TabFailure = ({ list }: Props) => (
  <ZeroState
    title={strings.lblSomethingWent}
    subtitle=""
    actionLabel={strings.lblRefresh}
    onAction={() => void list.loadNext()}
  />
);
