import { useEffect, useRef, useState, type RefObject } from 'react';
import type { View } from 'react-native';

import { showDialog } from '@/platform/dialogs/dialogs';
import { stories } from '@/platform/share/stories';

import { fetchShareLink, type SharedEntity } from './fetchShareLink';
import { handOn } from './handOn';
import { shareOptions, type ShareWay } from './shareOptions';
import { shareStory } from './story';

interface Shared {
  message: string;
  /** Left out, the message goes out with the link that it has. */
  entity: SharedEntity | undefined;
  view: RefObject<View | null> | undefined;
  isOpen: boolean;
  close: () => void;
}

/** One link at a time: while one is on its way, other presses don't count. */
export function useShare({ message, entity, view, isOpen, close }: Shared) {
  const [pending, setPending] = useState<ShareWay>();
  const request = useRef<AbortController>(null);
  // Who closes the sheet has thought better of it.
  useEffect(() => () => request.current?.abort(), [isOpen]);

  const share = async (way: ShareWay) => {
    if (pending || !isOpen) return;
    let link: string | undefined;
    if (entity) {
      const { signal } = (request.current = new AbortController());
      setPending(way);
      const reply = await fetchShareLink(entity, shareOptions[way].channel, signal);
      setPending(undefined);
      if (signal.aborted) return;
      if ('problem' in reply) return showDialog({ title: '', message: reply.problem });
      link = reply.link;
    }
    close();
    if (way !== 'instagram') return handOn(way, message, link);
    if (stories && view?.current) await shareStory(stories, view.current).catch(() => {});
  };
  return { pending, share };
}
