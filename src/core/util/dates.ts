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
const DAYS = 'Sunday Monday Tuesday Wednesday Thursday Friday Saturday'.split(' ');

const twoDigits = (value: number): string => String(value).padStart(2, '0');

const WRITERS = {
  YYYY: (date: Date) => String(date.getFullYear()),
  MMMM: (date: Date) => MONTHS[date.getMonth()]!,
  MMM: (date: Date) => MONTHS[date.getMonth()]!.slice(0, 3),
  MM: (date: Date) => twoDigits(date.getMonth() + 1),
  DD: (date: Date) => twoDigits(date.getDate()),
  D: (date: Date) => String(date.getDate()),
  dddd: (date: Date) => DAYS[date.getDay()]!,
  ddd: (date: Date) => DAYS[date.getDay()]!.slice(0, 3),
  HH: (date: Date) => twoDigits(date.getHours()),
  hh: (date: Date) => twoDigits(date.getHours() % 12 || 12),
  h: (date: Date) => String(date.getHours() % 12 || 12),
  mm: (date: Date) => twoDigits(date.getMinutes()),
  A: (date: Date) => (date.getHours() < 12 ? 'AM' : 'PM'),
};

type Token = keyof typeof WRITERS;

/** The tokens of a format, longest first, and text in brackets. Everything else stands for itself. */
const TOKENS = /\[([^\]]*)\]|YYYY|MMMM|MMM|MM|DD|D|dddd|ddd|HH|hh|h|mm|A/g;

const writeDate = (date: Date, format: string): string =>
  format.replace(TOKENS, (token, literal?: string) => literal ?? WRITERS[token as Token](date));

/**
 * The server names days without their year: "January 02 (Friday)". The weekday tells which year is
 * meant; without a weekday that fits, it is the next such day.
 */
function yearOf(month: number, day: number, weekday: number): number {
  const now = new Date();
  const today = new Date(now.getFullYear(), now.getMonth(), now.getDate());
  const thisYear = now.getFullYear();
  const fits = [thisYear, thisYear + 1, thisYear - 1].find(
    (year) => new Date(year, month, day).getDay() === weekday,
  );
  return fits ?? (new Date(thisYear, month, day) < today ? thisYear + 1 : thisYear);
}

const startsWith = (name: string) => (full: string) =>
  full.slice(0, 3).toLowerCase() === name.slice(0, 3).toLowerCase();

/** Punctuation and spaces may differ from the format, and what follows the date is ignored. */
function readByFormat(text: string, format: string): Date | null {
  const parts: string[] = format.match(TOKENS) ?? [];
  const tokens = parts.filter((part): part is Token => part in WRITERS);
  const pattern = tokens.map((token) =>
    token === 'YYYY' ? '(\\d{4})' : /MMM|ddd|A/.test(token) ? '([A-Za-z]+)' : '(\\d{1,2})',
  );
  const values = new RegExp(`^\\W*${pattern.join('\\W*')}`).exec(text)?.slice(1);
  if (!values) return null;

  const valueOf = (...names: Token[]) => values[tokens.findIndex((token) => names.includes(token))];
  const now = new Date();
  const monthName = valueOf('MMMM', 'MMM');
  const dayText = valueOf('DD', 'D');
  const month = monthName
    ? MONTHS.findIndex(startsWith(monthName))
    : Number(valueOf('MM') ?? now.getMonth() + 1) - 1;
  const day = Number(dayText ?? now.getDate());
  const weekday = DAYS.findIndex(startsWith(valueOf('dddd', 'ddd') ?? '?'));
  const year = Number(
    valueOf('YYYY') ?? (dayText ? yearOf(month, day, weekday) : now.getFullYear()),
  );

  const half = valueOf('A')?.toLowerCase();
  const hours = Number(valueOf('HH', 'hh', 'h') ?? 0);
  const minutes = Number(valueOf('mm') ?? 0);
  const date = new Date(
    year,
    month,
    day,
    half ? (hours % 12) + (half.startsWith('p') ? 12 : 0) : hours,
    minutes,
  );
  // A day or hour that doesn't exist would roll over into another one.
  const exists = date.getMonth() === month && date.getDate() === day && minutes < 60;
  return exists ? date : null;
}

const ISO = /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d(?::\d\d(?:\.\d+)?)?) ?(Z|[+-]\d\d:?\d\d)?)?$/;

/** Times without a zone are local, and so are plain days, which `Date` alone takes for UTC. */
function readFreely(text: string): Date {
  const [, day, time = '00:00', zone = ''] = ISO.exec(text.trim()) ?? [];
  return new Date(day ? `${day}T${time}${zone.replace(/(\d\d)(\d\d)$/, '$1:$2')}` : text);
}

/** Null when the text doesn't read as a date. */
export function readDate(date: Date | string, format?: string): Date | null {
  const value =
    typeof date !== 'string' ? date : format ? readByFormat(date, format) : readFreely(date);
  return value && !Number.isNaN(value.getTime()) ? value : null;
}

export interface DateToFormat {
  date: Date | string | null | undefined;
  /** How a text is to be read, such as "DD/MM/YYYY HH:mm". ISO texts need none. */
  inputFormat?: string;
  outputFormat: string;
}

/** Writes a date as "MMMM DD, YYYY (dddd) [at] hh:mm A" and the like. Empty without a date. */
export function formatDate({ date, inputFormat, outputFormat }: DateToFormat): string {
  const value = date ? readDate(date, inputFormat) : null;
  return value ? writeDate(value, outputFormat) : '';
}
