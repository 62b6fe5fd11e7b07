import { isBare, isCompleted, type Eatery } from '../../data/eateries';
import type { Kitchen } from '../../data/kitchen';
import { kitchens } from '../../data/kitchens';
import { neighbours } from '../../data/neighbours';
import { photosFor } from '../../data/postPhotos';
import { photo } from '../../data/postSeed';
import { videosOf } from '../../data/videos';
import { Random } from '../../random';
import type { Additions } from '../../records/posts';
import type { World } from '../../world';

const DAY = 86_400_000;
const MOST_PHOTOS = 6;

function detailsBefore(eatery: Eatery, { cuisines, spend }: Kitchen): Additions['details'] {
  if (!isCompleted(eatery)) return [];
  const details: Additions['details'] = [
    { attribute_name: 'cost_for_two', attribute_value: String(spend[0]), approved: true },
  ];
  if (eatery.cuisines.length === 0) {
    const attribute_value = cuisines.slice(0, 2);
    details.push({ attribute_name: 'cuisines', attribute_value, approved: true });
  }
  return details;
}

/** What the neighbours had added before, the same in every run. */
function addedBefore(world: World, eatery: Eatery): Additions {
  if (isBare(eatery)) return { details: [], media: [] };
  const random = new Random(`additions to ${eatery.id}`);
  const kitchen = kitchens.find(({ key }) => key === eatery.kitchen)!;
  const count = random.whole(0, MOST_PHOTOS);
  const photos = photosFor(`additions-${eatery.id}`, '', [kitchen.key], count).map(photo);
  const videos = random.chance(0.3) ? videosOf(kitchen.key).slice(0, 1) : [];
  return {
    details: detailsBefore(eatery, kitchen),
    media: [...videos, ...photos].map((file, index) => ({
      author: random.pick(neighbours).id,
      at: world.clock.now.epoch - (2 + index * 23 + random.whole(0, 20)) * DAY,
      file,
    })),
  };
}

export function additionsTo(world: World, eatery: Eatery): Additions {
  let additions = world.additions.get(eatery.id);
  if (!additions) world.additions.set(eatery.id, (additions = addedBefore(world, eatery)));
  return additions;
}
