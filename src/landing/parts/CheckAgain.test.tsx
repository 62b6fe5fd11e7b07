/*
 * Mounts the button three times for the same place and counts the requests. The component
 * remembers the answered place outside itself, so that memory outlasts each unmount.
 */
import { act, render } from '@testing-library/react-native';

import { answerRequests, type Answer } from '@/core/net/testBackend';
import { store } from '@/core/store/store';
import { changeActiveLocation } from '@/location/activeLocation';

import { CheckAgain } from './CheckAgain';

const place = { lat: 19.06, lon: 72.83, serviceable: false };
const served: Answer = { status: 200, body: { merchants: [{ id: 1, name: 'Podi & Brass' }] } };

test('the page asks by itself until an answer comes, and leaves it at that one', async () => {
  const answers: Answer[] = ['offline', served, served];
  const requests = answerRequests(() => answers.shift()!);
  const isServed = () => store.getState().addressReducer.activeLocation[0]?.serviceable;
  const visit = async () => {
    // As a failed check leaves it, or a listing that disagrees.
    changeActiveLocation(place, 'corrected');
    const page = render(<CheckAgain place={place} />);
    await act(async () => undefined);
    page.unmount();
  };

  // Offline is no answer, so the place isn't remembered and the next visit asks again.
  await visit();
  expect(isServed()).toBe(false);
  await visit();
  expect(isServed()).toBe(true);
  await visit();
  expect(isServed()).toBe(false);
  // The third visit sends nothing: its answer stays in the queue, and the place keeps the unserved
  // mark that the visit began with.
  expect(requests).toHaveLength(2);
});
