/**
 * Cleans what the backend sends, so that one odd field never takes a screen away. A table of fields
 * is both the reader of a record and its type:
 *
 *     const readDish = record({ id: needed(number), name: or(text, ''), tags: listOf(text) });
 *     type Dish = Read<typeof readDish>; // { id: number; name: string; tags?: string[] }
 *
 * A reader answers undefined for what it can't use: null, another type, half a record. The field is
 * then missing. A record that misses a `needed` one is itself of no use, and lists leave it out.
 */
export type Reader<Value> = (sent: unknown) => Value;

export type Read<From extends Reader<unknown>> = Exclude<ReturnType<From>, undefined>;

/** Numbers count as texts too. */
export const text: Reader<string | undefined> = (sent) =>
  typeof sent === 'string' ? sent : number(sent)?.toString();

/**
 * What people call themselves, or a line of the backend's that names them, without the characters that turn
 * the direction of all that is written behind them: a username would read as another one.
 */
export const personName: Reader<string | undefined> = (sent) =>
  text(sent)?.replace(/[\u202A-\u202E\u2066-\u2069]/g, '');

/** Texts that hold a number count as one. */
export const number: Reader<number | undefined> = (sent) => {
  const value = typeof sent === 'string' && sent.trim() ? Number(sent) : sent;
  return typeof value === 'number' && Number.isFinite(value) ? value : undefined;
};

export const flag: Reader<boolean | undefined> = (sent) =>
  typeof sent === 'boolean' ? sent : undefined;

/** A yes or no that comes as 1 or 0. */
export const bit: Reader<0 | 1 | undefined> = (sent) => {
  const value = typeof sent === 'boolean' ? Number(sent) : number(sent);
  return value === 0 || value === 1 ? value : undefined;
};

/** Comes as a number or as a text, and goes back as it came. */
export const id: Reader<number | string | undefined> = (sent) =>
  typeof sent === 'string' && sent !== ''
    ? sent
    : typeof sent === 'number'
      ? number(sent)
      : undefined;

/** One of a few words. Others count as missing. */
export const oneOf =
  <Word extends string>(...words: readonly Word[]): Reader<Word | undefined> =>
  (sent) =>
    words.find((word) => word === sent);

/** A record whose fields nobody here knows, such as the filters that a banner stands for. */
export const anyRecord: Reader<Record<string, unknown> | undefined> = (sent) =>
  typeof sent === 'object' && sent !== null && !Array.isArray(sent)
    ? (sent as Record<string, unknown>)
    : undefined;

/** For what nobody here looks into, only passes on. */
export const asSent: Reader<unknown> = (sent) => sent ?? undefined;

/** A list without the entries that can't be used. */
export const listOf =
  <Item>(read: Reader<Item | undefined>): Reader<Item[] | undefined> =>
  (sent) =>
    Array.isArray(sent)
      ? sent.map(read).filter((item): item is Item & {} => item !== undefined)
      : undefined;

/** A list that counts only as a whole: one entry that can't be used spoils it. */
export const wholeListOf =
  <Item>(read: Reader<Item | undefined>): Reader<Item[] | undefined> =>
  (sent) => {
    const items = listOf(read)(sent);
    return items?.length === (sent as unknown[] | undefined)?.length ? items : undefined;
  };

/** A record of records by key, without those that can't be used. */
export const mapOf =
  <Item>(read: Reader<Item | undefined>): Reader<Record<string, Item> | undefined> =>
  (sent) => {
    const entries = Object.entries(anyRecord(sent) ?? {}).flatMap(([key, value]) => {
      const item = read(value);
      return item === undefined ? [] : [[key, item] as const];
    });
    return anyRecord(sent) && Object.fromEntries(entries);
  };

/** A reader that puts something in place of a missing value. */
export const or =
  <Value>(read: Reader<Value | undefined>, otherwise: Value): Reader<Value> =>
  (sent) =>
    read(sent) ?? otherwise;

const neededReaders = new WeakSet<Reader<unknown>>();

/** A field without which the whole record is of no use. */
export function needed<Value>(read: Reader<Value | undefined>): Reader<Value> {
  // `record` drops the record before anybody could meet the missing value.
  const reader = ((sent) => read(sent)) as Reader<Value>;
  neededReaders.add(reader);
  return reader;
}

type Fields = Record<string, Reader<unknown>>;
type Cleaned<Of extends Fields> = {
  [Name in keyof Of as undefined extends ReturnType<Of[Name]> ? never : Name]: ReturnType<Of[Name]>;
} & {
  [Name in keyof Of as undefined extends ReturnType<Of[Name]> ? Name : never]?: Exclude<
    ReturnType<Of[Name]>,
    undefined
  >;
};

export const record =
  <Of extends Fields>(fields: Of): Reader<Cleaned<Of> | undefined> =>
  (sent) => {
    const source = anyRecord(sent);
    if (!source) return undefined;
    const clean: Record<string, unknown> = {};
    for (const [name, read] of Object.entries(fields)) {
      const value = read(source[name]);
      if (value !== undefined) clean[name] = value;
      else if (neededReaders.has(read)) return undefined;
    }
    return clean as Cleaned<Of>;
  };
