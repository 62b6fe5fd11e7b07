import { cuisineId, cuisineNames, kitchens } from '../../data/kitchens';
import { cuisinePicture, dishPicture } from '../../data/pictures';
import type { Cuisine } from '../../types/listings';

/** The dish by which people know a cuisine. */
function dishOf(name: string) {
  const kitchen =
    kitchens.find(({ cuisines }) => cuisines[0] === name) ??
    kitchens.find(({ cuisines }) => cuisines.includes(name))!;
  return kitchen.dishes[kitchen.cuisines.indexOf(name)]!;
}

const withOwnPicture = cuisineNames.filter((name) => cuisinePicture(name));

/** Those that have a picture of their own lead. */
export const cuisineList: readonly Cuisine[] = [
  ...new Set([...withOwnPicture, ...cuisineNames]),
].map((name) => ({
  id: cuisineId(name),
  name,
  image: cuisinePicture(name) ?? dishPicture(dishOf(name)),
}));
