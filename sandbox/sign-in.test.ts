/*
 * Runs the sandbox over HTTP through sign-up, code limits, refused tokens, addresses and planned
 * failures. Each test opens a sandbox of its own, so what one changes is not seen by the next.
 */
import type { UserInfo } from '@/core/store/types';

import { openSandbox } from './testing';

test('a new person signs up and is known from then on', async () => {
  const { call, get, signIn } = await openSandbox();
  const mobile = '9123456780';
  const verify = (otp: string) => call<UserInfo>('POST', '/v1/users/verify_otp', { mobile, otp });
  // A wrong code creates nobody: the right one, just after, still reports a new user.
  expect((await verify('000000')).status).toBe(400);
  const { token, new_user: isNew, id } = (await verify('123456')).body;
  expect(isNew).toBe(true);

  const form = { name: 'Asha Rao', username: 'priya.plates', email: 'asha@example.com' };
  const complete = (body: object) => call('POST', '/v1/users/complete_profile', body, token);
  // The seeded Priya already has this username.
  expect(await complete(form)).toMatchObject({ status: 422, body: { error_code: 'username' } });
  const mine = { ...form, username: 'asha.eats' };
  // An unknown referral code refuses the whole form, so the same username is still free for the
  // next try.
  expect(await complete({ ...mine, referral_code: 'NOBODY1' })).toMatchObject({
    status: 422,
    body: { error_code: 'referral_code' },
  });
  // The seed holds PRIYA100, so the case of a code doesn't matter. Using it also makes the new
  // person follow its owner, which is the one total_following expected below.
  expect(await complete({ ...mine, referral_code: 'priya100' })).toMatchObject({
    status: 200,
    body: { tokens_earned: 100, followed_user: { username: 'priya.plates' } },
  });
  // Signing in again gives the same token, so the one from the sign-up keeps working.
  expect(await signIn(mobile)).toBe(token);
  expect(await get('/v1/users/info', token)).toMatchObject({
    id,
    name: 'Asha Rao',
    token,
    new_user: false,
  });
  expect(await get(`/v1/feed/profiles/${id}`, token)).toMatchObject({
    profile_completed: true,
    profile: { username: 'asha.eats', total_following: 1 },
  });
  expect(await get('/v1/token_transactions/total', token)).toMatchObject({ total_tokens: 100 });
});

test('too many codes are refused until time has passed', async () => {
  const { call } = await openSandbox();
  const ask = async () =>
    (await call('POST', '/v1/users/generate_otp', { mobile: '9123456780' })).status;
  // Five requests pass and the sixth is refused.
  for (let i = 0; i < 5; i++) expect(await ask()).toBe(200);
  expect(await ask()).toBe(422);
  // The clock is frozen, so time passes only by this call.
  await call('POST', '/sandbox/clock', { advance_minutes: 11 });
  expect(await ask()).toBe(200);
});

test('a 401 goes to tokens that no longer hold, never to guests', async () => {
  const { call, signIn, origin } = await openSandbox();
  const blocked = await signIn('9000000001');
  const cooling = await signIn('9000000002');
  // Gives the HTTP status with the status in the body, which is undefined where the reply names
  // none.
  const ask = async (token?: string) => {
    const { status, body } = await call<{ status?: string }>(
      'POST',
      '/v1/feed/medias/signed_urls',
      { media_files: ['dosa.jpg'] },
      token,
    );
    return [status, body.status];
  };
  expect(await ask('made-up')).toEqual([401, 'signed_out']);
  expect(await ask(blocked)).toEqual([401, 'blacklist']);
  expect(await ask(cooling)).toEqual([401, 'cool_off']);
  // A guest sends no token and gets 403, without a status in the body.
  expect(await ask()).toEqual([403, undefined]);
  // A plain fetch lacks the x-api-key header that call adds, and is refused even for a listing.
  expect((await fetch(`${origin}/v1/listings/cuisines`)).status).toBe(403);
});

test('addresses are kept until a reset brings the seed back', async () => {
  const { call, get, signIn } = await openSandbox();
  const token = await signIn('9876543210');
  const names = async () =>
    (await get<{ address_name: string }[]>('/v1/user_address', token)).map(
      (one) => one.address_name,
    );
  // No locality is sent; the reply has to supply Koramangala by itself.
  const fields = { pincode: '560034', lat: 12.9352, lon: 77.6245, house: '7', address_name: 'Gym' };
  const { status, body } = await call<{ address: { id: number } }>(
    'POST',
    '/v1/user_address',
    fields,
    token,
  );
  expect([status, body]).toEqual([
    201,
    expect.objectContaining({ address: expect.objectContaining({ locality: 'Koramangala' }) }),
  ]);
  await call(
    'PUT',
    `/v1/user_address/${body.address.id}`,
    { ...fields, address_name: 'Club' },
    token,
  );
  // 62 is the seeded Work address, so Home and the renamed one remain.
  await call('DELETE', '/v1/user_address/62', undefined, token);
  expect(await names()).toEqual(['Home', 'Club']);

  await call('POST', '/sandbox/reset', { seed: 'returning-user' });
  // The token from before the reset still signs her in.
  expect(await names()).toEqual(['Home', 'Work']);
});

test('a reply fails as often as it was told to', async () => {
  const { call } = await openSandbox();
  // The star covers every path under listings, and the count is shared by all of them: two
  // different paths use it up, and the third request succeeds. A query doesn't prevent a match.
  await call('POST', '/sandbox/failures', { path: '/v1/listings/*', status: 500, times: 2 });
  const statuses = [];
  for (const path of ['cuisines?a=1', 'static_urls', 'cuisines']) {
    statuses.push((await call('GET', `/v1/listings/${path}`)).status);
  }
  expect(statuses).toEqual([500, 500, 200]);
});
