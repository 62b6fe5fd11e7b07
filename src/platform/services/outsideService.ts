import { firstScreenShown } from './firstScreen';

/** Makes a call once the package is there. Resolves to its answer, or to undefined without one. */
export type Use<Client> = <Answer>(
  call: (client: Client) => Answer | Promise<Answer>,
) => Promise<Answer | undefined>;

/**
 * An outside service on a phone. Its package is loaded at the first call after the first screen;
 * all calls are made in the order in which they came. Without a key each is answered at once.
 */
export function outsideService<Client>(key: string, load: () => Promise<Client>): Use<Client> {
  if (!key) return async () => undefined;
  let loading: Promise<Client> | undefined;
  return async (call) => {
    loading ??= firstScreenShown.then(load);
    try {
      return await loading.then(call);
    } catch {
      // The service's own trouble: nobody who reports something can do anything about it.
      return undefined;
    }
  };
}
