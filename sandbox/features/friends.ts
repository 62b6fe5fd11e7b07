/*
 * Lets a signed-in person find others, upload contacts, and pin people for the map. The read
 * routes page what the friends rules return and shape only the people on that page. Uploaded
 * contacts are stored on the person, and contactsOf later splits the contacts into members and
 * strangers. Pinning changes the person's own lists, under the rule that whoever gets pinned is
 * also followed.
 */
import { pageOf } from '../http/paging';
import { text, type Query } from '../http/query';
import { notFound, Refusal } from '../http/refusal';
import { signedIn } from '../http/session';
import type { SharedContact } from '../records/people';
import { contactsOf, foodiesFor, searchFriends, toFriend } from '../rules/people/friends';
import { toggled } from '../rules/social/toggled';
import type { Feature } from '../sandbox';

/** Finds friends among contacts and foodies, and pins them to the map. */
export const friends: Feature = async (app, { sandbox }) => {
  app.get<{ Querystring: Query }>('/v1/feed/explore_foodies', async (request) => {
    const { world } = sandbox;
    const viewer = signedIn(request);
    const page = pageOf(foodiesFor(world, viewer), request.query);
    return {
      foodies: page.items.map((person) => toFriend(world, viewer, person)),
      has_next_page: page.hasNext,
    };
  });

  app.get<{ Querystring: Query }>(
    '/v1/feed/explore_foodies/morsle_user_contacts',
    async (request) => {
      const { world } = sandbox;
      const viewer = signedIn(request);
      const { members } = contactsOf(world, viewer);
      const page = pageOf(members, request.query);
      // Null means that no contacts were ever uploaded, which the app can thus tell from an upload
      // without matches. The total counts all members, not only this page. Each member comes with
      // a name, which is passed on to toFriend.
      return {
        shared_contact: viewer.contacts !== null,
        morsle_users: page.items.map(([person, name]) => toFriend(world, viewer, person, name)),
        total_results: members.length,
        has_next_page: page.hasNext,
      };
    },
  );

  app.get<{ Querystring: Query }>(
    '/v1/feed/explore_foodies/non_morsle_user_contacts',
    async (request) => {
      const { strangers } = contactsOf(sandbox.world, signedIn(request));
      const page = pageOf(strangers, request.query);
      return { non_morsle_users: page.items, has_next_page: page.hasNext };
    },
  );

  app.get<{ Querystring: Query }>('/v1/feed/profiles/search', async (request) => {
    const { query } = request;
    const found = searchFriends(
      sandbox.world,
      signedIn(request),
      text(query, 'search_query'),
      text(query, 'search_type'),
    );
    const page = pageOf(found, query);
    // A hit is a function that builds the profile when called. Calling after paging means that
    // only the profiles on this page are built.
    return {
      profiles: page.items.map((hit) => hit()),
      current_page: page.number,
      has_next_page: page.hasNext,
    };
  });

  app.post<{ Body: { contacts?: SharedContact[] } }>(
    '/v1/users/bulk_upload_contacts',
    async (request) => {
      const person = signedIn(request);
      const { contacts } = request.body;
      // Only something that isn't a list is refused. An empty list passes and turns null into an
      // empty list, after which contacts count as shared.
      if (!Array.isArray(contacts)) throw new Refusal(422, 'There are no contacts.');
      // The phone number is the key, and the new contacts come last, so they replace saved ones
      // with the same number. Saved numbers 1 and 2 with an upload of 2 and 3 give three contacts,
      // with number 2 in its old place but with the uploaded details.
      const known = new Map(
        [...(person.contacts ?? []), ...contacts].map((one) => [one.phone_number, one]),
      );
      person.contacts = [...known.values()];
      return { message: 'Your contacts have been saved.' };
    },
  );

  // Both routes share one body and differ only in the action, which each handler keeps from its
  // turn of the loop.
  for (const action of ['pin', 'unpin']) {
    app.post<{ Body: { id?: unknown } }>(`/v1/feed/explore_foodies/${action}`, async (request) => {
      const person = signedIn(request);
      const other = sandbox.world.personWithId(Number(request.body.id));
      if (!other) throw notFound('This profile');
      // This check keeps pinned people a part of those followed. It holds for unpinning as well.
      if (!person.following.includes(other.id)) {
        throw new Refusal(422, 'Only people you follow can be pinned.');
      }
      person.pinned = toggled(person.pinned, other.id, action === 'pin');
      return { message: action === 'pin' ? 'Pinned' : 'Unpinned' };
    });
  }

  /** Whoever isn't followed yet is from now on. */
  app.post<{ Body: { follow_type?: string } }>(
    '/v1/feed/explore_foodies/pin_all',
    async (request) => {
      const { world } = sandbox;
      const person = signedIn(request);
      // The group is settled before the loop below starts to change whom the person follows. Any
      // follow_type other than 'friend' means the foodies.
      const all =
        request.body.follow_type === 'friend'
          ? contactsOf(world, person).members.map(([member]) => member)
          : foodiesFor(world, person);
      // Following and pinning go together here, because pinning alone would break the rule that
      // the single pin route enforces. Passing true asks for the person to be in the list,
      // whatever was there before.
      for (const { id } of all) {
        person.following = toggled(person.following, id, true);
        person.pinned = toggled(person.pinned, id, true);
      }
      return { message: 'Pinned' };
    },
  );
};
