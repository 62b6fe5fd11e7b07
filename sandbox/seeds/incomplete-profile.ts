import { person } from '../rules/people/person';
import type { World } from '../world';

export function incompleteProfile(world: World): void {
  world.people.push(
    // Orders food, but has not joined the social side: no username.
    person({
      id: 52,
      mobile: '9000000003',
      name: 'Farhan Qureshi',
      email: 'farhan.q@example.com',
      displayName: '',
      referralCode: 'FARHAN100',
    }),
    // Left in the middle of signing up.
    person({ id: 53, mobile: '9000000004' }),
  );
}
