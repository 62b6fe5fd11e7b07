/*
 * Asks a running sandbox server over HTTP what it hands to browsers: how uploads are labelled, who
 * may reset it, which origins may read replies and which Host names get an answer. Each case opens
 * a sandbox and works on its `origin` or its signed URLs. Headers that a browser would set by
 * itself are written by hand here.
 */
import { get } from 'node:http';

import type { SignedUrls } from '@/compose/uploadTypes';

import { openSandbox } from './testing';

test('an uploaded page is handed out as data, a picture as a picture', async () => {
  const { call, signIn } = await openSandbox();
  const token = await signIn('9876543210');
  const files = { media_files: ['page.html', 'drawing.svg', 'photo.JPG'] };
  const { body } = await call<SignedUrls>('POST', '/v1/feed/medias/signed_urls', files, token);

  const types = [];
  for (const { presigned_url } of body.presigned_urls) {
    // All three uploads claim to be HTML, yet the JPG comes back as `image/jpeg`: the type follows
    // the file's name, in capitals too, not the uploader's word.
    const upload = { method: 'PUT', headers: { 'content-type': 'text/html' }, body: '<script>' };
    expect((await fetch(presigned_url, upload)).status).toBe(200);
    types.push((await fetch(presigned_url)).headers.get('content-type'));
  }
  expect(types).toEqual(['application/octet-stream', 'application/octet-stream', 'image/jpeg']);
});

// The picture case has no Origin, so only `sec-fetch-site` gives it away. With neither header the
// request passes, as from a command line.
test.each<[page: string, headers: Record<string, string>, status: number]>([
  ['a foreign page', { origin: 'https://example.com' }, 403],
  ['a page without an origin', { origin: 'null' }, 403],
  ['a foreign page that only loads a picture', { 'sec-fetch-site': 'cross-site' }, 403],
  ['the page of the bundler', { origin: 'http://127.0.0.1:8081' }, 200],
  ['no page', {}, 200],
])('a reset asked for by %s', async (_, headers, status) => {
  const { origin } = await openSandbox({ dev: true });
  const reply = await fetch(`${origin}/sandbox/reset`, {
    method: 'POST',
    headers: { ...headers, 'content-type': 'application/json' },
    body: '{}',
  });
  expect(reply.status).toBe(status);
});

// `localhost.example.com` is there because a check of how the name begins would let it in.
test.each<[origin: string, mayRead: boolean]>([
  ['https://example.com', false],
  ['https://localhost.example.com', false],
  ['null', false],
  ['http://localhost:8081', true],
  ['http://[::1]:8081', true],
])('what a page of %s reads', async (page, mayRead) => {
  const { origin } = await openSandbox({ dev: true });
  const ask = async (method: string) => {
    const reply = await fetch(`${origin}/v1/users/contacts`, { method, headers: { origin: page } });
    return reply.headers.get('access-control-allow-origin');
  };
  const answer = mayRead ? page : null;
  expect([await ask('OPTIONS'), await ask('GET')]).toEqual([answer, answer]);
});

test('a website whose name comes to mean this computer reads nothing', async () => {
  // One full name also admits its first part, alone and with `.local`, in whatever case.
  const { origin } = await openSandbox({ hosts: ['desk.example.org'] });
  const statusFor = (host: string) =>
    new Promise((resolve) => {
      get(`${origin}/sandbox/state`, { headers: { host } }, (reply) => {
        // The body isn't needed, but unread it would hold the connection open.
        reply.resume();
        resolve(reply.statusCode);
      });
    });
  for (const host of [
    '127.0.0.1',
    '[::1]',
    'localhost',
    'desk',
    'desk.local',
    'Desk.example.org',
  ]) {
    expect([host, await statusFor(`${host}:4900`)]).toEqual([host, 200]);
  }
  expect(await statusFor('example.com')).toBe(403);
  expect(await statusFor('127.0.0.1.example.com')).toBe(403);
});
