import type { ExploreFriend } from '@/explore/types';

/** How many members show until the person asks for all. */
export const FIRST_MEMBERS = 6;

export type FriendListRow =
  | { kind: 'morsleFriend' | 'nonMorsle'; friend: ExploreFriend }
  /** Shows all members, or only the first again. */
  | { kind: 'toggle' }
  | { kind: 'invite heading' };

/** Members, then contacts who could become one, as one list: in a list of its own each would scroll apart. */
export function friendRows(
  members: readonly ExploreFriend[],
  isExpanded: boolean,
  invitable: readonly ExploreFriend[],
): FriendListRow[] {
  const hasToggle = members.length > FIRST_MEMBERS;
  const shown = isExpanded ? members : members.slice(0, FIRST_MEMBERS);
  return [
    ...shown.map((friend) => ({ kind: 'morsleFriend' as const, friend })),
    ...(hasToggle ? [{ kind: 'toggle' as const }] : []),
    ...(invitable.length > 0 ? [{ kind: 'invite heading' as const }] : []),
    ...invitable.map((friend) => ({ kind: 'nonMorsle' as const, friend })),
  ];
}

export const keyOfRow = (row: FriendListRow): string =>
  'friend' in row ? `${row.kind} ${row.friend.id}` : row.kind;
