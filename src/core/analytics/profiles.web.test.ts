/*
 * Checks which calls reach Mixpanel and CleverTap, and in what order, when users are identified,
 * totals and lists change, and a purchase is charged. `listenToServices` stands between the code
 * and both services; awaiting `heard` gives the calls as arrays, with the name of the call first
 * and its arguments after it.
 */
import { listenToServices } from '@/platform/services/testCalls';

import { CTChargedEvent } from './chargedEvent';
import { identifyUser } from './identifyUser';
import { peopleProfilePropertiesReset, peopleProfilePropertiesUpdate } from './profiles';

const heard = listenToServices();

const asha = {
  id: 7,
  name: 'Asha Rani Nair',
  country_code: '+91',
  mobile: '9876543210',
  email: 'asha@example.com',
  token: 'secret',
};
/**
 * What CleverTap should receive for `asha`: the name is split at the first space only, so both
 * later words form the last name, and the country code is joined to the mobile number.
 */
const profile = {
  FirstName: 'Asha',
  LastName: 'Rani Nair',
  Identity: 7,
  Phone: '+919876543210',
  Email: 'asha@example.com',
  DOB: '',
};

test('a returning user is logged in, identified, and nothing more', async () => {
  identifyUser(asha, { isLogin: true, isNewUser: false });
  const calls = await heard();

  // The order matters: Mixpanel is identified before its profile is written. The last entry also
  // shows that neither the token nor the country code goes into the Mixpanel profile.
  expect(calls.slice(0, 4)).toEqual([
    ['CleverTap onUserLogin', profile],
    ['Mixpanel identify', '7'],
    ['Mixpanel people.set', { $CleverTap_user_id: 7 }],
    ['Mixpanel people.set', { id: 7, name: asha.name, mobile: asha.mobile, email: asha.email }],
  ]);
  // Searches all calls, including those after the first four, for the session token.
  expect(JSON.stringify(calls)).not.toContain('secret');
});

test('a new user agrees to messages and counts as a sign-up', async () => {
  identifyUser(
    { ...asha, name: 'Asha', date_of_birth: '1998-04-02' },
    { isLogin: false, isNewUser: true },
  );
  const [login, signUp] = await heard();

  // A name of one word leaves the last name empty, and a date without a time becomes midnight UTC.
  expect(login?.[1]).toMatchObject({
    FirstName: 'Asha',
    LastName: '',
    DOB: '1998-04-02T00:00:00.000Z',
    'MSG-push': true,
    'MSG-whatsapp': true,
  });
  expect(signUp?.slice(0, 2)).toEqual(['CleverTap recordEvent', 'SignUp']);
});

test('totals replace each other, lists grow', async () => {
  peopleProfilePropertiesReset('Tokens_earned', 40);
  peopleProfilePropertiesUpdate('Transacted_Merchant_IDs', [12]);

  expect(await heard()).toEqual([
    ['Mixpanel people.set', { Tokens_earned: 40 }],
    ['CleverTap profileAddMultiValueForKey', '40', 'Tokens_earned'],
    ['Mixpanel people.union', 'Transacted_Merchant_IDs', [12]],
    ['CleverTap profileAddMultiValuesForKey', ['12'], 'Transacted_Merchant_IDs'],
  ]);
});

test('a purchase without some of its amounts is recorded all the same', async () => {
  CTChargedEvent({ Gross_amount: 450.5, cartItems: [{ id: 1 }] });

  // Amounts are sent as strings, 450.5 as '450.5'. `toEqual` ignores undefined properties, so a
  // missing amount may be absent or undefined, but not a text such as 'undefined'.
  expect(await heard()).toEqual([
    [
      'CleverTap recordChargedEvent',
      { totalValue: '450.5', purchase_date: expect.any(String) },
      [{ id: 1 }],
    ],
  ]);
});
