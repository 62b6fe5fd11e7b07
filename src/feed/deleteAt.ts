import type { EndpointPath } from '@/core/net/endpoints';
import { or, record, text } from '@/core/net/records';
import { deleteRequestCall } from '@/core/net/requests';

const readAnswer = or(record({ message: text }), {});

/** Deletes a post, question or comment. The answer says so in the backend's own words. */
export const deleteAt = (path: EndpointPath) =>
  deleteRequestCall(path, {}, 'v1/', { read: readAnswer });
