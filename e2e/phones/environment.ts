import type { EnvironmentContext, JestEnvironmentConfig } from '@jest/environment';
import type { FastifyInstance } from 'fastify';
import NodeEnvironment from 'jest-environment-node';
import { require as load } from 'tsx/cjs/api';

import type { readDeclared, System } from './declared';

/** What a test finds as `outside`: React Native replaces much of what Node has. */
export interface Outside {
  system: System;
  /** Of the sandbox that runs beside the test. */
  origin: string;
  ask: (url: string, request: RequestInit) => Promise<{ reply: Response; content: Buffer }>;
  /** How many answers are still to come. */
  waiting: () => number;
  /** What a phone would have refused, or crashed with. */
  faults: Set<string>;
  findDeclared: ReturnType<typeof readDeclared>;
}

declare global {
  var outside: Outside;
}

const LUNCHTIME = Date.parse('2027-03-05T12:30:00+05:30');

/** Node before a phone's program starts in it, with a sandbox for that program alone. */
export default class PhoneEnvironment extends NodeEnvironment {
  private readonly system: System;
  private sandbox?: FastifyInstance;
  private isOver = false;
  private waiting = 0;

  constructor(config: JestEnvironmentConfig, context: EnvironmentContext) {
    super(config, context);
    this.system = config.projectConfig.haste.defaultPlatform as System;
  }

  override exportConditions = () => ['require', 'react-native'];

  override async setup() {
    await super.setup();
    const { system } = this;
    // Jest would translate them for a phone.
    const { createSandbox } = load('../../sandbox/server.ts', __filename);
    const { readDeclared } = load('./declared.ts', __filename);
    const sandbox: FastifyInstance = await createSandbox({ now: LUNCHTIME });
    this.sandbox = sandbox;
    const origin = await sandbox.listen({ port: 0, host: '127.0.0.1' });
    this.global.outside = {
      ...{ system, origin, ask: this.ask, waiting: () => this.waiting },
      faults: new Set(),
      findDeclared: readDeclared(system),
    };
    Object.assign(this.global, {
      setTimeout: this.untilOver(setTimeout),
      setInterval: this.untilOver(setInterval),
    });
  }

  /** An app never ends by itself: after the test nothing may call it any more. */
  private untilOver =
    (start: typeof setTimeout | typeof setInterval) =>
    (act: (...given: unknown[]) => void, ms?: number, ...given: unknown[]) =>
      start(() => this.isOver || act(...given), ms).unref();

  private ask: Outside['ask'] = (url, request) =>
    new Promise((resolve, reject) => {
      this.waiting++;
      fetch(url, request)
        .then(async (reply) => ({ reply, content: Buffer.from(await reply.arrayBuffer()) }))
        .finally(() => this.waiting--)
        .then(
          (answer) => this.isOver || resolve(answer),
          (error) => this.isOver || reject(error),
        );
    });

  override async teardown() {
    this.isOver = true;
    await this.sandbox?.close();
    await super.teardown();
  }
}
