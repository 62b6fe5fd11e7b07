import type { ReactElement } from 'react';

export interface WebPageProps {
  /** The caller has made sure that it is a web page's. */
  address: string;
}

/** Shows a web page in the room that is left. */
export type WebPageComponent = (props: WebPageProps) => ReactElement;
