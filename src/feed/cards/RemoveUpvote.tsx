import { StyleSheet, Text } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { memo } from '@/platform/memo';
import { PopupButton } from '@/ui/popups/PopupButton';
import { PopupCard } from '@/ui/popups/PopupCard';
import { SlidingSheet } from '@/ui/popups/SlidingSheet';

interface Props {
  isShowModal?: boolean;
  onRequestClose: (isShown: false) => void;
  onRemove: () => void;
}

/** Asks before the only vote for a restaurant is taken back: it then leaves the question. */
export const RemoveUpvote = memo(function RemoveUpvote({
  isShowModal = true,
  onRequestClose,
  onRemove,
}: Props) {
  const close = () => onRequestClose(false);
  return (
    <SlidingSheet isVisible={isShowModal} onDismiss={close}>
      <PopupCard heading={strings.lblRemoveUpvote} onClose={close}>
        <Text style={styles.text}>{strings.lblRemoveUpvoteSubtitle}</Text>
        <PopupButton
          noDebounce
          type="delete"
          label={strings.btnYesRemoveUpvote}
          onPress={onRemove}
        />
      </PopupCard>
    </SlidingSheet>
  );
});

const styles = StyleSheet.create({
  text: { ...textStyles.body, marginTop: fontRatio(12), color: colorPalette.silver },
});
