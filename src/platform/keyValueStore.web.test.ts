/*
 * Asking for the id first puts it into storage, so that `clear` has something to spare among the
 * three entries.
 */
import { deviceId } from './device';
import { keyValueStore } from './keyValueStore';

test('emptying leaves the device its id and nothing else', async () => {
  const id = await deviceId();
  await keyValueStore.set('userInfo', '{"id":7}');
  await keyValueStore.set('viewpost', '[4]');
  await keyValueStore.clear();

  expect(await deviceId()).toBe(id);
  expect(localStorage).toHaveLength(1);
});
