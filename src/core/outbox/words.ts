/** What others read of a piece of writing, as it goes over the wire. */
export interface Words {
  body: string;
  media_data?: readonly { media_name?: string }[];
}

/** The backend may give a mention another id than it was sent with. */
const withoutIds = (body: string): string =>
  body.replace(/<!([A-Za-z][^<>[]*)-[\p{L}\p{M}\p{N}]+>/gu, '<!$1>').trim();

const namesOf = ({ media_data: media = [] }: Words): string =>
  media.map(({ media_name: name }) => name).join();

export const saySame = (one: Words, other: Words): boolean =>
  withoutIds(one.body) === withoutIds(other.body) && namesOf(one) === namesOf(other);
