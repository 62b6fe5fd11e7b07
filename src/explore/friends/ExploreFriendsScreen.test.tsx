/*
 * Runs the friends screen against a fake address book and a fake backend, with fake timers so that
 * waiting takes no real time. Before each test a member is signed in and the address book holds
 * one contact. A test opens the screen with answers keyed by the end of a path, presses buttons by
 * their names, lets time pass, and then looks at what shows and at which bodies were sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer, type SentRequest } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { LoaderProvider } from '@/ui/loader/LoaderProvider';

import ExploreFriendsScreen from './ExploreFriendsScreen';

/**
 * The mock below reads these fields only when its functions are called, so a test can replace them
 * after the module has been mocked.
 */
const mockBook = {
  isGranted: true,
  read: async (): Promise<object[]> => [],
};
// Jest lifts this call above the imports and lets the factory name outside variables only if they
// start with "mock". Renaming mockBook would break that.
jest.mock('expo-contacts', () => ({
  ContactField: {},
  getPermissionsAsync: async () => ({ canAskAgain: false }),
  requestPermissionsAsync: async () => ({ granted: mockBook.isGranted }),
  Contact: { getAllDetails: () => mockBook.read() },
}));

const ASHA = { givenName: 'Asha', familyName: 'Rao', phones: [{ number: '98450 12345' }] };
const member = { id: 5, name: 'Asha', profile: { username: 'asha' }, is_following: false };

// The session ends first, so nothing of the last test's member stays when member 7 signs in.
// Without a viewer the screen would show only the sign-in prompt.
beforeEach(() => {
  jest.useFakeTimers();
  mockBook.isGranted = true;
  mockBook.read = async () => [ASHA];
  endSession();
  store.dispatch(setUserProfile({ id: 7, profile_completed: true }));
});
afterEach(() => jest.useRealTimers());

/**
 * The async form also lets promises settle between timers, which the fake answers need, and act
 * applies the state changes that follow.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const isBusy = () => screen.queryByLabelText('Loading') !== null;

const Screen = (props: Parameters<typeof ExploreFriendsScreen>[0]) => (
  <LoaderProvider>
    <ExploreFriendsScreen {...props} />
  </LoaderProvider>
);

/** Answers by the end of the path; what isn't named has no people in it. */
async function open(answers: Record<string, (request: SentRequest) => Answer | Promise<Answer>>) {
  // The first key that fits wins. The slash in '/pin' matters: a path ending in '/unpin' doesn't
  // end in '/pin', so the two stay apart.
  const sent = answerRequests((request) => {
    const end = Object.keys(answers).find((one) => request.path.endsWith(one));
    return end ? answers[end]!(request) : { status: 200, body: {} };
  });
  renderScreen({ ExploreFriendsScreen: Screen });
  await pass(1000);
  // Filters anew on each call, so requests sent after opening count too. The result has one body
  // for each request, which shows how often something was sent.
  return (end: string) => sent.filter(({ path }) => path.endsWith(end)).map(({ body }) => body);
}

const UPLOAD = 'bulk_upload_contacts';

// The last column is what should be uploaded. '98450 12345' loses its space and the two names are
// joined; an empty book still sends an empty list, while null means that no upload happens.
test.each<[string, () => Promise<object[]>, object[] | null]>([
  ['a filled', async () => [ASHA], [{ name: 'Asha Rao', phone_number: '9845012345' }]],
  ['an empty', async () => [], []],
  ['an unreadable', () => Promise.reject(new Error('No contacts.')), null],
])('%s address book', async (_, read, contacts) => {
  mockBook.read = read;
  // The backend tells of a found contact only after an upload, so the sentence asserted at the end
  // proves that the people were fetched again after sharing.
  let isShared = false;
  const sent = await open({
    [UPLOAD]: () => {
      isShared = true;
      return { status: 200 };
    },
    '/morsle_user_contacts': () => ({
      status: 200,
      body: isShared
        ? { shared_contact: true, morsle_users: [member], total_results: 1 }
        : { shared_contact: false, morsle_users: [] },
    }),
  });
  press(/SHARE CONTACTS/);
  await pass(100);
  expect(sent(UPLOAD)).toEqual(contacts ? [{ contacts }] : []);
  // After 100 ms an upload still keeps the app busy, though it has been answered. An unreadable
  // book has given the app back by then.
  expect(isBusy()).toBe(contacts !== null);
  await pass(3000);
  expect(isBusy()).toBe(false);
  expect(screen.queryByText('We’ve found 1 of your contacts on Morsle.') !== null).toBe(
    contacts !== null,
  );
});

test('a refused upload, and a failed look at who was found, give the app back', async () => {
  const replies: Answer[] = [{ status: 500 }, { status: 200 }];
  // Read at each request, so assigning it later changes the next answer.
  let people: Answer = { status: 200, body: {} };
  await open({ [UPLOAD]: () => replies.shift()!, '/morsle_user_contacts': () => people });
  press(/SHARE CONTACTS/);
  await pass(100);
  expect(isBusy()).toBe(false);

  // Now the upload succeeds but the look at who was found fails. The loader must still go, and
  // REFRESH must bring the people once the backend answers.
  people = 'offline';
  press(/SHARE CONTACTS/);
  await pass(100);
  expect(isBusy()).toBe(true);
  await pass(3000);
  expect(isBusy()).toBe(false);
  people = { status: 200, body: { shared_contact: true, morsle_users: [member] } };
  press('REFRESH');
  await pass(1000);
  expect(screen.getByText('@asha')).toBeOnTheScreen();
});

test('who says no learns where to allow it, and nothing is read', async () => {
  mockBook.isGranted = false;
  // Wraps the reader set up before the test, only to record whether it is called.
  mockBook.read = jest.fn(mockBook.read);
  await open({});
  press(/SHARE CONTACTS/);
  await pass(1000);
  expect(screen.getByText('Allow contacts access')).toBeOnTheScreen();
  expect(mockBook.read).not.toHaveBeenCalled();
});

test('follows and pins that are pressed twice count once', async () => {
  // Holds the open requests in the order they were sent. Each stays unanswered until settle takes
  // the oldest, so the second press falls while the first is still under way.
  const waiting: ((answer: Answer) => void)[] = [];
  const late = () => new Promise<Answer>((resolve) => waiting.push(resolve));
  const settle = async (answer: Answer) => {
    waiting.shift()!(answer);
    await pass(100);
  };
  const sent = await open({
    explore_foodies: () => ({ status: 200, body: { foodies: [member] } }),
    '/follow': late,
    '/pin': late,
    '/unpin': late,
  });
  fireEvent.press(screen.getByRole('tab', { name: 'Morsle Foodies' }));
  await pass(1000);

  const pressTwice = async (name: string) => {
    const button = screen.getByRole('button', { name });
    fireEvent.press(button);
    fireEvent.press(button);
    await pass(10);
  };
  await pressTwice('Follow Asha');
  await settle({ status: 200 });
  expect(sent('/follow')).toEqual([{ follow_type: 'foodie' }]);

  // No pin was pressed before this, yet the button says Unpin: an accepted follow pins as well.
  await pressTwice('Unpin Asha');
  await settle({ status: 200 });
  await pressTwice('Pin Asha');
  // A refusal must leave the member unpinned and the button usable, so Pin Asha shows again.
  await settle({ status: 422 });
  expect(screen.getByRole('button', { name: 'Pin Asha' })).toBeEnabled();
  expect([sent('/unpin'), sent('/pin')]).toEqual([[{ id: 5 }], [{ id: 5 }]]);
});

test('foodies that could not be fetched can be asked for again', async () => {
  // Each request uses up one reply: opening the tab takes the failure, REFRESH takes the list.
  const replies: Answer[] = [{ status: 500 }, { status: 200, body: { foodies: [member] } }];
  await open({ explore_foodies: () => replies.shift()! });
  fireEvent.press(screen.getByRole('tab', { name: 'Morsle Foodies' }));
  await pass(1000);
  press('REFRESH');
  await pass(1000);
  expect(screen.getByRole('button', { name: 'Follow Asha' })).toBeOnTheScreen();
});
