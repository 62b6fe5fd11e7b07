/*
 * Renders the media page for a post with three photos inside a test screen, drives it through its
 * labelled buttons, and checks the visible texts and two mocks. Each test starts with open, which
 * builds the post and clears turnPage. The press and drag helpers let 400 ms of fake time go by
 * afterwards, so that what the page does over time is done before the next check.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Dimensions, Text } from 'react-native';

import { renderScreen } from '@/core/navigation/renderScreen';
import { readFeedPost } from '@/core/store/socialTypes';

import { PostWithMediaDetails } from './PostWithMediaDetails';

/** A test run draws no animations. */
jest.mock('lottie-react-native', () => {
  // The factory runs when the module is first required, so whoever asks for it gets this error in
  // place of an animation view.
  throw new Error('No canvas');
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const turnPage = jest.fn();
const deletePost = jest.fn();
const photo = (name: string) => ({ media_url: `https://x.in/${name}.jpg`, media_type: 'image' });

function open(props: { postSectionClicked?: 'media'; activeMedia?: number } = {}) {
  turnPage.mockClear();
  const post = readFeedPost({
    id: 4,
    slug: 'dosa',
    post_type: 'simple_post',
    body: 'Crisp!',
    user_data: { id: 7, name: 'Asha' },
    media_data: ['one', 'two', 'three'].map(photo),
  })!;
  const nothing = () => {};
  renderScreen({
    Feed: () => (
      <PostWithMediaDetails
        post={post}
        isVisible
        isSelfPost
        childComponent={<Text>Can confirm.</Text>}
        renderFooter={() => <Text>Write something</Text>}
        onUserProfilePress={nothing}
        onLike={nothing}
        onComment={nothing}
        onShare={nothing}
        editPost={nothing}
        setIsVisiblePostDeletePopup={deletePost}
        turnPage={turnPage}
        activeMedia={0}
        keyboardFocus={false}
        nudge={{ isOn: false, start: nothing, rest: nothing, settle: nothing }}
        {...props}
      />
    ),
  });
}

/**
 * Timers that fire may set state, which is why the clock moves inside act.
 */
const pass = (ms = 400) => act(() => jest.advanceTimersByTime(ms));
const press = (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  pass();
};

/** Drags what a control stands on. */
function drag(name: string | RegExp, { x = 0, y = 0 }) {
  let area = screen.getByRole('button', { name });
  // Climbs from the button to the nearest view with responder handlers. From a photo that is the
  // view for sideways swipes, not the one around it for vertical pulls.
  while (!area.props.onMoveShouldSetResponderCapture) area = area.parent!;
  // Touches start at (200, 300), and a swipe of -61 ends at x = 139.
  const at = (pageX: number, pageY: number) => ({ nativeEvent: { pageX, pageY } });
  fireEvent(area, 'startShouldSetResponderCapture', at(200, 300));
  fireEvent(area, 'responderMove', at(200 + x, 300 + y));
  fireEvent(area, 'responderRelease', at(200 + x, 300 + y));
  pass();
}
const swipe = (x: number) => drag(/^Photo/, { x });

test('swipes go through the photos, and past their ends to other posts', () => {
  open({ postSectionClicked: 'media', activeMedia: 1 });
  expect(screen.getByText('2/3')).toBeOnTheScreen();
  // 60 points are still too few to turn, 61 are enough.
  swipe(-60);
  expect(screen.getByText('2/3')).toBeOnTheScreen();
  swipe(-61);
  expect(screen.getByText('3/3')).toBeOnTheScreen();
  expect(turnPage).not.toHaveBeenCalled();
  // This is the last photo, so the swipe asks the pager for the next post. The two after it lead
  // from 3/3 back to 1/3, where one more asks for the previous post.
  swipe(-100);
  swipe(100);
  swipe(100);
  expect(screen.getByText('1/3')).toBeOnTheScreen();
  swipe(100);
  expect(turnPage.mock.calls).toEqual([['next'], ['prev']]);
});

test('a tap clears the photo, and another one brings everything back', () => {
  open();
  press('Photo 1 of 3');
  expect(screen.queryByText('1/3')).toBeNull();
  press('Photo 1 of 3');
  expect(screen.getByText('1/3')).toBeOnTheScreen();
});

test('the comments give way to the keyboard, come back, and go when they are pulled down', () => {
  const moveKeyboard = (height: number) => {
    // Height 0 puts the upper edge at the bottom of the screen, which means no keyboard. The
    // frame's own height stays 336, so screenY alone tells the two cases apart.
    const top = Dimensions.get('screen').height - height;
    act(() => {
      DeviceEventEmitter.emit('keyboardWillChangeFrame', {
        duration: 0,
        endCoordinates: { screenX: 0, screenY: top, width: 390, height: 336 },
      });
    });
    pass();
  };

  open();
  expect(screen.queryByText('Can confirm.')).toBeNull();
  press(/^Comment/);
  expect(screen.getByText('Can confirm.')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /^Comment/ })).toBeNull();

  moveKeyboard(336);
  expect(screen.getByRole('button', { name: 'Show less' })).toBeOnTheScreen();
  moveKeyboard(0);
  expect(screen.getByRole('button', { name: 'Show more' })).toBeOnTheScreen();

  drag('Show more', { y: 90 });
  expect(screen.queryByText('Can confirm.')).toBeNull();
  expect(screen.getByRole('button', { name: /^Comment/ })).toBeOnTheScreen();

  // An Android phone gives touches to what is transparent.
  fireEvent.press(screen.getByLabelText('Show more', { includeHiddenElements: true }));
  // Gives the sheet time to come up, or the next check could pass too early.
  pass();
  expect(screen.queryByText('Can confirm.')).toBeNull();
});

test('authors delete their post once the options have gone', () => {
  open();
  press('Options');
  // The press helper would let 400 ms pass, and the check that nothing has been deleted yet has to
  // come before that.
  fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  expect(deletePost).not.toHaveBeenCalled();
  pass(500);
  expect(deletePost).toHaveBeenCalledWith(true);
  expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull();
});
