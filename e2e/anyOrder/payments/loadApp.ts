import type * as loaded from './app';

export type App = typeof loaded;

/** An app with a memory of its own. What it stores, it shares with `other`, as the tabs of a browser do. */
export function loadApp(other?: App): App {
  let app!: App;
  jest.isolateModules(() => {
    app = jest.requireActual<App>('./app');
  });
  if (other) {
    Object.assign(app.keyValueStore, other.keyValueStore);
    Object.assign(app.storedChanges, other.storedChanges);
  }
  return app;
}
