import { startServices } from './firstScreen';
import { sendCalls, type ServiceCall } from './recorder';

/**
 * For browser tests (`*.web.test.ts`). Returns a function that lists the calls to outside services
 * since it was last asked, each as its name, such as "Mixpanel track", and its arguments.
 */
export function listenToServices() {
  let calls: ServiceCall[] = [];
  globalThis.fetch = async (_address, request) => {
    calls.push(...(JSON.parse(String(request?.body)) as ServiceCall[]));
    return {} as Response;
  };
  startServices();

  return async (): Promise<[call: string, ...args: unknown[]][]> => {
    // Every call has been made once all promises that are under way have settled.
    for (let turn = 0; turn < 20; turn += 1) await Promise.resolve();
    await sendCalls();
    const heard = calls;
    calls = [];
    return heard.map(({ service, call, args }) => [`${service} ${call}`, ...args]);
  };
}
