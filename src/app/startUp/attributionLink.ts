/**
 * The address to follow for a link of the attribution service. Gift links carry what was given
 * apart from their address.
 */
export function attributionLink(link: string, passthrough: string): string {
  return link.split('/')[3] === 'gifting' && passthrough ? `${link}/${passthrough}` : link;
}
