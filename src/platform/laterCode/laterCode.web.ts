/**
 * The bundler puts every module that several lazy screens share into one file, which the first
 * screen does not need. `scripts/build.mjs` takes that file out of the page and leaves its address
 * in `window.__laterCode`. It is fetched once the app has started, or by the first lazy screen.
 */
declare global {
  interface Window {
    __laterCode?: string[];
  }
}

let loading: Promise<void> | undefined;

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

export function laterCode(): Promise<void> {
  loading ??= Promise.all((window.__laterCode ?? []).map(addScript)).then(
    () => undefined,
    (failure: unknown) => {
      loading = undefined;
      throw failure;
    },
  );
  return loading;
}
