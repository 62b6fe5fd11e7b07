/*
 * Shows profiles, lets their owners change them, and helps with choosing a username. A profile has
 * two forms: the one for everybody, and a fuller one with contact details and date of birth that
 * only its owner gets. Ownership is decided by comparing objects, so the session and findProfile
 * must hand out the same Person from the world, not copies. Changes are written straight into that
 * object.
 */
import type { ProfileChange } from '@/auth/types';
import type { Profile } from '@/profile/types';

import { Refusal } from '../http/refusal';
import { signedIn } from '../http/session';
import type { Person } from '../records/people';
import { findProfile, toProfile } from '../rules/people/profiles';
import { isFree, suggestUsernames, usernameProblem } from '../rules/people/usernames';
import type { Feature, Sandbox } from '../sandbox';
import type { Sent } from '../sent';
import type { MoreOfProfile } from '../types/profile';

/** With what only its owner may know. */
function toOwnProfile({ world }: Sandbox, person: Person): Sent<Profile> & MoreOfProfile {
  // The owner is passed as the viewer, too. The inner profile is taken out so that the Instagram
  // name can be added to it without losing its other fields.
  const { profile, ...record } = toProfile(world, person, person);
  return {
    ...record,
    access_type: 'public',
    profile: { ...profile!, instagram_handle: person.instagram },
    name: person.name,
    email: person.email,
    mobile: person.mobile,
    country_code: '+91',
    date_of_birth: person.dateOfBirth,
  };
}

/**
 * Turns "31-12-1990" into "1990-12-31". Null or an empty string clears the date, and any other
 * form is refused with 422.
 */
function isoDate(date: string | null): string | null {
  if (!date) return null;
  const found = /^(\d\d)-(\d\d)-(\d{4})$/.exec(date);
  if (!found) throw new Refusal(422, 'Please enter the date of birth as DD-MM-YYYY.');
  return `${found[3]}-${found[2]}-${found[1]}`;
}

/** Profile pictures come inside the request; what is kept of them is an address. */
function keepPicture({ world }: Sandbox, imageUrl: string): string {
  // Anything but a data URL is returned as it came, so an address that the app sends back stays
  // valid. The "s" flag lets the base64 text contain line breaks.
  const found = /^data:image\/(\w+);base64,(.+)$/s.exec(imageUrl);
  if (!found) return imageUrl;
  // The fresh number keeps a new picture from replacing an earlier one. A PNG with number 7
  // becomes "7-profile.png".
  const name = `${world.nextId('upload')}-profile.${found[1]}`;
  world.uploads.set(name, Buffer.from(found[2]!, 'base64'));
  return `/uploads/${name}`;
}

export const profiles: Feature = async (app, { sandbox }) => {
  app.get<{ Params: { id: string } }>(
    '/v1/feed/profiles/:id(^\\d+$)',
    async ({ params, person }) => {
      const found = findProfile(sandbox.world, params.id);
      return found === person
        ? toOwnProfile(sandbox, found)
        : toProfile(sandbox.world, found, person);
    },
  );

  app.put<{ Params: { id: string }; Body: ProfileChange }>(
    '/v1/feed/profiles/:id(^\\d+$)',
    async (request) => {
      const person = signedIn(request);
      if (findProfile(sandbox.world, request.params.id) !== person)
        throw new Refusal(403, 'This is not your profile.');
      const { body } = request;
      // A name that was not sent passes, as undefined is not ''. Only one that was sent blank is
      // refused.
      if ([body.name, body.display_name].some((name) => name?.trim() === ''))
        throw new Refusal(422, 'Please enter your name.');
      if (body.email !== undefined && !body.email.includes('@'))
        throw new Refusal(422, 'Please enter your e-mail address.');
      if (body.username !== undefined) {
        const problem = usernameProblem(sandbox.world, body.username, person);
        if (problem) throw new Refusal(422, problem, { error_code: 'username' });
      }
      // Fields that are missing or null keep their old value. An empty string is no null and is
      // stored, which is how a bio can be emptied.
      person.name = body.name ?? person.name;
      person.email = body.email ?? person.email;
      person.username = body.username ?? person.username;
      person.displayName = body.display_name ?? person.displayName;
      person.bio = body.bio ?? person.bio;
      person.instagram = body.instagram_handle ?? person.instagram;
      // Here null differs from missing: it removes the picture, or the date of birth below, while
      // a missing field changes nothing.
      if (body.image_url !== undefined)
        person.imageUrl = keepPicture(sandbox, body.image_url ?? '');
      if (body.date_of_birth !== undefined) person.dateOfBirth = isoDate(body.date_of_birth);
      return toOwnProfile(sandbox, person);
    },
  );

  app.get<{ Params: { id: string }; Querystring: { username?: string } }>(
    '/v1/feed/profiles/:id(^\\d+$)/username_availability',
    async ({ params, query }, reply) => {
      const person = sandbox.world.personWithId(Number(params.id)) ?? null;
      // An empty or missing username is not free, and isFree is not asked about it. An id that
      // nobody has does not stop the check: it runs with null for the person.
      const free = Boolean(query.username) && isFree(sandbox.world, query.username!, person);
      // The body is the bare word.
      return reply.type('application/json').send(JSON.stringify(free));
    },
  );

  // Also asked while signing up, when nobody is signed in yet.
  app.get<{ Querystring: { display_name?: string } }>(
    '/v1/feed/profiles/auto_suggest_usernames',
    async ({ query }) => ({ usernames: suggestUsernames(sandbox.world, query.display_name ?? '') }),
  );
};
