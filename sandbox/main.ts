/*
 * Starts the sandbox from the command line: it settles the options, checks seed and clock, creates
 * the server and listens until a signal closes it. Bad options and failures while starting end in
 * stop, which prints one message and exits with 1.
 */
import { resolve } from 'node:path';
import { parseArgs } from 'node:util';

import { lunchtimeIfNight } from './clock';
import { isSeedName, seeds } from './seeds/seeds';
import { createSandbox } from './server';

/**
 * A flag wins over its environment variable, and that over the built-in value.
 */
const { values } = parseArgs({
  options: {
    port: { type: 'string', default: process.env.PORT ?? '4900' },
    host: { type: 'string', default: process.env.SANDBOX_HOST ?? '127.0.0.1' },
    seed: { type: 'string', default: process.env.SANDBOX_SEED ?? 'everyone' },
    /** A date and time, "real", or "day": the real time unless it is night in India. */
    clock: { type: 'string', default: process.env.SANDBOX_CLOCK ?? 'day' },
    code: { type: 'string', default: process.env.SANDBOX_CODE ?? '123456' },
    /** Folder of the built app. */
    app: { type: 'string' },
    dev: { type: 'boolean', default: false },
    quiet: { type: 'boolean', default: false },
  },
});

/**
 * Returning never lets callers use it inside an expression, and tells the type checker that seed
 * is a valid name after the check in main.
 */
function stop(message: string): never {
  console.error(message);
  process.exit(1);
}

function startOf(clock: string): number {
  if (clock === 'day') return lunchtimeIfNight();
  if (clock === 'real') return Date.now();
  const epoch = Date.parse(clock);
  return Number.isNaN(epoch)
    ? stop(`--clock takes "day", "real" or a date and time, not "${clock}".`)
    : epoch;
}

/**
 * Takes a bare name or a whole URL, of which only the host stays. Lower case is needed because the
 * host check compares lower-cased names.
 */
const hostOf = (address = ''): string =>
  URL.canParse(address) ? new URL(address).hostname : address.toLowerCase();

async function main(): Promise<void> {
  const { seed, host, code } = values;
  if (!isSeedName(seed))
    stop(`There is no seed "${seed}". Choose from: ${Object.keys(seeds).join(', ')}.`);
  const server = await createSandbox({
    seed,
    code,
    now: startOf(values.clock),
    hosts: [host, process.env.BASE_URL].map(hostOf),
    dev: values.dev,
    ...(values.app && { app: resolve(values.app) }),
    ...(!values.quiet && { log: console.log }),
  });
  const address = await server.listen({ port: Number(values.port), host });
  console.log(`Sandbox at ${address}`);
  console.log(`Sign in with any ten-digit number and the code ${code}. 9876543210 is a regular.`);
  // Each handler runs once, so pressing Ctrl+C again while the server is still closing ends the
  // process at once.
  for (const signal of ['SIGINT', 'SIGTERM'] as const)
    process.once(signal, () => void server.close());
}

main().catch((error: NodeJS.ErrnoException) => {
  stop(
    error.code === 'EADDRINUSE' ? `Port ${values.port} is taken.` : (error.stack ?? error.message),
  );
});
