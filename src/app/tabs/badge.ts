import type { NudgeStatus } from '@/core/store/types';

/** What the feed's tab shows over its icon: a text in a pill, a dot, or nothing. */
export function badgeOf(status: NudgeStatus | null): string | 'dot' | null {
  if (!status) return null;
  if (status.new_user === true) return 'NEW';
  if (status.new_user !== false || status.count !== 0) return String(status.count);
  return status.dot ? 'dot' : null;
}

/** What a screen reader says of the badge, behind the tab's name. */
export function badgeWords(status: NudgeStatus | null): string {
  const badge = badgeOf(status);
  if (badge === null) return '';
  return badge === 'dot' || badge === 'NEW' ? ', new' : `, ${badge} new`;
}

/** What analytics calls the badge. Unlike on the screen, a dot comes before a number here. */
export function badgeType(status: NudgeStatus | null): string | null {
  if (!status) return null;
  if (status.new_user) return 'New badge';
  if (status.dot) return 'Dot badge';
  return status.count > 0 ? 'Count badge' : null;
}
