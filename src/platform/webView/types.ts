import type { ReactElement } from 'react';

interface WebPageProps {
  /** The caller has checked that it is the address of a web page. */
  address: string;
  /** Stands in place of a page that can't be fetched. A browser shows a page of its own then. */
  renderFailure: (retry: () => void) => ReactElement;
}

/** Shows a web page in all the room that its parent leaves. */
export type WebPageComponent = (props: WebPageProps) => ReactElement;
