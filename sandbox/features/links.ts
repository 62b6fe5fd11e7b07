/*
 * Makes share links for posts and profiles and serves the picture used for stories. The link route
 * finds the shared thing in the world, takes the address of its web page and adds the channel to
 * it.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

import type { SharedEntity } from '@/sharing/fetchShareLink';
import type { ShareChannel } from '@/sharing/shareOptions';

import { Refusal } from '../http/refusal';
import { pageOfPerson, pageOfPost } from '../rules/pages/webPages';
import type { Feature, Sandbox } from '../sandbox';

type LinkRequest = Partial<SharedEntity & { channel: ShareChannel }>;

/**
 * Resolved from this module's own folder, so it doesn't depend on where the process was started.
 */
const STORY = join(__dirname, '../pictures/cross_posting_template.png');

function pageOf(
  { world }: Sandbox,
  { entity_id: id = '', entity_name: kind }: LinkRequest,
): string {
  // The id is a slug for a post and a username for a profile. A wrong kind gives false and a
  // failed search undefined; both fall through to the same 404 at the end.
  const post = kind === 'post' && world.posts.get(id);
  if (post) return pageOfPost(post);
  const person = kind === 'profile' && world.people.find(({ username }) => username === id);
  if (person) return pageOfPerson(person);
  const error = 'This is no longer there to be shared.';
  throw new Refusal(404, error, { error });
}

/** Links that people share, one for each channel. */
export const links: Feature = async (app, { sandbox }) => {
  app.post<{ Body: { user_singular_link?: LinkRequest } }>(
    '/v1/user_singular_links',
    async ({ body }) => {
      // Without the wrapper object, an empty request takes its place and ends in that 404. A
      // missing channel becomes 'other'.
      const wanted = body.user_singular_link ?? {};
      return { deep_link: `${pageOf(sandbox, wanted)}?channel=${wanted.channel ?? 'other'}` };
    },
  );

  // Lies behind what somebody shares as a story. It belongs to the product's website.
  app.get('/images/cross_posting_template.png', async (_request, reply) =>
    reply.type('image/png').send(await readFile(STORY)),
  );
};
