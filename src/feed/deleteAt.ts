import type { EndpointPath } from '@/core/net/endpoints';
import { or, record, text } from '@/core/net/records';
import { deleteRequestCall } from '@/core/net/requests';
import { AlertType } from '@/core/tables/enums';
import { strings } from '@/core/tables/strings';
import { showToastMessage } from '@/core/util/toast';

const readAnswer = or(record({ message: text }), {});

/** Deletes a post, question or comment. */
export const deleteAt = (path: EndpointPath) =>
  deleteRequestCall(path, {}, 'v1/', { read: readAnswer });

/** Tells what became of it, in the backend's own words. */
export const tellDeletion = ({
  status,
  data,
  message,
}: Awaited<ReturnType<typeof deleteAt>>): void =>
  showToastMessage({
    type: status ? AlertType.Success : AlertType.Error,
    title: strings.lblAlert,
    message: status ? data.message : message.message,
  });
