import { act, type ReactNode } from 'react';
import { createRoot } from 'react-dom/client';

import { leaveScreensWithBackButton } from '@/platform/backButton/backButton';

import { ModalLayer } from './ModalLayer';

test('the back button closes the layer on top, and leaves the screen once there is none', () => {
  const closed: string[] = [];
  const layer = (name: string) => (
    <ModalLayer key={name} onClose={() => closed.push(name)}>
      {null}
    </ModalLayer>
  );
  const root = createRoot(document.createElement('div'));
  const draw = (...layers: ReactNode[]) => act(() => root.render(layers));
  const pressBack = () => act(() => void window.dispatchEvent(new PopStateEvent('popstate')));
  leaveScreensWithBackButton(() => closed.push('screen') > 0);

  const tooltip = layer('tooltip');
  draw(layer('sheet'), tooltip);
  // Drawn again with another action, the sheet stays below.
  draw(layer('sheet'), tooltip);
  pressBack();
  draw(layer('sheet'));
  pressBack();
  draw();
  pressBack();
  expect(closed).toEqual(['tooltip', 'sheet', 'screen']);
});
