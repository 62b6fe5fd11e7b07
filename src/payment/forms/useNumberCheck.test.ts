/*
 * Checks that useNumberCheck keeps to the latest number when the gateway's answers arrive out of
 * order.
 */
import { act, renderHook } from '@testing-library/react-native';

import { paymentGateway } from '@/platform/paymentGateway/paymentGateway';

import { useNumberCheck } from './useNumberCheck';

const VISA = '4111111111111111';
/**
 * Sixteen digits, so a no isn't held back by the wait that follows fifteen.
 */
const WRONG = '4111111111111112';

test('a late answer about an earlier number says nothing of the present one', async () => {
  // Keeps the resolve of each question under its number, so the test decides which is answered
  // first.
  const answers = new Map<string, (isValid: boolean) => void>();
  jest
    .spyOn(paymentGateway, 'isCardNumber')
    .mockImplementation((number) => new Promise((resolve) => answers.set(number, resolve)));
  jest.spyOn(paymentGateway, 'networkOf').mockResolvedValue('visa');

  const { result } = renderHook(() => useNumberCheck());
  const ask = (digits: string) => act(async () => void result.current[1](digits));
  const answer = (digits: string, isValid: boolean) =>
    act(async () => answers.get(digits)!(isValid));

  await ask(WRONG);
  await ask(VISA);
  await answer(VISA, true);
  await answer(WRONG, false);
  expect(result.current[0]).toEqual({ isValid: true, network: 'visa' });

  // Fourteen digits are too few to ask about, so the earlier yes and its network go at once.
  await ask(VISA.slice(0, -2));
  expect(result.current[0]).toEqual({ network: '' });
});
