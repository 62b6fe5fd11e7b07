import {
  closeApp,
  expectPresses,
  leaveScreensWithBackButton,
  onBackButton,
} from './backButton.web';

const press = (button: 'back' | 'forward') =>
  new Promise<void>((resolve) => {
    window.addEventListener('popstate', () => resolve(), { once: true });
    window.history[button]();
  });

test('each press leaves one screen, and the page after the last one', async () => {
  const leave = jest.spyOn(window.history, 'go').mockImplementation();
  let screens = 2;
  leaveScreensWithBackButton(() => screens > 0 && screens-- > 0);
  expectPresses(screens);
  // A browser passes over entries that are added without a touch, as here during the presses.
  const add = jest.spyOn(window.history, 'pushState');

  await press('back');
  expect(screens).toBe(1);
  await press('forward');
  expect(screens).toBe(1);
  await press('back');
  expect(screens).toBe(0);
  expect(add).not.toHaveBeenCalled();
  expect(leave).not.toHaveBeenCalled();

  // A popup on the first screen goes before the page does.
  const stop = onBackButton(() => true);
  await press('back');
  stop();
  expect(leave).not.toHaveBeenCalled();
  expectPresses(3);
  await press('back');
  expect(leave).toHaveBeenLastCalledWith(-4);

  onBackButton(() => {
    closeApp();
    return true;
  });
  screens = 5;
  await press('back');
  expect(leave).toHaveBeenLastCalledWith(-3);
  expect(screens).toBe(5);
});
