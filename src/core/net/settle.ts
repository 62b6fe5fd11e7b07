import { act } from '@testing-library/react-native';

/** For tests: lets what the backend answers arrive and be drawn. */
export const settle = (ms = 5): Promise<void> =>
  act(async () => new Promise((resolve) => setTimeout(resolve, ms)));
