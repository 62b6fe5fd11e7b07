/*
 * Takes a reason for leaving in the person's own words and hands it to DeleteAccountModel. Typing
 * runs through change, which keeps the text and its error in step; the delete button then opens
 * the dialog, provided the text holds more than blanks. Text, error and the dialog's visibility
 * are all state of this screen, so closing the dialog leaves the text as it was.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { AlertText } from '@/ui/frame/AlertText';
import { CustomInput } from '@/ui/inputs/CustomInput';

import { DeleteAccountModel } from './DeleteAccountModel';
import { DeletionPage } from './DeletionPage';

/** For any other reason: nobody leaves without a word. */
export default function DeleteAccountOtherScreen() {
  const [feedback, setFeedback] = useState('');
  const [error, setError] = useState('');
  const [isAsking, setIsAsking] = useState(false);

  const change = (text: string) => {
    setFeedback(text);
    // An emptied field shows the error at once. An untouched one shows none and merely keeps the
    // button disabled.
    setError(text ? '' : strings.lblEnterFeedbackValidation);
  };

  const onDeletePressed = () => {
    // Blanks alone get past the button's own check, since a string of three spaces is truthy, so
    // the trimmed text is tested here. Such a text sets the error, which disables the button until
    // the text changes again.
    if (feedback.trim()) setIsAsking(true);
    else setError(strings.lblEnterFeedbackValidation);
  };

  return (
    <DeletionPage subtitle={strings.lblSomething}>
      <Text style={styles.text}>{strings.lblShareFeedback}</Text>
      <View style={styles.field}>
        <CustomInput
          multiline
          value={feedback}
          active={feedback !== ''}
          accessibilityLabel={strings.lblEnterFeedback}
          placeholder={strings.lblEnterFeedback}
          onChangeText={change}
          style={[styles.box, !!error && styles.wrong]}
        />
        {!!error && <AlertText style={styles.error}>{error}</AlertText>}
      </View>
      <PrimaryButton
        noDebounce
        type="delete"
        label={strings.lblDeleteAccount.toUpperCase()}
        disabled={!feedback || !!error}
        onPress={onDeletePressed}
      />
      <DeleteAccountModel
        isShowModal={isAsking}
        reasons={feedback}
        onRequestClose={() => setIsAsking(false)}
      />
    </DeletionPage>
  );
}

const styles = StyleSheet.create({
  text: { ...textStyles.body, fontSize: fontRatio(14), lineHeight: fontRatio(21) },
  field: { gap: fontRatio(6) },
  box: { height: percentOfHeight(15), textAlignVertical: 'top' },
  wrong: { borderColor: colorPalette.meatRed },
  error: { ...textStyles.body, color: colorPalette.meatRed },
});
