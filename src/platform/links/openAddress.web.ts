import { isSafeAddress, type AddressedApp } from './safeAddress';

export async function openAddress(
  address: string,
  apps: readonly AddressedApp[] = [],
): Promise<boolean> {
  if (!isSafeAddress(address, apps)) return false;
  // WhatsApp's own page takes the same query and knows whether to go on in the app.
  const target = address.replace(/^whatsapp:\/\//i, 'https://api.whatsapp.com/');
  try {
    if (/^https?:/i.test(target)) window.open(target, '_blank', 'noopener');
    else window.location.assign(target);
    return true;
  } catch {
    // Browsers throw at an address without a proper host, such as "https://javascript:…".
    return false;
  }
}
