import { apiEndpoints } from '@/core/net/endpoints';
import { record, text } from '@/core/net/records';
import { requestCall } from '@/core/net/requests';

import type { ShareChannel } from './shareOptions';

export interface SharedEntity {
  /** The post's slug or the profile's username. */
  entity_id: string;
  /** Questions and lists are posts, too. */
  entity_name: 'post' | 'profile';
}

interface UserSingularLink {
  user_singular_link: SharedEntity & { channel: ShareChannel };
}

const readLink = record({ deep_link: text });

/** Asks for a link of its own for the channel. Without one, `problem` says why. */
export async function fetchShareLink(
  entity: SharedEntity,
  channel: ShareChannel,
  signal: AbortSignal,
): Promise<{ link: string } | { problem: string }> {
  const body: UserSingularLink = { user_singular_link: { ...entity, channel } };
  const { status, message, data } = await requestCall(
    apiEndpoints.USER_SINGULAR_LINKS,
    body,
    'v1/',
    { read: readLink, signal },
  );
  if (status && data.deep_link) return { link: data.deep_link };
  const refusal = status ? undefined : message.data?.error;
  return { problem: typeof refusal === 'string' && refusal ? refusal : 'Something went wrong!' };
}
