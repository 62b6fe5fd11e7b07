/** What the gateway offers, by its own codes. */
export const wallets: Record<string, string> = {
  paytm: 'Paytm',
  phonepe: 'PhonePe',
  amazonpay: 'Amazon Pay',
  mobikwik: 'MobiKwik',
  freecharge: 'Freecharge',
  airtelmoney: 'Airtel Money',
  jiomoney: 'JioMoney',
  payzapp: 'PayZapp',
  olamoney: 'OlaMoney',
};

/**
 * Code to display name, in the same shape as the wallets. The type allows any string as a key, so
 * the compiler doesn't warn when a code has no entry and the lookup gives undefined.
 */
export const payLater: Record<string, string> = { lazypay: 'LazyPay', getsimpl: 'Simpl' };

/**
 * Sorted by the name that is shown, not by the code, and listing the entries keeps that order. The
 * "_R" of two codes is part of the key: "BARB" alone finds nothing.
 */
export const banks: Record<string, string> = {
  AUBL: 'AU Small Finance Bank',
  UTIB: 'Axis Bank',
  BDBL: 'Bandhan Bank',
  BARB_R: 'Bank of Baroda',
  BKID: 'Bank of India',
  MAHB: 'Bank of Maharashtra',
  CNRB: 'Canara Bank',
  CBIN: 'Central Bank of India',
  CIUB: 'City Union Bank',
  DCBL: 'DCB Bank',
  ESFB: 'Equitas Small Finance Bank',
  FDRL: 'Federal Bank',
  HDFC: 'HDFC Bank',
  ICIC: 'ICICI Bank',
  IBKL: 'IDBI Bank',
  IDFB: 'IDFC FIRST Bank',
  IDIB: 'Indian Bank',
  IOBA: 'Indian Overseas Bank',
  INDB: 'IndusInd Bank',
  JAKA: 'Jammu and Kashmir Bank',
  KARB: 'Karnataka Bank',
  KVBL: 'Karur Vysya Bank',
  KKBK: 'Kotak Mahindra Bank',
  PSIB: 'Punjab & Sind Bank',
  PUNB_R: 'Punjab National Bank',
  RATN: 'RBL Bank',
  SIBL: 'South Indian Bank',
  SCBL: 'Standard Chartered Bank',
  SBIN: 'State Bank of India',
  TMBL: 'Tamilnad Mercantile Bank',
  UCBA: 'UCO Bank',
  UBIN: 'Union Bank of India',
  YESB: 'Yes Bank',
};

/** UPI ids with these endings belong to Google Pay. */
const GOOGLE_PAY = ['okaxis', 'okhdfcbank', 'okicici', 'oksbi'];

/**
 * Compares what follows the "@" exactly, capitals included: "someone@okaxis" gives "okaxis" and
 * true. Without an "@" there is no second part, so the empty string is looked up and the answer is
 * false.
 */
export const isGooglePay = (upi: string): boolean => GOOGLE_PAY.includes(upi.split('@')[1] ?? '');

/** Apps that pay by UPI, as Android names them. */
export const upiApps: readonly [name: string, packageName: string, colour: string][] = [
  ['PhonePe', 'com.phonepe.app', '#5f259f'],
  ['GPay', 'com.google.android.apps.nbu.paisa.user', '#1a73e8'],
  ['Paytm', 'net.one97.paytm', '#00baf2'],
  ['BHIM', 'in.org.npci.upiapp', '#f58220'],
];
