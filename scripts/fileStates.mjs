import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

/** Names, sizes and times of files and of all that is in folders: enough to know that nothing changed. */
export function fileStates(paths) {
  const lines = [];
  const visit = (path) => {
    const stat = statSync(path);
    if (stat.isDirectory())
      readdirSync(path)
        .sort()
        .forEach((name) => visit(join(path, name)));
    else lines.push(`${path} ${stat.size} ${stat.mtimeMs}`);
  };
  paths.filter((path) => existsSync(path)).forEach(visit);
  return lines.join('\n');
}
