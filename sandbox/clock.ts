const MINUTE = 60_000;
const INDIA_OFFSET = 5.5 * 60 * MINUTE;
const MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];
const DAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

const two = (value: number) => String(value).padStart(2, '0');

/** A moment as a clock on a wall in India shows it, whatever zone the server runs in. */
export class IndiaTime {
  readonly #wall: Date;

  constructor(readonly epoch: number) {
    this.#wall = new Date(epoch + INDIA_OFFSET);
  }

  static of(year: number, month: number, day: number, minutes = 0): IndiaTime {
    return new IndiaTime(Date.UTC(year, month - 1, day, 0, minutes) - INDIA_OFFSET);
  }

  /** Minutes since midnight. */
  get minutes(): number {
    return this.#wall.getUTCHours() * 60 + this.#wall.getUTCMinutes();
  }

  get weekday(): number {
    return this.#wall.getUTCDay();
  }

  get midnight(): IndiaTime {
    return new IndiaTime(
      Math.floor(this.#wall.getTime() / (1440 * MINUTE)) * 1440 * MINUTE - INDIA_OFFSET,
    );
  }

  plusMinutes(minutes: number): IndiaTime {
    return new IndiaTime(this.epoch + minutes * MINUTE);
  }

  /** "March 05 (Wednesday)", the way days are named in the list of slots. */
  get dayName(): string {
    return `${MONTHS[this.#wall.getUTCMonth()]} ${two(this.#wall.getUTCDate())} (${DAYS[this.weekday]})`;
  }

  /** "2027-03-05T19:30:00+05:30" */
  get iso(): string {
    return `${this.#wall.toISOString().slice(0, 19)}+05:30`;
  }

  /** "07:30 PM" */
  get time(): string {
    return clockText(this.minutes);
  }

  /** "05 Mar 2027, 07:30 PM" */
  get stamp(): string {
    const month = MONTHS[this.#wall.getUTCMonth()]!.slice(0, 3);
    return `${two(this.#wall.getUTCDate())} ${month} ${this.#wall.getUTCFullYear()}, ${this.time}`;
  }
}

/**
 * The coming day of a name like "March 05 (Wednesday)", "March 05, 2027 (Friday)" or "05 March", at
 * its midnight.
 */
export function dayNamed(name: string, now: IndiaTime): IndiaTime | null {
  const month = MONTHS.findIndex((one) => name.includes(one)) + 1;
  const day = Number(/\b\d{1,2}\b/.exec(name)?.[0]);
  if (!month || !day) return null;
  const year = /\b\d{4}\b/.exec(name)?.[0];
  if (year) return IndiaTime.of(Number(year), month, day);
  const thisYear = Number(now.iso.slice(0, 4));
  const found = IndiaTime.of(thisYear, month, day);
  return found.epoch < now.midnight.epoch ? IndiaTime.of(thisYear + 1, month, day) : found;
}

/** "07:30 PM" or "19:30" → 1170 */
export function minutesOf(text: string): number | null {
  const found = /^(\d{1,2}):(\d\d)(?: ([AP])M)?$/i.exec(text.trim());
  if (!found) return null;
  const [, hour, minute, half] = found;
  const from = !half ? Number(hour) : (Number(hour) % 12) + (half.toUpperCase() === 'P' ? 12 : 0);
  return from * 60 + Number(minute);
}

/** 1170 → "07:30 PM" */
export function clockText(minutes: number): string {
  const hour = Math.floor(minutes / 60) % 24;
  return `${two(hour % 12 || 12)}:${two(minutes % 60)} ${hour < 12 ? 'AM' : 'PM'}`;
}

/** The sandbox's own time: it runs on from where it was set, or stands still for tests. */
export class Clock {
  #start: number;
  #setAt = Date.now();

  constructor(
    start: number,
    public frozen: boolean,
  ) {
    this.#start = start;
  }

  get now(): IndiaTime {
    return new IndiaTime(this.frozen ? this.#start : this.#start + Date.now() - this.#setAt);
  }

  set(epoch: number, frozen = this.frozen): void {
    this.#start = epoch;
    this.#setAt = Date.now();
    this.frozen = frozen;
  }
}

/**
 * The time to start with when a person just wants to look around: now, or the coming lunchtime when it is so late in
 * India that hardly a kitchen is open.
 */
export function lunchtimeIfNight(epoch = Date.now()): number {
  const now = new IndiaTime(epoch);
  if (now.minutes >= 11 * 60 && now.minutes < 21 * 60 + 30) return epoch;
  const day = now.minutes < 11 * 60 ? now : now.plusMinutes(1440);
  return day.midnight.plusMinutes(12 * 60 + 30).epoch;
}
