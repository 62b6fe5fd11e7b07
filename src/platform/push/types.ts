/**
 * The device's address for push messages. Empty where there is none, where notifications are
 * refused, and where the system doesn't answer in time: it never rejects and never hangs.
 */
export type FetchPushToken = () => Promise<string>;
