import { useLayoutEffect } from 'react';

/** Whom and what the stories are about. */
export interface Subjects {
  /** Who wrote the post, and somebody whose list of people names them. */
  author: number;
  authorName: string;
  friendOfAuthor: number;
  /** Slugs. */
  post: string;
  question: string;
  list: string;
  /** One below the post. */
  comment: number;
  /** Restaurants by their own number. */
  places: readonly number[];
}

export type Tells = Readonly<Record<string, unknown>>;

/** What each open page shows. */
export const shown = new Map<string, Tells>();
/** What can be pressed, such as "follow (author)". */
export const buttons = new Map<string, () => unknown>();

/** A page in place of its drawing: it tells what it would show, and offers its buttons. */
export function usePage(page: string, tells: Tells, presses: Record<string, () => unknown> = {}) {
  useLayoutEffect(() => {
    const names = Object.keys(presses).map((name) => `${name} (${page})`);
    shown.set(page, tells);
    Object.values(presses).forEach((press, at) => buttons.set(names[at]!, press));
    return () => {
      shown.delete(page);
      names.forEach((name) => buttons.delete(name));
    };
  });
}
