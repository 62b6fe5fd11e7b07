/*
 * Reads the first names and family names of the sandbox's people, works out for each first name
 * which kind of face to draw, and writes the portraits as WebP files with a manifest that lists
 * them. The list is read before the old folder is removed, so a missing list costs no pictures.
 * The manifest comes last, when every file it names has been written.
 */
import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { drawNeighbour, type Kind } from './neighbourLooks';

/*
 * Draws the photos that the neighbours of the sandbox have in their profiles: `npx tsx neighbours.ts`. Each first name of
 * `sandbox/neighbours/people.txt` gets two faces, so namesakes don't look alike.
 */

const PORTRAITS = 2;
/** The largest place is on somebody's profile: a tenth of the screen's height, two pixels for each point. */
const SIZE = 192;

/**
 * Names must be spelt as in the list, capitals included; a name that isn't found here is drawn as
 * a man.
 */
const WOMEN = new Set(
  `Aditi Kavya Pooja Shruti Neha Swati Aishwarya Lakshmi Divya Vidya Janani Deepa Shilpa Rashmi Pavithra Ramya Anu Lekha
  Nimisha Athira Gayathri Sneha Harika Keerthi Sirisha Anusha Debjani Moumita Paroma Titas Sohini Amruta Gauri Manasi
  Vaidehi Ketaki Hetal Krupa Dhara Foram Riddhi Simran Jasleen Kirandeep Gurleen Sana Ayesha Nazia Fatima Mehreen Freny
  Roshni Dilnaz Sharmila Melita Rhea Cheryl Pema Deki Daphi Ibanri Mira Meenal Ira Tanvi Mrinal Nandini Leela`.split(
    /\s+/,
  ),
);

const here = dirname(fileURLToPath(import.meta.url));
const town = join(here, '../../sandbox');
const target = join(town, 'pictures/neighbours');

const text = await readFile(join(town, 'neighbours/people.txt'), 'utf8');
/**
 * Only the text before the first line that starts with `= ` counts, and in it only lines with a
 * colon and a space: first names to the left, family names to the right. The first family name on
 * a line decides the kind for all its first names.
 */
const people = text
  .split('\n= ')[0]!
  .split('\n')
  .filter((line) => line.includes(': '))
  .flatMap((line): [name: string, kind: Kind][] => {
    const [firsts, lasts] = line.split(': ');
    const isSikh = lasts!.startsWith('Singh');
    const mayCover = lasts!.startsWith('Khan');
    return firsts!
      .split(' ')
      .map((name) => [
        name,
        WOMEN.has(name) ? (mayCover ? 'covered woman' : 'woman') : isSikh ? 'sikh' : 'man',
      ]);
  });

await rm(target, { recursive: true, force: true });
await mkdir(target, { recursive: true });
const entries: string[] = [];
let bytes = 0;
// The second round of portraits starts where the first ends, so no number is used twice: among 100
// people, the one at index 3 gets 3 and 103. Adding a person therefore changes existing second
// faces too.
for (const [index, [first, kind]] of people.entries()) {
  for (let portrait = 1; portrait <= PORTRAITS; portrait += 1) {
    const name = `${first.toLowerCase()}-${portrait}`;
    const svg = drawNeighbour(kind, index + (portrait - 1) * people.length, SIZE);
    const { size } = await sharp(Buffer.from(svg))
      .webp({ quality: 80, effort: 6, smartSubsample: true })
      .toFile(join(target, `${name}.webp`));
    bytes += size;
    const words = [kind.includes('woman') ? 'woman' : 'man'];
    entries.push(
      `  ${JSON.stringify({ kind: 'people', name, words, file: `neighbours/${name}.webp` })}`,
    );
  }
}
await writeFile(join(target, 'manifest.json'), `[\n${entries.join(',\n')}\n]\n`);
console.log(`${entries.length} faces, ${Math.round(bytes / 1024)} kB`);
