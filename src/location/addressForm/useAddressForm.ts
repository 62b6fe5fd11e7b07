import { useEffect } from 'react';

import { useForm } from '@/platform/forms/forms';

import type { AddressFields } from '../types';
import { checkAddress, type AddressValues } from './addressRules';

/**
 * The state of an address form. What it starts with is what later counts as unchanged. Another place
 * that comes in its stead is filled in, and the lines that the person wrote stay.
 */
export function useAddressForm(start: AddressValues) {
  const form = useForm<AddressValues, unknown, AddressFields>({
    defaultValues: start,
    resolver: checkAddress,
    mode: 'all',
  });

  const { setValue } = form;
  const { lat, lon, pincode, delivery_area: area } = start;
  useEffect(() => {
    const options = { shouldValidate: true, shouldDirty: true };
    setValue('lat', lat, options);
    setValue('lon', lon, options);
    setValue('pincode', pincode, options);
    setValue('delivery_area', area, options);
  }, [setValue, lat, lon, pincode, area]);

  return form;
}
