/*
 * Mounts two `Loader`s under one provider to show that the overlay keeps only the last value
 * written.
 */
import { render, screen } from '@testing-library/react-native';

import { Loader } from './Loader';
import { LoaderProvider } from './LoaderProvider';

test('the overlay follows the last Loader to write, whatever the others still ask for', () => {
  const app = (below: boolean, above?: boolean) => (
    <LoaderProvider>
      <Loader loading={below} />
      {above !== undefined && <Loader loading={above} />}
    </LoaderProvider>
  );
  const overlay = () => screen.queryByLabelText('Loading') !== null;

  render(app(true));
  expect(overlay()).toBe(true);
  screen.rerender(app(true, false));
  expect(overlay()).toBe(false);
  screen.rerender(app(true, true));
  expect(overlay()).toBe(true);
  // The upper one clears the overlay as it unmounts. The lower one's `loading` hasn't changed, so
  // its effect doesn't run again until it goes through false.
  screen.rerender(app(true));
  expect(overlay()).toBe(false);
  screen.rerender(app(false));
  screen.rerender(app(true));
  expect(overlay()).toBe(true);
});
