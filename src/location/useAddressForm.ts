import { useForm } from '@/platform/forms/forms';

import { checkAddress, type AddressValues } from './addressRules';
import type { AddressFields } from './types';

/** The state of an address form. What it starts with is what later counts as unchanged. */
export const useAddressForm = (start: AddressValues) =>
  useForm<AddressValues, unknown, AddressFields>({
    defaultValues: start,
    resolver: checkAddress,
    mode: 'all',
  });
