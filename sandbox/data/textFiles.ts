import { readFileSync } from 'node:fs';
import { join } from 'node:path';

const FOLDER = join(__dirname, '../neighbours');

/** What neighbours say, by the headings "= name" of its file. Lines that begin with "# " explain the file. */
export function readSections(...files: readonly string[]): Map<string, string[]> {
  const sections = new Map<string, string[]>();
  for (const file of files) {
    let lines: string[] = [];
    sections.set('', lines);
    for (const line of readFileSync(join(FOLDER, `${file}.txt`), 'utf8').split('\n')) {
      if (line.startsWith('= ')) sections.set(line.slice(2), (lines = []));
      else if (line && !line.startsWith('# ')) lines.push(line);
    }
  }
  return sections;
}

export const readLines = (file: string): string[] => readSections(file).get('')!;

export interface About {
  kitchens: string[];
  text: string;
}

/** "biryani, kebab: Late dinner?" names the kitchens that the text is about. */
export function readAbout(line: string): About {
  const found = /^([a-z, -]+): /.exec(line);
  return found
    ? { kitchens: found[1]!.split(', '), text: line.slice(found[0].length) }
    : { kitchens: [], text: line };
}
