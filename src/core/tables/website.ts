import { config } from '@/platform/config';

/**
 * The product's information website, without a slash at the end. A build that names none finds its
 * pages at the backend.
 */
export const website = process.env.EXPO_PUBLIC_WEBSITE_URL || config.BASE_URL.replace(/\/$/, '');
