import { StackActions } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';

import type { AppNavigation } from '@/core/navigation/screens';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { useFormPresses } from '@/ui/buttons/formPresses';
import { useTurns } from '@/ui/frame/useTurns';
import { RemovalSheet } from '@/ui/popups/RemovalSheet';

import { deleteAt, tellDeletion } from './deleteAt';
import { checkPost } from './fetchPost';
import { removeOnceLeft } from './removeOnceLeft';

interface Props {
  isShowModal: boolean;
  slug: string;
  /** Called with false. */
  onRequestClose: (isOpen: false) => void;
  navigation: AppNavigation;
  /** The host's own parameter. With any value one goes back, without one to the feed that lies below. */
  isFromProfile?: boolean;
  /** 1 for a post, 2 for a list. */
  modalType?: 1 | 2;
}

const TEXTS = {
  1: {
    heading: strings.msgAreYouSureDeletePost,
    explanation: strings.lblDeletePostSubtitle,
    button: strings.btnYesDeletePost,
  },
  2: {
    heading: strings.msgAreYouSureDeleteList,
    explanation: strings.lblDeleteListSubtitle,
    button: strings.btnYesDeleteList,
  },
};

/** By then the sheet has gone, and after a deletion the screen as well. */
const REFUSAL_DELAY_MS = 100;
const SUCCESS_DELAY_MS = 500;

/** Asks whether a post or list of one's own is to go, and takes it away. */
export function DeletePostModel({
  isShowModal,
  slug,
  onRequestClose,
  navigation,
  isFromProfile,
  modalType = 1,
}: Props) {
  const { heading, explanation, button } = TEXTS[modalType];
  const presses = useFormPresses();
  const turns = useTurns();
  const close = () => onRequestClose(false);
  /** Whoever closes it goes on with the page, also when the post is deleted after all. */
  const giveUp = () => {
    turns.stop();
    close();
  };

  const onDeletePost = async () => {
    const turn = turns.next();
    const reply = await deleteAt(pathTo(apiEndpoints.FEED_POST, slug));
    const { status, message } = reply;
    // The backend gave no reason: the sheet stays, as another try may help.
    if (!status && !message.data?.message) return tellDeletion(reply);
    close();
    setTimeout(() => tellDeletion(reply), status ? SUCCESS_DELAY_MS : REFUSAL_DELAY_MS);
    if (!status) return void checkPost(slug, message);
    if (!turn.aborted) {
      const { index, routes } = navigation.getState();
      // Other tabs show no feed. Where nothing lies below, it takes the place of the post's page.
      const isFeedNext = index === 0 || routes.some(({ name }) => name === 'Feed');
      if (isFromProfile === undefined && isFeedNext) {
        navigation.dispatch(StackActions.popTo('Feed'));
      } else navigation.goBack();
    }
    removeOnceLeft(slug, navigation);
  };

  return (
    <RemovalSheet
      wantsAnswer
      isVisible={isShowModal}
      heading={heading}
      label={button}
      onClose={giveUp}
      // Also counts for a sheet that was closed and opened again meanwhile.
      onRemove={() => presses.run(onDeletePost)}
    >
      <Text style={styles.explanation}>{explanation}</Text>
    </RemovalSheet>
  );
}

const styles = StyleSheet.create({
  explanation: { ...textStyles.detail, marginTop: fontRatio(12) },
});
