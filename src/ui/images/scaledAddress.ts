import { config } from '@/platform/config';

interface ImageHost {
  /** The host in the addresses that the backend stores. */
  current: string;
  /** The host to fetch the picture from. */
  gumlet: string;
}

/** The host of an address, without its port. */
function extractHostname(address: string): string {
  const pieces = address.split('/');
  const host = (address.includes('//') ? pieces[2] : pieces[0]) ?? '';
  return host.split(':')[0]!.split('?')[0]!;
}

const imageHost = config.IMAGE_CDN_HOST || extractHostname(config.BASE_URL);
const IMAGE_HOSTS: readonly ImageHost[] = [{ current: imageHost, gumlet: imageHost }];

/** The longer side is enough: the image service keeps the proportions. */
function sizeQuery(width: number | undefined, height: number | undefined): string {
  if (width !== undefined && height !== undefined) {
    if (width > height) return `width=${width}`;
    if (width < height) return `height=${height}`;
  }
  return [height !== undefined && `height=${height}`, width !== undefined && `width=${width}`]
    .filter(Boolean)
    .join('&');
}

const points = (side: unknown): number | undefined =>
  typeof side === 'number' && side > 0 ? side : undefined;

/**
 * Asks the image service for a copy that fits the box, given in layout points. Pictures of other
 * hosts, and files of the device, keep their address.
 */
export function scaledAddress(
  address: string,
  box: { width?: unknown; height?: unknown },
  hosts: readonly ImageHost[] = IMAGE_HOSTS,
): string {
  // A file picked in a browser has an address like blob:https://host/id, which takes no query.
  if (/^(blob|data):/.test(address)) return address;
  const hostname = extractHostname(address);
  const host = hosts.find(({ current }) => current !== '' && current === hostname);
  if (!host) return address;

  const fetched = address.replace(host.current, () => host.gumlet);
  const query = sizeQuery(points(box.width), points(box.height));
  if (!query) return fetched;
  if (!fetched.includes('?')) return `${fetched}?${query}`;
  return `${fetched.split('&w=')[0]}&${query}`;
}
