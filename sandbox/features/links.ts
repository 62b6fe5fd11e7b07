import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

import type { SharedEntity } from '@/sharing/shareLink';
import type { ShareChannel } from '@/sharing/shareOptions';

import { posts } from '../data/posts';
import { Refusal } from '../http/refusal';
import type { Feature, Sandbox } from '../sandbox';

type LinkRequest = Partial<SharedEntity & { channel: ShareChannel }>;

const PAGES = { simple_post: 'posts', question: 'questions', list: 'lists' } as const;
const STORY = join(__dirname, '../pictures/cross_posting_template.png');

/** Where the shared thing stands on the product's social pages. */
function pageOf({ world }: Sandbox, { entity_id: id, entity_name: kind }: LinkRequest): string {
  const post = kind === 'post' && posts.find(({ slug }) => slug === id);
  if (post) return `${PAGES[post.type]}/${post.slug}`;
  const person = kind === 'profile' && world.people.find(({ username }) => username === id);
  if (person) return `profiles/${person.username}-${person.id}`;
  const error = 'This is no longer there to be shared.';
  throw new Refusal(404, error, { error });
}

/** Links that people share, one for each channel. */
export const links: Feature = async (app, { sandbox }) => {
  app.post<{ Body: { user_singular_link?: LinkRequest } }>(
    '/v1/user_singular_links',
    async ({ body, protocol, host }) => {
      const wanted = body.user_singular_link ?? {};
      const page = pageOf(sandbox, wanted);
      return { deep_link: `${protocol}://${host}/${page}?channel=${wanted.channel ?? 'other'}` };
    },
  );

  // Lies behind what somebody shares as a story. It belongs to the product's website.
  app.get('/images/cross_posting_template.png', async (_request, reply) =>
    reply.type('image/png').send(await readFile(STORY)),
  );
};
