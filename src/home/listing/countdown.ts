import { onIndianClock } from '@/core/indianClock';

const DAY_S = 24 * 60 * 60;

/** Seconds after midnight of "opens at 7:30 AM". Without a time it is six in the morning. */
function clockSeconds(text: string): number {
  const [, hours, minutes, half] = /(\d+):(\d+)\s(\wM)/.exec(text) ?? [null, '6', '00', 'AM'];
  const hour =
    half === 'PM' || half === 'AM'
      ? (Number(hours) % 12) + (half === 'PM' ? 12 : 0)
      : Number(hours);
  return (hour * 60 + Number(minutes)) * 60;
}

/** How long the backend may call it night after the phone's clock shows the opening time. */
const CLOCKS_DIFFER_S = 60 * 60;

/** Seconds until India's clock shows the opening time again, or 0 right after it: it opens any moment. */
export function secondsToOpen(openTime: string, now: Date): number {
  const clock = onIndianClock(now);
  const present = (clock.getUTCHours() * 60 + clock.getUTCMinutes()) * 60 + clock.getUTCSeconds();
  const left = (clockSeconds(openTime) - present + 2 * DAY_S) % DAY_S;
  return left > DAY_S - CLOCKS_DIFFER_S ? 0 : left;
}

/** Hours, minutes and seconds, each with two digits. */
export const clockDigits = (seconds: number): [hours: string, minutes: string, seconds: string] =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60].map((value) =>
    String(Math.floor(value)).padStart(2, '0'),
  ) as [string, string, string];
