import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';

import { colorPalette } from '@/core/tables/colors';

const STYLES: Record<string, 'dark' | 'light'> = {
  [colorPalette.white]: 'dark',
  [colorPalette.pureWhite]: 'dark',
  [colorPalette.black]: 'light',
  [colorPalette.darkBlack]: 'light',
  [colorPalette.eggPlant]: 'light',
};

/**
 * Clock and battery in a colour that reads on the screen's background, which reaches up behind
 * them. Only the screen in view decides: those below it stay mounted.
 */
export function ScreenStatusBar({ backgroundColor }: { backgroundColor: string }) {
  return useIsFocused() && <StatusBar animated style={STYLES[backgroundColor] ?? 'auto'} />;
}
