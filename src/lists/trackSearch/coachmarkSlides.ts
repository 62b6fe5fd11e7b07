import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';

/** What tracking restaurants is good for. */
export const COACHMARK_SLIDES = [
  {
    id: 1,
    image: imageRegistry.coachmarkOne,
    title: strings.coachmarkHeading1,
    desc: strings.coachmarkDescription1,
  },
  {
    id: 2,
    image: imageRegistry.coachmarkTwo,
    title: strings.coachmarkHeading2,
    desc: strings.coachmarkDescription2,
  },
  {
    id: 3,
    image: imageRegistry.coachmarkThree,
    title: strings.coachmarkHeading3,
    desc: strings.coachmarkDescription3,
  },
] as const;
