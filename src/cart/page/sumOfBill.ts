import { screen } from '@testing-library/react-native';

/** For tests: the total of a bill on the screen, and what the rows above it add up to for whoever reads them. */
export function sumOfBill(): { total: number; sum: number } {
  const amounts = screen
    .getAllByText(/^(- ?)?₹[\d.]+$/)
    .map(({ props }) =>
      Number([props.children].flat().filter(Boolean).join('').replace(/[ ₹]/g, '')),
    );
  const total = amounts.pop()!;
  return { total, sum: amounts.reduce((sum, amount) => sum + amount, 0) };
}
