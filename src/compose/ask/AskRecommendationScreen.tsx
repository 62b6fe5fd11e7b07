/*
 * Draws the screen on which a question is written and posted. One hook holds the text and the
 * sending, another the popup that explains how to ask, and the screen joins them: the text's
 * length drives the counter and the submit button, and the keyboard decides how tall the editor
 * is.
 */
import { Platform, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { dismissKeyboard } from '@/platform/keyboard/keyboard';
import { screenStyles } from '@/ui/frame/screenStyles';
import { useKeyboardVisibility } from '@/ui/inputs/useKeyboardVisibility';
import { AnimatedText } from '@/ui/search/AnimatedText';

import { PostInput } from '../mentions/PostInput';
import { ComposerPage } from '../parts/ComposerPage';
import { FootLink } from '../parts/FootLink';
import { AskRecommendationModal } from './AskRecommendationModal';
import { useAskGuide } from './useAskGuide';
import { MAX_LENGTH, useQuestion } from './useQuestion';

const HINTS = [
  'Use # to add tags',
  'Use @ to mention restaurants',
  'Mention your location to get better reccos',
  'Add a cuisine to get specific reccos',
  'You can ask reccos for your specific use case',
];

const EDITOR_HEIGHT = percentOfHeight(35);
/** Leaves room for the suggestions between the editor and the keyboard. */
const HEIGHT_OVER_KEYBOARD = percentOfHeight(22);

/** Asks the neighbourhood where to eat. */
export default function AskRecommendationScreen(props: ScreenProps<'AskRecommendation'>) {
  // The props are passed on whole because the list of past questions returns here with isConfirmed
  // among the route's params.
  const { editor, isSending, post } = useQuestion(props);
  // Closing the guide changes the input's key, so React mounts a new field; the text survives
  // since it lives in the editor and not in the field.
  const guide = useAskGuide();
  const { isKeyboardVisible } = useKeyboardVisibility();
  // A single character, even a space, enables the button; a text that is too short is turned down
  // after the press.
  const { length } = editor.content;
  // Serves as both the least and the greatest height, so the field doesn't grow with its text.
  const editorHeight = isKeyboardVisible ? HEIGHT_OVER_KEYBOARD : EDITOR_HEIGHT;

  return (
    <>
      <ComposerPage
        submitLabel={strings.btnPostRecco}
        canSubmit={length > 0}
        onSubmit={post}
        isSending={isSending}
        length={length}
        longest={MAX_LENGTH}
        note={<AnimatedText strings={HINTS} textStyles={textStyles.detail} />}
        action={
          Platform.OS === 'ios' &&
          isKeyboardVisible && <FootLink label="Done Editing" onPress={dismissKeyboard} />
        }
      >
        <View style={screenStyles.spaceHorizontal}>
          <PostInput
            // Another field, so that it gets the cursor once the guide has gone.
            key={guide.wasClosed ? 'after the guide' : 'at once'}
            {...editor}
            maxPostLength={MAX_LENGTH}
            minHeight={editorHeight}
            maxHeight={editorHeight}
          />
        </View>
      </ComposerPage>
      <AskRecommendationModal isVisible={guide.isVisible} onClose={guide.close} />
    </>
  );
}
