import { StyleSheet, Text } from 'react-native';

import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { deleteAt, tellDeletion } from '@/feed/deleteAt';
import { wait } from '@/platform/wait';
import { RemovalSheet } from '@/ui/popups/RemovalSheet';

import type { Comment } from '../types';

interface Props {
  isShowModal: boolean;
  /** The comment or reply. */
  commentData: Comment | undefined;
  onRequestClose: () => void;
  /** The backend has deleted it. */
  onDeleteComment: (comment: Comment) => void;
  /** It may have done so all the same: only a look can tell. */
  onFailure: () => void;
}

/** On their way out: who asks again meanwhile has been heard. */
const deleting = new Set<number>();

/** The sheet is out of the way by then. */
const AFTER_SHEET_MS = 500;

/** Asks before a comment goes, and deletes it. */
export function DeleteCommentModel({
  isShowModal,
  commentData: comment,
  onRequestClose,
  onDeleteComment,
  onFailure,
}: Props) {
  async function remove(): Promise<void> {
    if (!comment) return;
    onRequestClose();
    if (deleting.has(comment.id)) return;
    deleting.add(comment.id);
    const reply = await deleteAt(pathTo(apiEndpoints.COMMENTS, comment.id));
    if (reply.status) await wait(AFTER_SHEET_MS);
    deleting.delete(comment.id);
    if (reply.status) onDeleteComment(comment);
    else onFailure();
    tellDeletion(reply);
  }

  return (
    <RemovalSheet
      isVisible={isShowModal}
      heading={strings.msgAreYouSureDeleteComment}
      label={strings.btnYesDeleteComment}
      onClose={onRequestClose}
      onRemove={remove}
    >
      <Text style={styles.note}>{strings.lblYourUpvotesForRestaurants}</Text>
    </RemovalSheet>
  );
}

const styles = StyleSheet.create({ note: { ...textStyles.detail, marginTop: fontRatio(12) } });
