/*
 * Tests the address form in two ways: drawn on a screen and used through its fields and buttons,
 * and by its rules alone, through `checkAddress`. Both start from the same complete address and
 * change only what the case is about. On the screen, the state of the save button tells whether
 * the form counts as changed and valid.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderOnScreen } from '@/core/navigation/renderScreen';
import { strings } from '@/core/tables/strings';
import { FormProvider } from '@/platform/forms/forms';

import { ENGLISH_ONLY } from '../detection/englishText';
import { AddressForm } from './AddressForm';
import { checkAddress, TOO_SHORT, type AddressValues } from './addressRules';
import { useAddressForm } from './useAddressForm';

/**
 * The latitude is text and the longitude a number, so the first test also sees '19.06' arrive as
 * 19.06.
 */
const start: AddressValues = {
  address_type: 'Home',
  address_name: 'Home',
  house: 'Flat 3B',
  building_name: 'Sea Breeze',
  delivery_area: 'Hill Road, Bandra West',
  delivery_instruction: '',
  pincode: '400050',
  lat: '19.06',
  lon: 72.83,
};

async function openForm(changes: Partial<AddressValues> = {}) {
  const onSubmit = jest.fn();
  // `useAddressForm` is a hook and its result has to reach AddressForm through the provider, so a
  // component must stand around both.
  function Host() {
    const form = useAddressForm({ ...start, ...changes });
    return (
      <FormProvider {...form}>
        <AddressForm submitActionLabel="SAVE" onSubmit={onSubmit} />
      </FormProvider>
    );
  }
  renderOnScreen(<Host />);
  // Validation answers with a promise. This lets it settle, so that the button's state is final
  // before a test reads it.
  await act(async () => undefined);
  return onSubmit;
}

const type = (label: RegExp, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(label), text));
const choose = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('radio', { name })));
/**
 * A button without any accessibilityState counts as offered too.
 */
const isSaveOffered = () =>
  !screen.getByRole('button', { name: 'SAVE' }).props.accessibilityState?.disabled;

test('an address can be saved while it differs from what the form began with', async () => {
  jest.useFakeTimers();
  const onSubmit = await openForm();
  expect(isSaveOffered()).toBe(false);
  await type(/^House/, '  Flat 4C ');
  expect(isSaveOffered()).toBe(true);
  // Changed means different from the starting values, not touched: with the old text back, there
  // is nothing to save.
  await type(/^House/, 'Flat 3B');
  expect(isSaveOffered()).toBe(false);

  await type(/^House/, '  Flat 4C ');
  fireEvent.press(screen.getByRole('button', { name: 'SAVE' }));
  await act(async () => jest.runAllTimers());
  // What arrives are the checked values, not the typed ones: '  Flat 4C ' has lost its spaces.
  expect(onSubmit.mock.calls[0]![0]).toEqual({ ...start, house: 'Flat 4C', lat: 19.06 });
  jest.useRealTimers();
});

test('the name follows the type, and has no mistakes before anything is typed', async () => {
  await openForm();
  expect(screen.queryByLabelText(/^Name for/)).toBeNull();
  await choose('Other');
  // 'Home' is no name for the type Other, so the form has emptied it. That already keeps the
  // button off, but the message waits until the person has typed in this field.
  expect(screen.getByLabelText(/^Name for/).props.value).toBe('');
  expect(screen.queryByText(TOO_SHORT)).toBeNull();
  expect(isSaveOffered()).toBe(false);

  await type(/^Name for/, 'Me');
  expect(screen.getByText(TOO_SHORT)).toBeTruthy();
  await type(/^Name for/, 'Grandma');
  expect(isSaveOffered()).toBe(true);

  // Work needs no name from the person, so the form is valid at once. 'Grandma' is lost on the
  // way, and Other begins empty again.
  await choose('Work');
  expect(isSaveOffered()).toBe(true);
  await choose('Other');
  expect(screen.getByLabelText(/^Name for/).props.value).toBe('');
});

test('a place without a proper pincode can not be saved, and the form says so', async () => {
  await openForm({ pincode: '4000' });
  // Makes the form differ from its start, so that only the pincode of four digits can keep the
  // button off.
  await type(/^House/, 'Flat 4C');
  expect(isSaveOffered()).toBe(false);
  expect(screen.getByRole('alert')).toHaveTextContent(strings.msgNoPincode);
});

// Each row holds the changes and the fields that must fail; undefined asks for a mistake without
// comparing its words. ' 3B ' has four characters but only two once trimmed, which is too short.
// An instruction of mere spaces passes as left out, while 'ok' is too short. 'é' is short as well,
// yet the message about the language wins. As a pincode the number 400050 passes and 99999, a
// digit shorter, fails.
test.each<[Partial<AddressValues>, Record<string, string | undefined>]>([
  [{ house: ' 3B ' }, { house: TOO_SHORT }],
  [
    { house: 'é', building_name: 'Café Noir' },
    { house: ENGLISH_ONLY, building_name: ENGLISH_ONLY },
  ],
  [{ house: '3B, 2nd floor (rear)', delivery_instruction: '  ' }, {}],
  [
    { delivery_instruction: 'ok', delivery_area: '' },
    { delivery_instruction: TOO_SHORT, delivery_area: TOO_SHORT },
  ],
  [{ delivery_area: undefined, delivery_instruction: undefined, pincode: 400050 }, {}],
  [
    { pincode: 99_999, lat: '', lon: undefined },
    { pincode: undefined, lat: undefined, lon: undefined },
  ],
])('%j is judged field by field', async (changes, messages) => {
  const { errors } = await checkAddress({ ...start, ...changes }, undefined, {
    fields: {},
    shouldUseNativeValidation: false,
  });
  // Comparing the names of the fields first also catches mistakes that no row expects; the loop
  // below would miss them.
  expect(Object.keys(errors).sort()).toEqual(Object.keys(messages).sort());
  for (const [field, message] of Object.entries(messages))
    if (message) expect(errors).toMatchObject({ [field]: { message } });
});
