import { config } from '@/platform/config';

const host = config.IMAGE_CDN_HOST ? `https://${config.IMAGE_CDN_HOST}/` : config.BASE_URL;

/** Where the image host keeps the sign of a card network, bank or wallet. */
export const paymentLogo = (file: string): string => `${host}payments/${file}`;

const NETWORK_LOGOS: Record<string, string | undefined> = {
  amex: 'americanexpress.svg',
  visa: 'visa.svg',
  mastercard: 'mastercard.svg',
};

/** Undefined for networks without one. */
export function networkLogo(network: string | undefined): string | undefined {
  const file = NETWORK_LOGOS[network ?? ''];
  return file && paymentLogo(file);
}
