import type { FastifyPluginAsync } from 'fastify';

import type { Failures } from './http/failures';
import type { World } from './world';

/** What every feature gets: always read `world` afresh, a reset replaces it. */
export interface Sandbox {
  world: World;
  /** The code that signs everybody in. */
  readonly code: string;
  readonly failures: Failures;
}

export type Feature = FastifyPluginAsync<{ sandbox: Sandbox }>;
