import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

const FOLDER = join(__dirname, '../pictures');

/** The drawn pictures: "dishes/masala-dosa" → its file. */
const masters = new Map<string, string>(
  existsSync(FOLDER)
    ? readdirSync(FOLDER, { recursive: true, encoding: 'utf8' })
        .filter((file) => /\.(webp|png|jpe?g)$/.test(file))
        .map((file) => [file.replace(/\.\w+$/, ''), join(FOLDER, file)])
    : [],
);

export const findMaster = (kind: string, name: string): string | undefined =>
  masters.get(`${kind}/${name}`);
