import { facesOf, lettersOf } from './faces';
import { readLines } from './textFiles';

/** Somebody who only reads. Many have the same name. */
interface Reader {
  id: number;
  name: string;
  username: string;
  imageUrl: string;
}

const FIRST_ID = 20_001;
const COUNT = 3000;

const names = readLines('people').flatMap((line) => {
  const [firsts, lasts] = line.split(': ').map((part) => part.split(' '));
  return firsts!.flatMap((first) => lasts!.map((last) => `${first} ${last}`));
});

/** Steps through the names so that neighbours in a list aren't cousins. Shares no factor with their number. */
const STEP = names.length % 97 === 0 ? 89 : 97;

export const readers: readonly Reader[] = Array.from({ length: COUNT }, (_, index) => {
  const name = names[(index * STEP) % names.length]!;
  const letters = lettersOf(name);
  // Two in five have no photo.
  const faces = index % 5 < 3 ? facesOf(name.split(' ')[0]!) : [];
  return {
    id: FIRST_ID + index,
    name,
    username: `${letters.slice(0, 15)}${1000 + index}`,
    imageUrl: faces[index % faces.length] ?? '',
  };
});
