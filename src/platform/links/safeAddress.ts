/** Apps of the device that an address may open when its caller means it to. */
export type AddressedApp = 'phone' | 'mail' | 'sms' | 'whatsapp' | 'maps';

const SCHEMES: Record<AddressedApp, readonly string[]> = {
  phone: ['tel', 'telprompt'],
  mail: ['mailto'],
  sms: ['sms'],
  whatsapp: ['whatsapp'],
  maps: ['geo', 'maps', 'comgooglemaps'],
};

/**
 * Addresses come from posts of strangers and from servers. Everything that isn't a web page could
 * run a script or start a command in another app, so only what the caller asked for gets through.
 */
export function isSafeAddress(address: string, apps: readonly AddressedApp[] = []): boolean {
  if (/^https?:\/\/[^\s/]/i.test(address)) return true;
  const scheme = /^([a-z]+):/i.exec(address)?.[1]?.toLowerCase();
  return scheme !== undefined && apps.some((app) => SCHEMES[app].includes(scheme));
}
