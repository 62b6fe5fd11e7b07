/** Riders and maps read Latin letters. The right quotation marks are what phones type by themselves. */
const ENGLISH = /^[A-Za-z0-9\s+,\-._!|#&*?=:/()[\]@'"\u2019\u201D]*$/;

export const ENGLISH_ONLY = 'Please use only English characters';

/** For places and address lines. */
export const isEnglishText = (text: string): boolean => ENGLISH.test(text);
