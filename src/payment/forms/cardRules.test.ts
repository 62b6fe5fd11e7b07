/*
 * Checks the rules for a card: when an expiry has passed, what the gateway is handed, and which
 * fields are found wrong. The expiry table fixes today's date, while the other tests go through
 * judge, which changes single values of one good card.
 */
import { strings } from '@/core/tables/strings';

import { checkCard, expiryProblem, type CardValues, type NumberCheck } from './cardRules';

/**
 * Months count from 0, so 6 is July.
 */
const july2027 = new Date(2027, 6, 15);

// A card holds through its own month: for "07/27", 7 <= 6 is false, while "06/27" is over. An
// unfinished year reads as empty, thus 0, which is less than 27.
test.each([
  ['07/27', undefined],
  ['01/28', undefined],
  ['06/27', strings.msgValidDateValidation],
  ['12/26', strings.msgValidYearValidation],
  ['12/', strings.msgValidYearValidation],
  ['12/3', strings.msgValidYearValidation],
  ['1', strings.msgValidMonthValidation],
  ['', strings.msgValidMonthValidation],
])('in July 2027 %j: %s', (text, problem) => {
  expect(expiryProblem(text, july2027)).toBe(problem);
});

/**
 * checkCard takes the real date, so the expiry lies far ahead. The blanks around the name show
 * that it is trimmed.
 */
const card: CardValues = {
  number: '4111 1111 1111 1111',
  expiry: '06/99',
  cvv: '123',
  name: ' Asha Rao ',
};
const judge = async (values: Partial<CardValues>, check: Partial<NumberCheck> = {}) =>
  checkCard(
    { ...card, ...values },
    { network: 'visa', ...check },
    {
      fields: {},
      shouldUseNativeValidation: false,
    },
  );

test('a card goes to the gateway in its own names', async () => {
  expect((await judge({})).values).toEqual({
    method: 'card',
    bank: null,
    wallet: null,
    vpa: null,
    'card[name]': 'Asha Rao',
    'card[number]': '4111111111111111',
    'card[expiry_month]': '06',
    'card[expiry_year]': '2099',
    'card[cvv]': '123',
    save: 1,
    cardIssuer: 'visa',
  });
});

// With no network known, four digits pass as a CVV. "2nd Asha" passes because only the end of a
// name is matched, and "Asha 2" fails for the same reason.
test.each<[Partial<CardValues>, Partial<NumberCheck>, (keyof CardValues)[]]>([
  [{ number: '4111 1111 1111 11' }, {}, ['number']],
  [{}, { isValid: false }, ['number']],
  [{ cvv: '1234' }, {}, ['cvv']],
  [{ cvv: '123' }, { network: 'amex' }, ['cvv']],
  [{ number: '3782 822463 10005', cvv: '1234' }, { network: 'amex' }, []],
  [{ cvv: '1234' }, { network: '' }, []],
  [{ cvv: '12.' }, { network: '' }, ['cvv']],
  [{ name: 'Al' }, {}, ['name']],
  [{ name: 'Asha 2' }, {}, ['name']],
  [{ name: '2nd Asha' }, {}, []],
  [{ number: '', expiry: '', cvv: '', name: '' }, {}, ['cvv', 'expiry', 'name', 'number']],
])('%j with %j', async (values, check, wrong) => {
  expect(Object.keys((await judge(values, check)).errors).sort()).toEqual(wrong);
});
