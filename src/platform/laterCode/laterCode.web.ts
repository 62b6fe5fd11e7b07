/**
 * What several lazy screens share lies in files of its own, which `scripts/laterCode.mjs` cuts. It
 * leaves in `window.__laterCode` which of them come with Home, and which each other file needs.
 */
declare global {
  interface Window {
    __laterCode?: { home: string[]; needs: Record<string, string[]> };
    /** The bundler's own: fetches the file behind an `import()`. */
    __loadBundleAsync?: (address: string) => Promise<void>;
  }
}

const { home, needs } = window.__laterCode ?? { home: [], needs: {} };
const fetched = new Map<string, Promise<void>>();

function addScript(address: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = address;
    script.onload = () => resolve();
    script.onerror = () => {
      script.remove();
      reject(new Error(`Could not load ${address}`));
    };
    document.head.append(script);
  });
}

/**
 * A preload that has failed is the browser's answer to the next request, too, and Safari's for as long as
 * the page is open: only another address is asked for anew.
 */
const persist = (load: (address: string) => Promise<void>, address: string): Promise<void> =>
  load(address).catch(() => load(`${address}?again`));

function fetchOnce(address: string): Promise<void> {
  const known = fetched.get(address);
  if (known) return known;
  const loading = persist(addScript, address);
  fetched.set(address, loading);
  loading.catch(() => fetched.delete(address));
  return loading;
}

const fetchAll = async (addresses: string[]): Promise<void> =>
  void (await Promise.all(addresses.map(fetchOnce)));

const loadFile = window.__loadBundleAsync;
if (loadFile && window.__laterCode) {
  window.__loadBundleAsync = async (address) => {
    const preload = Object.assign(document.createElement('link'), { rel: 'preload', as: 'script' });
    preload.href = address;
    document.head.append(preload);
    // A file that runs without what it needs is broken for good, so it has to wait.
    await fetchAll(needs[address] ?? []);
    await persist(loadFile, address);
  };
}

/** Fetched once the app has started, or by the first lazy screen. */
export const laterCode = (): Promise<void> => fetchAll(home);
