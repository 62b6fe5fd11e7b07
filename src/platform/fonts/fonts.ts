/** Phones get the fonts with the app: see `expo-font` in `app.config.ts`. */
export const installFonts = (): void => undefined;
