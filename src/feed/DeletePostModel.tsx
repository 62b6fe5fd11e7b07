import { StackActions } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';

import { afterInteractions } from '@/core/afterInteractions';
import type { AppNavigation } from '@/core/navigation/screens';
import { apiEndpoints, pathTo } from '@/core/net/endpoints';
import { AlertType, type AlertKind } from '@/core/tables/enums';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { showToastMessage } from '@/core/util/toast';
import { useFormPresses } from '@/ui/buttons/formPresses';
import { RemovalSheet } from '@/ui/popups/RemovalSheet';

import { deleteAt } from './deleteAt';
import { checkPost } from './fetchPost';
import { removePost } from './postRecords';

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

function tellLater(type: AlertKind, message: string | undefined, delay: number): void {
  setTimeout(() => showToastMessage({ type, title: strings.lblAlert, message }), delay);
}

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
  const close = () => onRequestClose(false);

  const onDeletePost = async () => {
    const { status, data, message } = await deleteAt(pathTo(apiEndpoints.FEED_POST, slug));
    if (!status) {
      const refusal = message.data?.message;
      // Another try may help.
      if (!refusal) {
        showToastMessage({ type: AlertType.Error, message: message.message });
        return;
      }
      close();
      tellLater(AlertType.Error, refusal, REFUSAL_DELAY_MS);
      void checkPost(slug, message);
      return;
    }
    close();
    tellLater(AlertType.Success, data.message, SUCCESS_DELAY_MS);
    if (navigation.isFocused()) {
      const { index, routes } = navigation.getState();
      // Other tabs show no feed. Where nothing lies below, it takes the place of the post's page.
      const isFeedNext = index === 0 || routes.some(({ name }) => name === 'Feed');
      if (isFromProfile === undefined && isFeedNext) {
        navigation.dispatch(StackActions.popTo('Feed'));
      } else navigation.goBack();
    }
    // The post's own page keeps it until it has slid out.
    afterInteractions(() => removePost(slug));
  };

  return (
    <RemovalSheet
      wantsAnswer
      isVisible={isShowModal}
      heading={heading}
      label={button}
      onClose={close}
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
