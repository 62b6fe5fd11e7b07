/*
 * Asks for a written comment, with a title and hint that follow the verdict given. The text lives
 * in the parent: typing goes out through `onChange` and returns as `comment`.
 */
import { StyleSheet, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { percentOfWidth } from '@/core/tables/windowShare';
import { Heading } from '@/ui/frame/Heading';
import { screenStyles } from '@/ui/frame/screenStyles';
import { CustomInput } from '@/ui/inputs/CustomInput';
import type { Verdict } from '@/ui/rating/ratings';

import { FEEDBACK_MESSAGE } from './reviewTexts';

interface Props {
  ratingId: Verdict;
  comment: string;
  onChange: (comment: string) => void;
}

export function CommentInputBox({ ratingId, comment, onChange }: Props) {
  // Read at every render, so another verdict changes the wording and leaves the typed text alone.
  const { commentTitle, placeholder } = FEEDBACK_MESSAGE[ratingId];
  return (
    <View style={screenStyles.spaceHorizontal}>
      <Heading heading={commentTitle} />
      <CustomInput
        multiline
        accessibilityLabel={commentTitle}
        placeholder={placeholder}
        value={comment}
        onChangeText={onChange}
        fontSize={fontRatio(12)}
        style={styles.input}
      />
    </View>
  );
}

/**
 * On a window 400 wide the box grows from 88 to 96 at most. Android would centre the text
 * vertically without the alignment.
 */
const styles = StyleSheet.create({
  input: {
    // Three lines, which the longest hint takes.
    minHeight: percentOfWidth(22),
    maxHeight: percentOfWidth(24),
    marginTop: fontRatio(12),
    textAlignVertical: 'top',
  },
});
