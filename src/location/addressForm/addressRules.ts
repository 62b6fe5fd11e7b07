import { strings } from '@/core/tables/strings';
import type { Resolver } from '@/platform/forms/forms';
import { brokenRule, judged, type Rule } from '@/ui/inputs/formRules';

import { ENGLISH_ONLY, isEnglishText } from '../detection/englishText';
import type { AddressFields } from '../types';

export const TOO_SHORT = 'Please enter a name of 3 letters or longer';

/** In the order of the form. */
export const ADDRESS_TYPES = ['Home', 'Work', 'Other'] as const;
export type AddressType = (typeof ADDRESS_TYPES)[number];

const LINE: readonly Rule[] = [
  [isEnglishText, ENGLISH_ONLY],
  [(text) => text.length >= 3, TOO_SHORT],
];

/** The form while it is being filled in: what comes from the place may be missing. */
export interface AddressValues {
  address_type: AddressType;
  address_name: string;
  house: string;
  building_name: string;
  delivery_area?: string;
  delivery_instruction?: string;
  pincode?: string | number;
  lat?: number | string;
  lon?: number | string;
}

/** Saved addresses may bring their position as text. */
const degrees = (value: unknown): number => Number.parseFloat(String(value));

/** Judges the whole form, and hands out the address as the backend takes it. */
export const checkAddress: Resolver<AddressValues, unknown, AddressFields> = (values) => {
  const address: AddressFields = {
    address_type: values.address_type,
    address_name: values.address_name.trim(),
    house: values.house.trim(),
    building_name: values.building_name.trim(),
    delivery_area: values.delivery_area?.trim(),
    delivery_instruction: values.delivery_instruction?.trim(),
    pincode: values.pincode ?? '',
    lat: degrees(values.lat),
    lon: degrees(values.lon),
  };
  const { delivery_area: area, delivery_instruction: instruction } = address;
  // What comes from the place has no field that could say something.
  const silently = (holds: boolean) => (holds ? undefined : '');
  return judged<AddressValues, AddressFields>(address, {
    address_type: silently(ADDRESS_TYPES.includes(address.address_type)),
    address_name: brokenRule(LINE, address.address_name),
    house: brokenRule(LINE, address.house),
    building_name: brokenRule(LINE, address.building_name),
    delivery_area: area === undefined ? undefined : brokenRule(LINE, area),
    delivery_instruction: instruction ? brokenRule(LINE, instruction) : undefined,
    pincode: /^\d{6}$/.test(String(address.pincode)) ? undefined : strings.msgNoPincode,
    lat: silently(Math.abs(address.lat) <= 90),
    lon: silently(Math.abs(address.lon) <= 180),
  });
};

/** The name that goes with a type: its own, except that "Other" has one of the person's making. */
export function nameForType(type: AddressType, name: string): string {
  if (type !== 'Other') return type;
  return name === 'Home' || name === 'Work' ? '' : name;
}
