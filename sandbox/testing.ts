/*
 * Gives tests a running sandbox and short helpers to call it, sign in and read replies. Importing
 * it also registers the hook that closes what a test has opened.
 */
import type { FastifyInstance } from 'fastify';

import { createSandbox, type SandboxOptions } from './server';

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

const running: FastifyInstance[] = [];

afterEach(async () => {
  // Emptying the list with splice keeps a server from being closed again after the next test.
  await Promise.all(running.splice(0).map((server) => server.close()));
});

/**
 * A sandbox on a port of its own, closed after the test. Its clock stands at a Friday noon unless told otherwise.
 */
export async function openSandbox(options: SandboxOptions = {}) {
  // The offset is written out, so the moment is the same in any time zone of the machine.
  const noon = Date.parse('2027-03-05T12:30:00+05:30');
  // Options come last and override the time and the frozen clock.
  const server = await createSandbox({ now: noon, frozen: true, ...options });
  running.push(server);
  // Port 0 lets the system pick a free one.
  const origin = await server.listen({ port: 0, host: '127.0.0.1' });

  const call = async <T>(method: Method, path: string, body?: object, token?: string) => {
    const reply = await fetch(origin + path, {
      method,
      headers: {
        'x-api-key': 'test',
        langid: '1',
        ...(token && { authorization: token }),
        ...(body && { 'content-type': 'application/json' }),
      },
      ...(body && { body: JSON.stringify(body) }),
    });
    const text = await reply.text();
    // An empty reply becomes null, as JSON.parse would throw on it.
    return { status: reply.status, body: (text ? JSON.parse(text) : null) as T };
  };
  return {
    origin,
    call,
    get: async <T>(path: string, token?: string) =>
      (await call<T>('GET', path, undefined, token)).body,
    // Works with the default code only.
    signIn: async (mobile: string) => {
      const form = { mobile, otp: '123456' };
      return (await call<{ token: string }>('POST', '/v1/users/verify_otp', form)).body.token;
    },
  };
}
