import { StyleSheet, Text } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { replacedBlankSpaceWithHyphonFromString } from '@/core/util/values';
import { deleteAt, tellDeletion } from '@/feed/deleteAt';
import { checkPost } from '@/feed/fetchPost';
import { removeOnceLeft } from '@/feed/removeOnceLeft';
import { wait } from '@/platform/wait';
import { useFormPresses } from '@/ui/buttons/formPresses';
import { useTurns } from '@/ui/frame/useTurns';
import { RemovalSheet } from '@/ui/popups/RemovalSheet';

interface Props {
  isShowModal: boolean;
  slug: string;
  navigation: AppNavigation;
  onRequestClose: () => void;
}

/** The sheet has slid out by the first, and people have read the message by the second. */
const TELL_AFTER_MS = 500;
const LEAVE_AFTER_MS = 1000;

/** Asks whether a question of one's own is to go, and takes it away. */
export function DeleteQuestionModel({ isShowModal, slug, navigation, onRequestClose }: Props) {
  const presses = useFormPresses();
  const turns = useTurns();
  /** Whoever closes it goes on with the page, also when the question is deleted after all. */
  const giveUp = () => {
    turns.stop();
    onRequestClose();
  };

  const onDeleteQuestion = async () => {
    const turn = turns.next();
    const path = pathTo(apiEndpoints.FEED_QUESTIONS, replacedBlankSpaceWithHyphonFromString(slug));
    const reply = await deleteAt(path);
    onRequestClose();
    setTimeout(() => tellDeletion(reply), TELL_AFTER_MS);
    if (!reply.status) return void checkPost(slug, reply.message);
    // Until then no further press counts.
    await wait(LEAVE_AFTER_MS);
    if (!turn.aborted) navigation.goBack();
    removeOnceLeft(slug, navigation);
  };

  return (
    <RemovalSheet
      isVisible={isShowModal}
      heading={strings.msgAreYouSureDeleteQuestion}
      label={strings.btnYesDeleteQuestion}
      onClose={giveUp}
      // Also counts for a sheet that was closed and opened again meanwhile.
      onRemove={() => presses.run(onDeleteQuestion)}
    >
      <Text style={styles.explanation}>{strings.lblDeleteQuestionSubtitle}</Text>
    </RemovalSheet>
  );
}

const styles = StyleSheet.create({
  explanation: { ...textStyles.detail, marginTop: fontRatio(12) },
});
