/*
 * Adds two people barred from their accounts, one as blacklist and one as cool_off, the statuses
 * that the sign-in tests expect beside a 401.
 */
import { person } from '../rules/people/person';
import type { World } from '../world';

export function blocked(world: World): void {
  world.people.push(
    person({
      id: 54,
      mobile: '9000000001',
      name: 'Neel Kapoor',
      email: 'neel.kapoor@example.com',
      username: 'neel.k',
      blocked: 'blacklist',
    }),
    person({
      id: 55,
      mobile: '9000000002',
      name: 'Sana Mirza',
      email: 'sana.mirza@example.com',
      username: 'sanamirza',
      blocked: 'cool_off',
    }),
  );
}
