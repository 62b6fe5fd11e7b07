/**
 * The bundler puts every module that several lazy screens share into one file, and all of them
 * would wait for all of it. This cuts it into what a signed-in person's start needs, each heavy
 * package that only some screens need, and the rest.
 */
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Bytes from which on modules that the same screens share get a file of their own. */
const HEAVY = 12_000;

const MODULE = /,(\d+),(\[[\d,]*\]|\{.*\})\);$/;
const IMPORT = /\[(\d+)\],\s*[\w$]+\.paths\b/g;

/** The modules of a bundled file, which stand on it one after the other: "__d(code, id, dependencies);". */
function modulesOf(text) {
  return text
    .split(/\n(?=__[dr]\()/)
    .filter((code) => code.startsWith('__d('))
    .map((code) => {
      const [, id, list] = MODULE.exec(code.trimEnd()) ?? [];
      if (!id) throw new Error(`The bundler writes modules differently now: ${code.slice(-200)}`);
      const { paths = {}, ...dependencies } = JSON.parse(list);
      // What the module only fetches by import().
      const fetched = [...code.matchAll(IMPORT)].map(([, place]) => dependencies[place]);
      if (Object.keys(paths).some((path) => !fetched.includes(Number(path))))
        throw new Error('The bundler writes import() differently now.');
      return {
        id: Number(id),
        code,
        needs: Object.values(dependencies).filter((other) => !fetched.includes(other)),
        fetchedUnnamed: fetched.filter((other) => !paths[other]),
      };
    });
}

/**
 * Cuts the shared file in `folder`. Returns the addresses of what the files that are fetched at the
 * start need of it, and for every lazy file those that must be there before it.
 */
export function cutSharedCode(folder, addressOf, isFetchedAtStart) {
  const names = readdirSync(folder).filter((name) => name.endsWith('.js'));
  const common = names.find((name) => name.startsWith('__common-'));
  if (!common) return { home: [], needs: {} };

  const files = new Map(
    names.map((name) => [name, modulesOf(readFileSync(join(folder, name), 'utf8'))]),
  );
  const shared = new Map(files.get(common).map((module) => [module.id, module]));
  files.delete(common);

  const reach = (ids, found = new Set()) => {
    for (const id of ids) {
      if (!shared.has(id) || found.has(id)) continue;
      found.add(id);
      reach(shared.get(id).needs, found);
    }
    return found;
  };
  const needed = new Map(
    [...files].map(([name, modules]) => [name, reach(modules.flatMap(({ needs }) => needs))]),
  );

  // A screen that others import as well has no file of its own: all of it comes with Home's.
  const everything = [...files.values(), [...shared.values()]].flat();
  const home = reach(everything.flatMap(({ fetchedUnnamed }) => fetchedUnnamed));
  for (const [name, ids] of needed) if (isFetchedAtStart(name)) ids.forEach((id) => home.add(id));

  const groups = new Map();
  for (const { id, code } of shared.values()) {
    const users = [...needed].filter(([, ids]) => ids.has(id)).map(([name]) => name);
    const key = home.has(id) ? 'home' : users.join();
    groups.set(key, [...(groups.get(key) ?? []), { id, code }]);
  }
  const sizeOf = (modules) => modules.reduce((sum, { code }) => sum + code.length, 0);
  const isOwn = ([key, modules]) => key === 'home' || sizeOf(modules) >= HEAVY;
  const own = [...groups].filter(isOwn);
  const rest = [...groups].filter((group) => !isOwn(group)).flatMap(([, modules]) => modules);

  const parts = [...own, ['', rest]]
    .filter(([, modules]) => modules.length > 0)
    .map(([key, modules]) => {
      const text = modules.map(({ code }) => code).join('\n');
      const name = `__shared-${createHash('md5').update(text).digest('hex')}.js`;
      writeFileSync(join(folder, name), text);
      return { key, address: addressOf(name), ids: modules.map(({ id }) => id) };
    });
  rmSync(join(folder, common));

  return {
    home: parts.filter(({ key }) => key === 'home').map(({ address }) => address),
    needs: Object.fromEntries(
      [...needed]
        .map(([name, ids]) => [
          addressOf(name),
          parts.filter((part) => part.ids.some((id) => ids.has(id))).map(({ address }) => address),
        ])
        .filter(([, addresses]) => addresses.length > 0),
    ),
  };
}
