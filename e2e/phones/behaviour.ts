/*
 * Stands in for the native side of a phone, so that the app's JavaScript can run in Node.
 * `behaviour` maps the names of native modules to the few members whose answers matter, and the
 * classes and functions above it do the work behind them. Requests and payments go to the sandbox
 * through the global `outside`, while storage and the location permission live in variables here
 * and last as long as this module does. Events travel the other way, through `callableModules`.
 */
import { installExpoGlobalPolyfill } from 'expo-modules-core/src/polyfill/dangerous-internal';

import { measure } from './nativeViews';

installExpoGlobalPolyfill();

export type Behaviour = Record<string, unknown>;

const WINDOW = { width: 390, height: 844, scale: 3, fontScale: 1 };
const PIXELS = { ...WINDOW, densityDpi: 480 };
const granted = { status: 'granted', granted: true, canAskAgain: true, expires: 'never' };

/**
 * Not decided yet, but `canAskAgain` stays true, so the app may still ask.
 */
const undecided = { ...granted, status: 'undetermined', granted: false };
let mayLocate = undecided;
const position = {
  coords: { latitude: 12.9716, longitude: 77.6412, accuracy: 10 },
  timestamp: Date.now(),
};

const kept = new Map<string, string>();
type Tell = (error: null, result?: unknown) => void;

/** With the next one, what `fetch` is on phones. */
class NativeResponse extends expo.SharedObject {
  /**
   * Both fields are empty until `NativeRequest.start` has filled them, so the getters may be read
   * only after it has resolved.
   */
  reply!: Response;
  content!: Buffer;

  get _rawHeaders() {
    // Spreading the headers gives pairs of name and value, such as ["content-type",
    // "application/json"].
    return [...this.reply.headers];
  }
  get status() {
    return this.reply.status;
  }
  get statusText() {
    return this.reply.statusText;
  }
  get url() {
    return this.reply.url;
  }
  get redirected() {
    return this.reply.redirected;
  }
  async text() {
    return this.content.toString();
  }
  async arrayBuffer() {
    return this.content;
  }
}

class NativeRequest extends expo.SharedObject {
  private readonly call = new AbortController();

  constructor(private readonly response: NativeResponse) {
    super();
  }

  /**
   * Nothing is returned: the result is written into the response object that the constructor was
   * given. The body has been read in full by then, so `text` and `arrayBuffer` can answer from
   * memory.
   */
  async start(url: string, { method, headers }: RequestInit, body: BodyInit | null) {
    const { signal } = this.call;
    // The sandbox also answers for the payment gateway. Nothing else leaves the machine.
    const address = url.replace('https://api.razorpay.com', `${outside.origin}/bank`);
    // An address that doesn't begin with the sandbox's origin fails here, before any request is
    // made.
    if (!address.startsWith(outside.origin)) throw new Error(`Nobody answers at ${url}`);
    Object.assign(this.response, await outside.ask(address, { method, headers, body, signal }));
  }
  cancel() {
    // The signal was handed to the request in `start`, so this ends one that is still running and
    // makes `start` reject.
    this.call.abort();
  }
}

/** What native code may call in React Native. */
export const callableModules = new Map<string, () => any>();

/**
 * The event goes out in a later turn, after the native call that caused it has returned. The
 * emitter is looked up only then, so it must be registered by that time, or the call throws.
 */
const tell = (event: string, data: object) =>
  setTimeout(() => callableModules.get('RCTDeviceEventEmitter')!().emit(event, data), 0);

/** The sandbox's bank takes the place of the payment gateway, and the person approves. */
async function pay(options: object): Promise<object> {
  // With an empty path this opens a checkout and gets its id; with `/${id}` it approves that same
  // checkout, and the answer carries the proof.
  const ask = async (path: string, body: object) => {
    const headers = { 'content-type': 'application/json' };
    const request = { method: 'POST', headers, body: JSON.stringify(body) };
    const answer = await outside.ask(`${outside.origin}/bank/checkouts${path}`, request);
    return JSON.parse(answer.content.toString());
  };
  const { id } = await ask('', options);
  return (await ask(`/${id}`, { approves: true })).proof;
}

type End = (end: { finished: boolean; value?: number }) => void;
function animate(_id: number, _node: number, { toValue, iterations }: any, end: End) {
  // The end is reported in a later turn with the target as the final value. With `iterations` at
  // -1 it's never reported, as a loop that ended at once could be started again without pause.
  if (iterations !== -1) setTimeout(() => end({ finished: true, value: toValue }), 0);
}

const isIos = outside.system === 'ios';

/** What native modules do, where it matters to the app. All others answer with nothing. */
export const behaviour: Record<string, Behaviour> = {
  AppState: {
    getConstants: { initialAppState: 'active' },
    getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: 'active' }),
  },
  DeviceInfo: {
    getConstants: {
      Dimensions: {
        ...{ window: WINDOW, screen: WINDOW },
        ...{ windowPhysicalPixels: PIXELS, screenPhysicalPixels: PIXELS },
      },
    },
  },
  PlatformConstants: {
    forceTouchAvailable: false,
    getConstants: {
      isTesting: false,
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
      ...(isIos ? { osVersion: '26.0', systemName: 'iOS' } : { Version: 36, Release: '16' }),
    },
  },
  RNCSafeAreaContext: {
    getConstants: {
      initialWindowMetrics: {
        insets: { top: 47, bottom: 34, left: 0, right: 0 },
        frame: { x: 0, y: 0, width: WINDOW.width, height: WINDOW.height },
      },
    },
  },
  NativeMicrotasksCxx: { queueMicrotask },
  NativeIdleCallbacksCxx: {
    // Idle time is always granted on the next timer, with 50 milliseconds said to be left however
    // long the work takes.
    requestIdleCallback: (act: (deadline: object) => void) =>
      setTimeout(() => act({ didTimeout: false, timeRemaining: () => 50 }), 0),
    cancelIdleCallback: clearTimeout,
  },
  NativePerformanceCxx: { now: Date.now },
  // All flags are as React Native has them.
  NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => null }),
  // Whatever moves is there at once, unless it moves for ever.
  NativeAnimatedTurboModule: { startAnimatingNode: animate },
  NativeAnimatedModule: { startAnimatingNode: animate },
  NativeDOMCxx: { measure, measureInWindow: measure, measureLayout: measure },
  RNCAsyncStorage: {
    // The pairs come back in the order of the keys, with null for a key that was never set: asking
    // for "a" and "b" when only "a" is kept as "1" gives [["a", "1"], ["b", null]].
    multiGet: (keys: string[], tell: Tell) =>
      tell(
        null,
        keys.map((key) => [key, kept.get(key) ?? null]),
      ),
    multiSet(pairs: [string, string][], tell: Tell) {
      for (const [key, value] of pairs) kept.set(key, value);
      tell(null);
    },
    multiRemove(keys: string[], tell: Tell) {
      for (const key of keys) kept.delete(key);
      tell(null);
    },
    getAllKeys: (tell: Tell) => tell(null, [...kept.keys()]),
    clear(tell: Tell) {
      kept.clear();
      tell(null);
    },
  },
  // Every question is answered by its last button.
  AlertManager: {
    // Buttons are counted from 0, so with two of them the second is pressed as number 1.
    alertWithArgs: ({ buttons }: { buttons: object[] }, press: (button: number) => void) =>
      press(buttons.length - 1),
  },
  DialogManagerAndroid: {
    getConstants: { buttonClicked: 'buttonClicked', buttonPositive: -1 },
    // The -1 is the value of `buttonPositive` above, so the app takes it as a press on the
    // positive button.
    showAlert: (_: object, _fail: () => void, press: (action: string, button: number) => void) =>
      press('buttonClicked', -1),
  },
  RNCNetInfo: {
    getCurrentState: async () => ({
      ...{ type: 'wifi', isConnected: true, isInternetReachable: true, details: null },
    }),
  },
  NativeModulesProxy: { exportedMethods: {} },
  // Packages look for these and do without.
  ExponentConstants: { manifest: undefined, name: undefined, appOwnership: undefined },
  ExpoContactsNext: { Group: undefined, Container: undefined },
  ExpoFetchModule: { NativeRequest, NativeResponse },
  RazorpayCustomui: {
    getAppsWhichSupportUpi: () => tell('Razorpay::UPI_APPS', { data: [] }),
    // The method returns at once, and the proof follows as an event when the sandbox's bank has
    // approved.
    open: (options: object) =>
      void pay(options).then((proof) => tell('Razorpay::PAYMENT_SUCCESS', proof)),
  },
  ExpoLocation: {
    getForegroundPermissionsAsync: async () => mayLocate,
    // The assignment is also the answer, and it lasts: whoever asks for the permission afterwards
    // is told that it's granted.
    requestForegroundPermissionsAsync: async () => (mayLocate = granted),
    hasServicesEnabledAsync: async () => true,
    getCurrentPositionAsync: async () => position,
    getLastKnownPositionAsync: async () => position,
  },
};
