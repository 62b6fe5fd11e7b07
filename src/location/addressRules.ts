import type { Resolver } from 'react-hook-form';
import { z } from 'zod/v3';

import { ENGLISH_ONLY, isEnglishText } from './englishText';
import type { AddressFields } from './types';

export const TOO_SHORT = 'Please enter a name of 3 letters or longer';

/** In the order of the form. */
export const ADDRESS_TYPES = ['Home', 'Work', 'Other'] as const;
export type AddressType = (typeof ADDRESS_TYPES)[number];

const line = z
  .string()
  .trim()
  .refine(isEnglishText, ENGLISH_ONLY)
  .refine((text) => text.length >= 3, TOO_SHORT);

/** Saved addresses may bring their position as text. */
const degrees = (limit: number) =>
  z
    .union([z.number(), z.string().trim().min(1).transform(Number)])
    .pipe(z.number().min(-limit).max(limit));

const addressSchema = z.object({
  address_type: z.enum(ADDRESS_TYPES),
  address_name: line,
  house: line,
  building_name: line,
  delivery_area: line.optional(),
  delivery_instruction: z
    .string()
    .trim()
    .pipe(z.union([z.literal(''), line]))
    .optional(),
  pincode: z.union([z.string().regex(/^\d{6}$/), z.number().int().min(100_000).max(999_999)]),
  lat: degrees(90),
  lon: degrees(180),
});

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

/** Judges the whole form, and hands out the address as the backend takes it. */
export const checkAddress: Resolver<AddressValues, unknown, AddressFields> = (values) => {
  const result = addressSchema.safeParse(values);
  if (result.success) return { values: result.data, errors: {} };
  const errors: Record<string, { type: string; message: string }> = {};
  for (const { path, code, message } of result.error.issues)
    errors[String(path[0])] ??= { type: code, message };
  return { values: {}, errors };
};

/** The name that goes with a type: its own, except that "Other" has one of the person's making. */
export function nameForType(type: AddressType, name: string): string {
  if (type !== 'Other') return type;
  return name === 'Home' || name === 'Work' ? '' : name;
}
