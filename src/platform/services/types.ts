/**
 * The outside services as the app sees them. Nothing here throws, rejects or keeps its caller
 * waiting; what asks for an answer gets null where the service is missing.
 */
export interface Mixpanel {
  track(event: string, properties: object): void;
  identify(userId: string): void;
  getDistinctId(): Promise<string | null>;
  /** The profile of the identified user. */
  people: {
    set(properties: object): void;
    /** Sets only what the profile doesn't have yet. */
    setOnce(properties: object): void;
    /** Adds to a list what it doesn't hold yet. */
    union(property: string, values: readonly unknown[]): void;
  };
}

export interface CleverTap {
  recordEvent(event: string, properties: object): void;
  recordChargedEvent(details: object, items: readonly object[]): void;
  onUserLogin(profile: object): void;
  profileSet(properties: object): void;
  profileAddMultiValueForKey(value: string, property: string): void;
  profileAddMultiValuesForKey(values: readonly string[], property: string): void;
  setLocation(latitude: number, longitude: number): void;
  getCleverTapID(): Promise<string | null>;
  setFCMPushToken(token: string): void;
  createNotificationChannel(
    id: string,
    name: string,
    description: string,
    importance: number,
    showBadge: boolean,
  ): void;
  /** Notifications of the service that the user taps. */
  onPushClicked(listener: (payload: unknown) => void): void;
  /** What the service has to show inside the app, each time it is loaded. */
  onDisplayUnits(listener: (payload: unknown) => void): void;
}

export interface FirebaseAnalytics {
  /** Resolves when the event has been handed over. */
  logEvent(event: string, properties: object): Promise<void>;
  setUserProperty(property: string, value: string | null): void;
  initiateOnDeviceConversionMeasurementWithEmailAddress(email: string): void;
}

interface SingularStart {
  /** Sent with every event. */
  globalProperties: Record<string, string>;
  onLink(link: string, passthrough: string): void;
}

export interface Singular {
  start(options: SingularStart): void;
  eventWithArgs(event: string, properties: object): void;
  customRevenueWithArgs(event: string, currency: string, amount: number, properties: object): void;
  setUninstallToken(token: string): void;
}

export interface SessionRecorder {
  /** Reports the recording's address once it runs. */
  start(onStarted: (sessionUrl: string) => void): void;
  startScreen(name: string): void;
  setUser(id: string, properties: object): void;
}

interface ChatVisitor {
  name: string;
  contactNumber: string;
  /** What the support agent sees beside the conversation. */
  info?: Record<string, string>;
}

export interface SupportChat {
  /** True once the service is ready to chat. */
  initialise(): Promise<boolean>;
  registerVisitor(userId: string): void;
  unregisterVisitor(): void;
  setVisitor(visitor: ChatVisitor): void;
  /**
   * Opens the conversation that is still open, else a new one with this message. A browser has no
   * chat: it says so and leads to support's own address.
   */
  show(firstMessage: string, supportAddress?: string): void;
}
