/*
 * Handles signing in by a code sent to a mobile number, completing the profile, and deleting the
 * account. A number first asks for a code, then verifies it, which finds or creates the person and
 * hands out the token that later calls need. Completing the profile sets the username, and its
 * absence beforehand is what marks a first completion and releases the rewards. The state shared
 * between these steps is in sandbox.world: the people and the times at which codes were sent.
 */
import type { CompletedProfile } from '@/auth/types';
import type { UserInfo } from '@/core/store/types';
import type { LatestBuild } from '@/landing/types';

import { Refusal } from '../http/refusal';
import { signedIn } from '../http/session';
import type { Person } from '../records/people';
import { deleteAccount } from '../rules/people/deletion';
import { person as newPerson } from '../rules/people/person';
import { inviterOf, welcome } from '../rules/people/referrals';
import { earn } from '../rules/people/tokens';
import { usernameProblem } from '../rules/people/usernames';
import type { Feature, Sandbox } from '../sandbox';
import type { Sent } from '../sent';

const CODES_ALLOWED = 5;
const CODES_WITHIN = 10 * 60_000;

/**
 * Only the verification that creates an account passes isNew, so every other answer has new_user
 * false.
 */
function toUserInfo(sandbox: Sandbox, person: Person, isNew = false): Sent<UserInfo> {
  return {
    id: person.id,
    name: person.name,
    email: person.email,
    mobile: person.mobile,
    country_code: '+91',
    date_of_birth: person.dateOfBirth,
    token: sandbox.world.tokenOf(person),
    new_user: isNew,
    address: person.addresses,
  };
}

/**
 * Turns the value into text first, so a missing number is refused like a malformed one. Spaces or
 * a country code are refused too.
 */
function mobileOf(body: { mobile?: unknown }): string {
  const mobile = String(body.mobile ?? '');
  if (!/^\d{10}$/.test(mobile)) {
    throw new Refusal(400, 'Please enter a ten-digit mobile number.', {
      error_code: 'invalid_mobile',
    });
  }
  return mobile;
}

export const auth: Feature = async (app, { sandbox }) => {
  app.post<{ Body: { mobile?: string } }>('/v1/users/generate_otp', async ({ body }) => {
    const mobile = mobileOf(body);
    const { codesSent, clock } = sandbox.world;
    const now = clock.now.epoch;
    // A sliding window of ten minutes: after codes at minutes 0, 1, 2, 3 and 4, a request at
    // minute 5 is refused, and one at minute 10 passes because the first no longer counts. Refused
    // requests aren't recorded, so they don't lengthen the wait.
    const recent = (codesSent.get(mobile) ?? []).filter((time) => now - time < CODES_WITHIN);
    if (recent.length >= CODES_ALLOWED) {
      throw new Refusal(422, 'Too many codes were asked for. Please try again later.', {
        error_code: 'too_many_codes',
      });
    }
    // Set anew, so that the last key is the last number that got a code.
    codesSent.delete(mobile);
    codesSent.set(mobile, [...recent, now]);
    return { message: 'The code is on its way.' };
  });

  app.post<{ Body: { mobile?: string; otp?: string; notification_token?: string } }>(
    '/v1/users/verify_otp',
    async ({ body }): Promise<Sent<UserInfo>> => {
      const mobile = mobileOf(body);
      // Never a 401: that would end a session that the app may still have.
      if (String(body.otp) !== sandbox.code) {
        throw new Refusal(400, 'Invalid OTP.', { error_code: 'invalid_otp' });
      }
      const { world } = sandbox;
      // A correct code clears the count, so the number can ask for five more at once.
      world.codesSent.delete(mobile);
      const known = world.people.find((person) => person.mobile === mobile);
      // An account comes into being only here, after the right code; asking for a code creates
      // nobody.
      const person = known ?? newPerson({ id: world.nextId('person'), mobile });
      if (!known) world.people.push(person);
      // Signing in without a push token clears the one from an earlier sign-in.
      person.pushToken = body.notification_token ?? '';
      return toUserInfo(sandbox, person, !known);
    },
  );

  app.get('/v1/users/info', async (request): Promise<Sent<UserInfo>> =>
    toUserInfo(sandbox, signedIn(request)),
  );

  app.post<{ Body: { name?: string; username?: string; email?: string; referral_code?: string } }>(
    '/v1/users/complete_profile',
    async (request): Promise<Sent<CompletedProfile>> => {
      const person = signedIn(request);
      const { name = '', username = '', email = '', referral_code: code = '' } = request.body;
      if (name.trim().length < 3 || !email.includes('@')) {
        throw new Refusal(422, 'Please enter your name and e-mail address.', {
          error_code: 'incomplete',
        });
      }
      const problem = usernameProblem(sandbox.world, username, person);
      if (problem) throw new Refusal(422, problem, { error_code: 'username' });
      const referrer = inviterOf(sandbox.world, person, code);
      // A blank code is fine, but one that was typed and leads to nobody is refused. All refusals
      // come before the first change, so a failed attempt leaves the person as they were.
      if (code.trim() && !referrer) {
        throw new Refusal(422, 'This referral code does not exist.', {
          error_code: 'referral_code',
        });
      }

      // Must be read before the assignment below fills in the username, or no completion would
      // count as the first.
      const isFirst = !person.username;
      Object.assign(person, {
        name: name.trim(),
        displayName: name.trim(),
        email: email.trim(),
        username,
      });
      // Made once and kept when the username changes later: "tea.lover" with id 51 gives
      // "TEALOV51".
      person.referralCode ||= `${username.replace(/\W/g, '').slice(0, 6).toUpperCase()}${person.id}`;
      const { world } = sandbox;
      // Runs on later completions as well, so the check keeps the referrer from being followed
      // twice.
      if (referrer && !person.following.includes(referrer.id)) person.following.push(referrer.id);
      // Bound to the first completion, like the tokens below; otherwise sending the profile again
      // would repeat the reward.
      if (referrer && isFirst) welcome(world, person, referrer);
      return {
        tokens_earned: isFirst ? earn(world, person, 'onboarding_completion') : 0,
        followed_user: referrer
          ? {
              name: referrer.name,
              user_id: referrer.id,
              username: referrer.username,
              image_url: referrer.imageUrl,
            }
          : null,
      };
    },
  );

  app.post<{ Body: { deleted_reason?: string } }>('/v1/users/delete_user', async (request) => {
    const person = signedIn(request);
    // A missing or blank reason stops the request before anything is deleted.
    if (!request.body.deleted_reason?.trim()) {
      throw new Refusal(422, 'Please tell us why you are leaving.');
    }
    deleteAccount(sandbox.world, person);
    return { message: 'Your account was deleted.' };
  });

  // The app sends the device's id here, not a push token, and reads no reply.
  app.post('/v1/users/device_token', async () => ({ message: 'Registered.' }));

  app.post<{ Body: { notification_token?: string } }>(
    '/v1/users/fcm_token',
    async ({ body, person }) => {
      // Without a session the token is dropped, yet the answer is the same.
      if (person) person.pushToken = body.notification_token ?? '';
      return { message: 'Registered.' };
    },
  );

  app.get('/v1/app_versions/latest_build', async (): Promise<Sent<LatestBuild>> => ({
    minimum_supported_version: '1.0.0',
    current_version: '1.0.0',
  }));
};
