/** A phone shows the app once. */
export const followOtherTabs = (_key: string, _suits: (text: string | null) => boolean): void => {};
