import { Dimensions } from 'react-native';

const window = Dimensions.get('window');
/**
 * Read once, since styles are made when their module loads and all sizes must fit together. A phone
 * that lies on its side at the start will be held upright later.
 */
const windowWidth = Math.min(window.width, window.height);
export const windowHeight = Math.max(window.width, window.height);

/** Sizes that are given in percent of the window, with their fraction. */
export const percentOfHeight = (percent: number): number => (windowHeight * percent) / 100;
export const percentOfWidth = (percent: number): number => (windowWidth * percent) / 100;
