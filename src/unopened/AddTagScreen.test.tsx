/*
 * Drives the tag screen through its field and buttons, against a fake search backend and fake
 * timers. Each test opens the screen with or without saved tags, types, presses, and compares what
 * onTagSave received.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests } from '@/core/net/testBackend';
import { toasts } from '@/core/util/toast';

import AddTagScreen from './AddTagScreen';

const KNOWN = ['dosa', 'dosa corner', 'masala dosa'];
const saved: (readonly string[])[] = [];

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, because open and save share this one array.
  saved.length = 0;
});
afterEach(() => jest.useRealTimers());

function open(savedTags?: string[]) {
  // Answers with the known tags that contain the query: "dosa" finds all three, "vada" none.
  const requests = answerRequests(({ query }) => ({
    status: 200,
    body: KNOWN.filter((tag) => tag.includes(query.get('search_query')!)),
  }));
  renderScreen({ CreatePost: null, AddTag: AddTagScreen }, 'AddTag', {
    savedTags,
    onTagSave: (tags) => saved.push(tags),
  });
  return requests;
}

const field = () => screen.getByPlaceholderText(/^Type keywords/);
/**
 * The texts follow each other with no time between them, then the clock moves 450 ms, so the
 * screen sees one quick burst of typing.
 */
async function type(...texts: string[]) {
  for (const text of texts) fireEvent.changeText(field(), text);
  await act(() => jest.advanceTimersByTimeAsync(450));
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const save = () => {
  press('SAVE');
  return saved.at(-1);
};

test('known tags and new ones are found, chosen and taken away', async () => {
  const requests = open();
  press('SAVE');
  expect(saved).toEqual([]);

  await type('d', 'do', 'dosa');
  // Three changes in one burst must lead to a single search.
  expect(requests).toHaveLength(1);
  press('masala dosa');
  await type('vada');
  // No known tag matches "vada", so it is added by submitting the field.
  fireEvent(field(), 'submitEditing');
  await type('dosa');
  press('dosa');
  press('Remove masala dosa');
  // "dosa" was chosen after "vada" but is expected before it.
  expect(save()).toEqual(['dosa', 'vada']);
});

test('there is no room for a sixth tag, and the last saved one was not finished', async () => {
  const said: unknown[] = [];
  const stop = toasts.listen(({ message }) => said.push(message));
  // Six tags go in, yet only the first five may come out, and "dosa" is refused with a toast.
  open(['a', 'b', 'c', 'd', 'e', 'f']);
  await type('dosa');
  press('dosa');
  stop();
  expect(said).toEqual(['You can select upto 5 tags']);
  expect(save()).toEqual(['a', 'b', 'c', 'd', 'e']);
});
