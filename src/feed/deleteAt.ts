import type { EndpointPath } from '@/core/net/endpoints';
import { or, record, text } from '@/core/net/records';
import { deleteRequestCall } from '@/core/net/requests';
import type { ReadResult } from '@/core/net/results';
import { isPersonAway } from '@/core/session/person';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';

const readAnswer = or(record({ message: text }), {});

type Answer = ReadResult<ReturnType<typeof readAnswer>>;

/** Deletes a post, question or comment. What is gone already is deleted: the first reply may be lost. */
export async function deleteAt(path: EndpointPath): Promise<Answer> {
  // To a guest the backend says of a private post that there is none.
  if (isPersonAway()) {
    return { status: false, message: { message: strings.msgSignedOut }, data: null };
  }
  const reply = await deleteRequestCall(path, {}, 'v1/', { read: readAnswer });
  if (reply.status || reply.message.status !== 404) return reply;
  return { status: true, message: '', data: { message: 'It was deleted.' } };
}

/** Tells what became of it, in the backend's own words. */
export const tellDeletion = ({ status, data, message }: Answer): void =>
  showToastMessage({
    type: status ? AlertType.Success : AlertType.Error,
    title: strings.lblAlert,
    message: status ? data.message : message.message,
  });
