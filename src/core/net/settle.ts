import { act } from '@testing-library/react-native';

const pass = (ms: number): Promise<void> =>
  act(async () => new Promise((resolve) => setTimeout(resolve, ms)));

/** For tests: lets what the backend answers arrive and be drawn, and the drawn lists measure themselves. */
export async function settle(ms = 5): Promise<void> {
  await pass(ms);
  await pass(0);
}
