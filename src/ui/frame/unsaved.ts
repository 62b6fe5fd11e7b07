import { useNavigation, usePreventRemove, type NavigationAction } from '@react-navigation/native';
import { useRef } from 'react';

import type { AppNavigation } from '@/core/navigation/screens';
import { showDialog } from '@/platform/dialogs/dialogs';

import { useIsHere } from './useIsHere';

/** Goes back without the question: all is stored by now, or was given up by a press that says so. */
export const backUnasked = { type: 'GO_BACK', payload: { isUnasked: true } } as const;

/** The page's arrow, the back button and the swipe. All else leads on, such as a link or a sign-out. */
const isWayBack = ({ type, payload }: NavigationAction): boolean =>
  ['GO_BACK', 'POP', 'POP_TO_TOP'].includes(type) && payload !== backUnasked.payload;

/**
 * Asks whoever goes back from a half-written page first. Meanwhile the page also outlasts a visit to
 * another tab. Once all is stored, it dispatches `backUnasked`.
 *
 * What this returns waits while the question stands, and answers whether the page goes on. Ask it before
 * anything is sent: a press may count a moment later, and photos take their time.
 */
export function useUnsaved(isUnsaved: boolean, onLeave = () => {}): () => Promise<boolean> {
  const navigation = useNavigation<AppNavigation>();
  const isHere = useIsHere();
  /** The answer to the question, while it stands: whether its writer stays. */
  const answer = useRef<Promise<boolean>>(null);

  usePreventRemove(isUnsaved, ({ data: { action } }) => {
    if (!isWayBack(action)) return navigation.dispatch(action);
    answer.current = new Promise((resolve) => {
      const end = (stays: boolean) => {
        answer.current = null;
        resolve(stays);
      };
      showDialog({
        title: 'Leave this page?',
        message: 'What you have entered will be lost.',
        buttons: [
          { text: 'Stay', style: 'cancel', onPress: () => end(true) },
          {
            text: 'Leave',
            style: 'destructive',
            onPress() {
              end(false);
              // Something may have led on over the question.
              if (!navigation.isFocused()) return;
              onLeave();
              navigation.dispatch(action);
            },
          },
        ],
      });
    });
  });

  return async () => (await answer.current) !== false && isHere();
}
