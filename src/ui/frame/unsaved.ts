import { useNavigation, usePreventRemove, type NavigationAction } from '@react-navigation/native';

import type { AppNavigation } from '@/core/navigation/screens';
import { showDialog } from '@/platform/dialogs/dialogs';

/** Goes back without the question: all is stored by now, or was given up by a press that says so. */
export const backUnasked = { type: 'GO_BACK', payload: { isUnasked: true } } as const;

/** The page's arrow, the back button and the swipe. All else leads on, such as a link or a sign-out. */
const isWayBack = ({ type, payload }: NavigationAction): boolean =>
  ['GO_BACK', 'POP', 'POP_TO_TOP'].includes(type) && payload !== backUnasked.payload;

/**
 * Asks whoever goes back from a half-written page first. Meanwhile the page also outlasts a visit to
 * another tab. Once all is stored, it dispatches `backUnasked`.
 */
export function useUnsaved(isUnsaved: boolean): void {
  const navigation = useNavigation<AppNavigation>();
  usePreventRemove(isUnsaved, ({ data: { action } }) => {
    if (!isWayBack(action)) return navigation.dispatch(action);
    showDialog({
      title: 'Leave this page?',
      message: 'What you have entered will be lost.',
      buttons: [
        { text: 'Stay', style: 'cancel' },
        {
          text: 'Leave',
          style: 'destructive',
          // It may have been sent over the question.
          onPress: () => navigation.isFocused() && navigation.dispatch(action),
        },
      ],
    });
  });
}
