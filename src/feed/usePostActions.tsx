import { useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';

import type { AppNavigation } from '@/core/navigation/screens';

import { RemoveUpvote } from './cards/RemoveUpvote';
import { createPostActions, vote, type Vote } from './postActions';
import type { PostActions, PostHost } from './types';

interface HostedActions {
  actions: PostActions;
  /** To be drawn beside the list: asks before the only vote for a restaurant is taken back. */
  question: ReactNode;
}

/** What the cards of posts leave to the screen that shows them. */
export function usePostActions(host: PostHost): HostedActions {
  const navigation = useNavigation<AppNavigation>();
  const [removal, setRemoval] = useState<Vote | null>(null);
  const close = () => setRemoval(null);

  return {
    actions: createPostActions(navigation, host, setRemoval),
    question: (
      <RemoveUpvote
        isShowModal={removal !== null}
        onRequestClose={close}
        onRemove={() => {
          close();
          if (removal) void vote(removal, host);
        }}
      />
    ),
  };
}
