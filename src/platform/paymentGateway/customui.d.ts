declare module 'react-native-customui' {
  type Options = Record<string, unknown>;

  /** The package comes without types: what the adapter uses of it. */
  const Razorpay: {
    /** Its promise never settles. */
    initRazorpay(keyId: string): Promise<never>;
    open(options: Options): Promise<Options>;
    getAppsWhichSupportUPI(): Promise<{ data?: unknown[] }>;
    isValidCardNumber(number: string): Promise<{ data?: boolean }>;
    getCardsNetwork(number: string): Promise<{ data?: string }>;
    isValidVpa(id: string): Promise<{ success?: boolean }>;
  };
  export default Razorpay;
}
