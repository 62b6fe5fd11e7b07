/*
 * Fills the shared `RemovalSheet` with the texts for taking back an upvote. It keeps no state: the
 * owner holds the flag, and both answers go back to it.
 */
import { StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { memo } from '@/platform/memo';
import { RemovalSheet } from '@/ui/popups/RemovalSheet';

interface Props {
  isShowModal: boolean;
  /**
   * Gets `false` and nothing else, so a boolean state setter fits here directly.
   */
  onRequestClose: (isShown: false) => void;
  onRemove: () => void;
}

/** Asks before the only vote for a restaurant is taken back: it then leaves the question. */
export const RemoveUpvote = memo(function RemoveUpvote({
  isShowModal,
  onRequestClose,
  onRemove,
}: Props) {
  // `onRemove` is passed on untouched; nothing in this component lowers `isShowModal` after it.
  return (
    <RemovalSheet
      isVisible={isShowModal}
      heading={strings.lblRemoveUpvote}
      label={strings.btnYesRemoveUpvote}
      onClose={() => onRequestClose(false)}
      onRemove={onRemove}
    >
      <Text style={styles.text}>{strings.lblRemoveUpvoteSubtitle}</Text>
    </RemovalSheet>
  );
});

const styles = StyleSheet.create({
  text: { ...textStyles.body, marginTop: fontRatio(12), color: colorPalette.silver },
});
