import { Dimensions } from 'react-native';

/** Read once, like the base of `fontRatio`. */
const { height, width } = Dimensions.get('window');

/** Sizes that are given in percent of the window, with their fraction. */
export const percentOfHeight = (percent: number): number => (height * percent) / 100;
export const percentOfWidth = (percent: number): number => (width * percent) / 100;
