/** Makes Node what React Native finds on a phone. Has to be imported before all of its program. */
import '@react-native/js-polyfills/error-guard';

import { callableModules } from './behaviour';
import { nativeModule } from './nativeModules';
import { viewManager } from './nativeViews';

const { system, origin } = outside;

/** Without its key, a build has nothing of an outside service. */
const KEYS =
  `MIX_PANEL_KEY CLEVERTAP_ACCOUNT_ID SINGULAR_KEY GOOGLE_SERVICES_PLIST GOOGLE_SERVICES_JSON
  SUPPORT_CHAT_APP_KEY RAZORPAY_KEY`.split(/\s+/);

Object.assign(process.env, {
  NODE_ENV: 'production',
  EXPO_OS: system,
  EXPO_PUBLIC_BASE_URL: `${origin}/`,
  ...Object.fromEntries(KEYS.map((key) => [`EXPO_PUBLIC_${key}`, 'key'])),
});

const named = (find: (name: string) => object | null) =>
  new Proxy({}, { get: (_, name) => find(String(name)) ?? undefined });

Object.assign(globalThis, {
  __DEV__: false,
  // Swiped rows move on a thread of their own. Seeing this, their package does without.
  jest,
  requestAnimationFrame: (draw: (now: number) => void) => setTimeout(() => draw(Date.now()), 16),
  cancelAnimationFrame: clearTimeout,
  window: globalThis,
  self: globalThis,
  nativeFabricUIManager: viewManager,
  nativeModuleProxy: named(nativeModule),
  __turboModuleProxy: nativeModule,
  RN$Bridgeless: true,
  RN$registerCallableModule: (name: string, load: () => any) => callableModules.set(name, load),
  RN$LegacyInterop_UIManager_getConstants: () => ({ RNSScreen: {} }),
  RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
  RN$handleException(error: Error) {
    outside.faults.add(
      String(error.stack ?? error)
        .split('\n')
        .slice(0, 5)
        .join('\n'),
    );
    return true;
  },
});

Object.assign(expo, {
  modules: named((name) => nativeModule(name, () => new expo.NativeModule())),
  getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
});
