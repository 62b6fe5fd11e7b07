import type { FeedSearchHit } from '@/feed/search/hits';

import { quarters } from '../../data/eateries';
import type { Person } from '../../records/people';
import type { Post } from '../../records/posts';
import type { Sent } from '../../sent';
import type { World } from '../../world';
import { beginsIn } from '../textMatch';
import { personHit, postHit } from './hits';
import { likesOf } from './likers';
import { maySee } from './postAccess';
import { plainText } from './postTexts';
import { kitchensIn, quarterOf } from './topics';

const PEOPLE = 8;
const visiblePosts = (world: World, viewer: Person | null): Post[] =>
  [...world.posts.values()].filter((post) => maySee(post, viewer));

/** Some say the same thing twice, about another place. Once is enough among results. */
function firstOfEach(posts: readonly Post[]): Post[] {
  const begun = new Set<string>();
  return posts.filter(({ slug, type }) => {
    const words = `${type} ${slug.replace(/^\d+-/, '')}`;
    return !begun.has(words) && begun.add(words);
  });
}

/** Posts with every word of the term in their text or tags, and people of that name, who come first. */
export function searchFeed(
  world: World,
  term: string,
  viewer: Person | null,
): Sent<FeedSearchHit>[] {
  const wanted = term.trim().toLowerCase().replace(/^[@#]/, '');
  const words = wanted.split(/\s+/).filter(Boolean);
  if (words.length === 0) return [];
  const people = world.people
    .filter(
      ({ username, displayName }) =>
        username && (beginsIn(displayName, wanted) || username.toLowerCase().includes(wanted)),
    )
    .slice(0, PEOPLE);
  const found = visiblePosts(world, viewer)
    .filter((post) => {
      const text = `${plainText(post.body)} ${post.tags.join(' ')}`.toLowerCase();
      return words.every((word) => text.includes(word));
    })
    .sort((a, b) => likesOf(b) - likesOf(a));
  return [
    ...people.map(personHit),
    ...firstOfEach(found).map((post) => postHit(post, world.clock.now)),
  ];
}

/**
 * Questions about the same food that others have answered: those about the same quarter first, then those
 * from the person's own city.
 */
export function similarQuestions(world: World, text: string, viewer: Person | null): Post[] {
  // The editor's markup of names: "@[Podi & Brass](1001)".
  const asked = text.replace(/[@#]\[([^\]]*)\]\([^)]*\)/g, '$1');
  const kitchens = kitchensIn(asked, []);
  const home = viewer?.addresses[0] ?? quarters[0]!;
  const quarter = quarterOf(asked, [], home);
  const distance = (post: Post) =>
    post.quarter === quarter ? 0 : post.quarter.city === quarter.city ? 1 : 2;
  return firstOfEach(
    visiblePosts(world, viewer)
      .filter(
        ({ type, recommendations, kitchens: about }) =>
          type === 'question' &&
          recommendations.length > 0 &&
          about.some((key) => kitchens.includes(key)),
      )
      .sort((a, b) => distance(a) - distance(b) || b.at - a.at),
  );
}
