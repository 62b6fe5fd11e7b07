import { startSession } from '@/auth/session';
import { answerRequests } from '@/core/net/testBackend';
import { signOut } from '@/core/session/signOut';
import { viewer } from '@/core/session/viewer';
import { AlertType } from '@/core/tables/enums';
import { toasts } from '@/core/util/toast';

import type { Person } from '../../../sandbox/records/people';
import { breathe, pass, rest, stopClock } from '../time';
import { createNetwork, type Fate, type Kind } from './network';
import { MORE } from './pages/ownPages';
import { shown } from './pages/page';
import { PAGE_NAMES, pages, renderPages } from './pages/pages';
import { createPresses } from './presses';
import { openTown } from './town';

const NOON = Date.parse('2027-03-05T12:30:00+05:30');

/** The pages of a list that have been read, and whether there are more. */
function isStartOf(told: unknown, all: unknown): boolean {
  if (!Array.isArray(told) || !Array.isArray(all)) return false;
  const rows = told.filter((one) => one !== MORE);
  return (
    rows.every((id, at) => id === all[at]) &&
    (rows.length === all.length) === (rows.length === told.length)
  );
}

/** A phone with its pages, the town behind it, and what its owner wished. */
export async function openRoom() {
  const town = await openTown(NOON);
  const { priya, other } = town;
  let person = priya;
  let story: string[] = [];
  const wishes = new Map<string, { is: unknown; at: number }>();
  /** What somebody else has changed, too: who was last, nobody can say. */
  const contested = new Set<string>();
  /** When the person was last told that something failed. */
  let toldAt = 0;
  /** Nothing was changed elsewhere, lost or refused: all pages must be right without being opened anew. */
  let isQuiet = true;

  const note = (line: string) =>
    void story.push(`${((Date.now() - NOON) / 1000).toFixed(1).padStart(5)} ${line}`);
  const network = createNetwork(town.answer, note);
  const presses = createPresses(town.subjects, (what, is) =>
    is === undefined ? wishes.delete(what) : wishes.set(what, { is, at: Date.now() }),
  );

  function signIn(who: Person): Promise<unknown> {
    person = who;
    const { id, name, email, mobile } = who;
    return startSession({ id, name, email, mobile, token: town.world.tokenOf(who) } as never);
  }

  stopClock(NOON);
  answerRequests(network.carry);
  toasts.listen(({ message, title, type }) => {
    if (type === AlertType.Error) toldAt = Date.now();
    note(`  “${[title, message].filter(Boolean).join(': ')}”`);
  });
  renderPages(town.subjects);
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });

  const unkept = (): string[] => {
    const there = town.has(person);
    return [...wishes].flatMap(([what, { is, at }]) => {
      if (there[what] === is || toldAt >= at || contested.has(what)) return [];
      if (what === 'pin' && !there.follow) return [];
      // Who has been there sees a tick in place of the heart.
      if (what.startsWith('save') && there[what.replace('save', 'been to')]) return [];
      const isSeen = what !== 'new lists' && presses.shows(what) !== is;
      if (isSeen && !isQuiet) return [];
      return `${what}: ${is} was wished, it is ${there[what]}, and nobody said a word.`;
    });
  };
  async function untrue(when: string): Promise<string[]> {
    const there = await town.truth(person);
    return [...shown].flatMap(([page, tells]) =>
      Object.entries(tells)
        .filter(([what, is]) => is !== there[what] && !isStartOf(is, there[what]))
        .map(([what, is]) => `${when}, “${page}” tells ${what}: ${is}; it is ${there[what]}.`),
    );
  }

  const room = {
    ...{ town, presses, note, pass },
    isThere: () => viewer() !== null,
    isOwner: () => viewer() !== null && person === priya,

    async enter(open: readonly string[], slow: readonly Kind[]): Promise<void> {
      network.be([]);
      pages.closeAll();
      await rest();
      await signOut('logout');
      await rest();
      town.putBack();
      presses.begin();
      await signIn(priya);
      await rest();
      jest.setSystemTime(NOON);
      wishes.clear();
      contested.clear();
      [story, toldAt, isQuiet] = [[], 0, true];
      note(`open: ${open.join(', ')}; slow: ${slow.join(', ') || 'nothing'}`);
      open.forEach(pages.open);
      await pass(500);
      network.be(slow);
    },

    meet(kind: Kind, fate: Fate): void {
      network.meet(kind, fate);
      if (!fate.includes('late')) isQuiet = false;
    },
    async turnElsewhere(what: string): Promise<void> {
      isQuiet = false;
      contested.add(what);
      await town.turn(person, what);
    },
    friendLikes(): void {
      isQuiet = false;
      town.friendLikes();
    },

    async logOut(): Promise<void> {
      // What is on its way then may arrive or not.
      wishes.clear();
      pages.closeAll();
      await signOut('logout');
    },
    async signIn(isSame: boolean): Promise<void> {
      wishes.clear();
      const open = PAGE_NAMES.filter(pages.isOpen);
      pages.closeAll();
      await signIn(isSame ? person : person === priya ? other : priya);
      open.forEach(pages.open);
    },

    /** Once all is at rest: what was wished is there, or the person knows better; and no page tells anything else. */
    async expectAgreement(): Promise<void> {
      await rest();
      note('— at rest');
      network.be([]);
      if (!viewer()) await room.signIn(true);
      await rest();
      const faults = [...unkept(), ...(isQuiet ? await untrue('At rest') : [])];
      note('— all pages anew');
      pages.closeAll();
      await breathe();
      PAGE_NAMES.forEach(pages.open);
      await rest();
      faults.push(...(await untrue('Opened anew')));
      if (faults.length > 0) throw new Error([...faults, ...story].join('\n'));
    },
  };
  return room;
}

export type Room = Awaited<ReturnType<typeof openRoom>>;
