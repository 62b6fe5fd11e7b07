/** One call that the app made to an outside service in the browser. */
export interface ServiceCall {
  service: string;
  call: string;
  args: unknown[];
}
