import { mark, onPurple, tile } from './logo';
import { fileOf } from './manifest';
import type { Picture } from './picture';
import { box, place, scene } from './scene';
import { colorPalette } from '../../src/core/tables/colors';

/* The app's own mark: on the phone's home screen, while it starts, in notifications and in the settings steps. */

function ofApp(key: string, file: string, size: number, content: string): Picture {
  return {
    key,
    file: `app/${file}.png`,
    width: size,
    height: size,
    density: 1,
    draw: () => scene(size, size, content),
  };
}

const ground = (size: number) => box(0, 0, size, size, 0, colorPalette.eggPlant);

export const pictures: Picture[] = [
  {
    key: 'morsleLogo',
    file: fileOf('morsleLogo'),
    width: 24,
    height: 24,
    draw: () => scene(24, 24, place(12, 12, tile(24))),
  },
  ofApp('appIcon', 'icon', 1024, ground(1024) + place(512, 512, mark(690, onPurple))),
  // Launchers crop the adaptive layers to any shape: only the middle two thirds are sure to be seen.
  ofApp('appAdaptiveForeground', 'adaptive-foreground', 1024, place(512, 512, mark(560, onPurple))),
  ofApp(
    'appAdaptiveMonochrome',
    'adaptive-monochrome',
    1024,
    place(512, 512, mark(560, { morsel: colorPalette.pureWhite })),
  ),
  ofApp('appSplash', 'splash', 1024, place(512, 512, mark(760, onPurple))),
  ofApp(
    'appNotification',
    'notification',
    96,
    place(48, 48, mark(84, { morsel: colorPalette.pureWhite })),
  ),
  ofApp('appFavicon', 'favicon', 64, place(32, 32, tile(64, 0.84))),
];
