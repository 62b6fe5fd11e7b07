/*
 * Checks the queue in front of an outside service: when it loads, in what order it calls and what
 * a failure leaves behind. The first test needs a first screen that has not been shown yet, so it
 * has to stay ahead of the second.
 */
import { startServices } from './firstScreen';
import { outsideService } from './outsideService';

test('calls wait for the first screen, then reach the package in their order', async () => {
  const heard: string[] = [];
  const load = jest.fn(async () => ({ track: (event: string) => heard.push(event) }));
  const withClient = outsideService('key', load);

  const early = ['one', 'two', 'three'].map((event) => withClient((client) => client.track(event)));
  // One turn is enough for load to have run if nothing held it back.
  await Promise.resolve();
  expect(load).not.toHaveBeenCalled();

  startServices();
  // push returns the list's new length, so 1, 2, 3 also shows the order.
  expect(await Promise.all(early)).toEqual([1, 2, 3]);
  await withClient((client) => client.track('four'));
  expect(heard).toEqual(['one', 'two', 'three', 'four']);
  expect(load).toHaveBeenCalledTimes(1);
});

test('a service that is missing, broken or without key answers with nothing, and at once', async () => {
  startServices();
  const broken = async () => {
    throw new Error('The native part is not in this build');
  };
  expect(await outsideService('key', broken)(() => 'answer')).toBeUndefined();
  expect(await outsideService('', broken)(() => 'answer')).toBeUndefined();

  const withClient = outsideService('key', async () => ({}));
  const refused = withClient(() => {
    throw new Error('Name too long');
  });
  expect(await refused).toBeUndefined();
  expect(await withClient(() => 'next')).toBe('next');
});
