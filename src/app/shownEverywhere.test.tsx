/*
 * Draws several places of the app that show the same person or the same restaurant, changes
 * something through one of them and checks what the others say. Each test holds the backend's
 * reply back, so it can look while the request is under way, then after a 200 or a 422. Last it
 * delivers a list that was asked for before the change, which must not undo the outcome. The
 * places share one store, and open() sets it up anew for each test.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { View } from 'react-native';

import { expectMarks } from '@/core/marks/marks';
import { renderScreen } from '@/core/navigation/renderScreen';
import { answerRequests, type Answer } from '@/core/net/testBackend';
import { endSession } from '@/core/session/sessionEnd';
import { setUserProfile } from '@/core/store/cartSlice';
import { store } from '@/core/store/store';
import { MemberAction } from '@/explore/friends/rows/MemberAction';
import { personInList } from '@/explore/friends/rows/shownPerson';
import { readExploreFriend } from '@/explore/types';
import { FeedHeader } from '@/feed/cards/FeedHeader';
import { SaveRestaurant } from '@/listings/SaveRestaurant';
import { sendVisit } from '@/lists/track/sendVisit';
import { RestaurantItem } from '@/lists/trackSearch/RestaurantItem';
import { PostHeader } from '@/post/simple/PostHeader';
import { FollowButton } from '@/profile/page/FollowButton';
import { FollowUserRow } from '@/profile/people/FollowUserRow';
import { BeenToCard } from '@/profile/places/BeenToCard';
import { ReferralFriendCard } from '@/rewards/referrals/ReferralFriendCard';

/** What one place of the app changes, each other one shows: on its way, after a yes and after a no. */

const nothing = () => {};
const reported = { profileID: 'Post card', followSource: 'Post card', postID: 4 };
const ofAsha = { user_data: { id: 7, name: 'Asha', username: 'asha', image_url: undefined } };
const ashaToFind = personInList(readExploreFriend({ id: 7, name: 'Asha' })!, 'foodies');

/**
 * Every place shows person 7, but some get the id as a number and one as '7': a follow has to
 * reach them whichever form they hold.
 */
const people = {
  'a list of people': (
    <FollowUserRow item={{ id: 7, display_name: 'Asha' }} onFollowChange={nothing} />
  ),
  'a post of theirs': (
    <FeedHeader fromList profile={ofAsha} onOpenProfile={nothing} {...reported} />
  ),
  'friends to find': <MemberAction person={ashaToFind} onPinned={async () => {}} />,
  'friends who were invited': (
    <ReferralFriendCard item={{ user_id: '7', name: 'Asha', following: false }} />
  ),
  'their profile': <FollowButton profile={{ id: 7, name: 'Asha' }} />,
  'the page of their post': (
    <PostHeader profile={{ ...ofAsha, created_date: '' }} onOpenProfile={nothing} {...reported} />
  ),
};
type Place = keyof typeof people;
/** They show it before the backend has answered. */
const early: readonly Place[] = ['their profile', 'the page of their post'];

/**
 * The first card knows the restaurant only by its own number 5, the other two as '71'or 71. The
 * visit below names both numbers, so all three can find themselves in it.
 */
const restaurants = {
  'a card with its own number': <SaveRestaurant merchantData={{ id: 5, merchant_id: 5 }} />,
  'places to add': <RestaurantItem item={{ id: 71, name: 'Toit' }} place="" />,
  'where a friend has been': (
    <BeenToCard
      item={{ id: '71', restaurant_id: '71', name: 'Toit' }}
      isSelfProfile={false}
      place=""
    />
  ),
};

/**
 * Set anew by each call of open(); it answers the request of the test that is running.
 */
let answer: (answer: Answer) => Promise<void>;

/** All these places at once, while the backend takes its time. */
function open(places: Record<string, React.ReactElement>): void {
  // Filled in when a request is sent, and replaced by each further one. So answer() settles the
  // latest request, and must not be called before there is one.
  let reply: (answer: Answer) => void;
  answerRequests(() => new Promise((resolve) => (reply = resolve)));
  answer = (given) => act(async () => reply(given));
  // The session ends first and the profile is set after it, so each test begins with Ravi signed
  // in.
  endSession();
  store.dispatch(setUserProfile({ id: 1, name: 'Ravi', profile_completed: true }));
  renderScreen({
    Home: () =>
      Object.entries(places).map(([name, place]) => (
        <View key={name} testID={name}>
          {place}
        </View>
      )),
  });
}

/**
 * Matches "Follow" and "Follow Asha" but not "Following", as a space or the end has to come after
 * the word. Null therefore means that the place shows the person as followed.
 */
const followButton = (place: string) =>
  within(screen.getByTestId(place)).queryByRole('button', { name: /^follow( |$)/i });

// Six places, each with a yes and a no, make twelve cases.
test.each(
  (Object.keys(people) as Place[]).flatMap((place) => [
    [place, 'agrees', { status: 200 }, true] as const,
    [place, 'refuses', { status: 422 }, false] as const,
  ]),
)('a follow from %s, if the backend %s', async (place, _, reply, outcome) => {
  open(people);
  // Taken before the press, so what it delivers at the end counts as asked for before the follow.
  const late = expectMarks();
  const others = Object.keys(people).filter((other) => other !== place);
  const isFollowed = () => others.map((other) => followButton(other) === null);
  const all = (isOn: boolean) => others.map(() => isOn);
  expect(isFollowed()).toEqual(all(false));

  // Pressed without a reply: the empty act below only lets pending promises run, and the request
  // stays open.
  fireEvent.press(followButton(place)!);
  await act(async () => {});
  expect(isFollowed()).toEqual(all(early.includes(place)));
  await answer(reply);
  // After a 422 even the places that showed the follow early offer their button again.
  expect(isFollowed()).toEqual(all(outcome));
  // A list that was asked for before.
  act(() => late({ people: [{ id: '7', isFollowed: 0 }] }));
  expect(isFollowed()).toEqual(all(outcome));
});

// The last column is how many of the three cards say that the user has been there.
test.each([
  ['agrees', { status: 200, body: { restaurant_id: 71 } }, 3],
  ['refuses', { status: 422, body: {} }, 0],
])('a visit, if the backend %s', async (_, reply, ticks) => {
  open(restaurants);
  const late = expectMarks();
  const shown = () => screen.queryAllByLabelText('You have been there');
  const visit = { restaurant_id: 71, restaurant_name: 'Toit', rating: 'liked' } as const;
  // Not awaited, since it can't finish before answer() is called further down.
  void sendVisit(visit, { name: 'Toit', merchant_id: 5, listSave: null });
  await act(async () => {});
  expect(shown()).toHaveLength(0);
  await answer(reply);
  expect(shown()).toHaveLength(ticks);
  // The older list says no to the visit. After a yes the three ticks have to stay, after a no
  // there are still none.
  act(() => late({ restaurants: [{ restaurant_id: '71', is_been_to: false }] }));
  expect(shown()).toHaveLength(ticks);
});
