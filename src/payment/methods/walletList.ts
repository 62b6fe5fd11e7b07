import { paymentLogo } from '../logos';

/** The wallets that the app can show, by the gateway's codes. */
export const walletList: Record<string, { name: string; logo: string } | undefined> = {
  freecharge: { name: 'Freecharge', logo: paymentLogo('freecharge.jpg') },
  payzapp: { name: 'PayZapp', logo: paymentLogo('payzapp.png') },
  airtelmoney: { name: 'Airtel Money', logo: paymentLogo('airtelmoney.png') },
  amazonpay: { name: 'Amazon Pay', logo: paymentLogo('amazonpay.png') },
  jiomoney: { name: 'JioMoney', logo: paymentLogo('jiomoney.png') },
  mobikwik: { name: 'Mobikwik', logo: paymentLogo('mobikwik.png') },
  phonepe: { name: 'Phone Pe', logo: paymentLogo('phonepe.jpg') },
  paytm: { name: 'Paytm', logo: paymentLogo('paytm.png') },
};
