import { runInThisContext } from 'node:vm';

/** For tests: those of this file run on a phone in another time zone, such as "America/Los_Angeles". */
export function phoneIn(zone: string): void {
  // Jest's own `process.env` is a copy, in which dates don't look.
  const env: NodeJS.ProcessEnv = runInThisContext('process.env');
  const home = env.TZ;
  env.TZ = zone;
  afterAll(() => {
    if (home === undefined) delete env.TZ;
    else env.TZ = home;
  });
}
