import type { ReactElement } from 'react';

interface WebPageProps {
  /** The caller has checked that it is the address of a web page. */
  address: string;
}

/** Shows a web page in all the room that its parent leaves. */
export type WebPageComponent = (props: WebPageProps) => ReactElement;
