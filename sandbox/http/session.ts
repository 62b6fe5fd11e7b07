import type { FastifyInstance, FastifyRequest } from 'fastify';

import type { Person } from '../records/people';
import type { Sandbox } from '../sandbox';
import { Refusal } from './refusal';

declare module 'fastify' {
  interface FastifyRequest {
    person: Person | null;
  }
}

const OPEN_TO_ALL = ['/v1/users/generate_otp', '/v1/users/verify_otp'];

/** What the platform's gateway does before a request reaches a feature. */
export function guardBackend(app: FastifyInstance, sandbox: Sandbox): void {
  app.decorateRequest('person', null);
  app.addHook('onRequest', async (request) => {
    if (!/^\/v[12]\//.test(request.url)) return;
    // Files are fetched by the device's own downloader, which knows nothing of languages.
    const isFile = /\/invoice$/.test(request.url);
    for (const header of isFile ? ['x-api-key'] : ['x-api-key', 'langid']) {
      if (!request.headers[header]) {
        throw new Refusal(403, `Forbidden: the header ${header} is missing.`, {
          error_code: 'forbidden',
        });
      }
    }
    const token = request.headers.authorization;
    if (!token || OPEN_TO_ALL.includes(request.url)) return;
    const person = sandbox.world.personByToken(token);
    // A 401 ends the app's session, so only a token that no longer holds may get one.
    if (!person) throw new Refusal(401, 'Your session has ended.', { status: 'signed_out' });
    const creates = request.method !== 'GET' && /^\/v[12]\/feed\//.test(request.url);
    if (person.blocked && creates) {
      throw new Refusal(401, 'You can no longer create content.', { status: person.blocked });
    }
    request.person = person;
  });
}

export function signedIn(request: FastifyRequest): Person {
  if (!request.person) {
    throw new Refusal(403, 'Please sign in to continue.', { error_code: 'sign_in_required' });
  }
  return request.person;
}
