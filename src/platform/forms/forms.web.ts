import type * as Library from 'react-hook-form';

export type { Control, FieldErrors, FieldValues, Resolver, ResolverResult } from 'react-hook-form';

/**
 * The package loads beside the first screen with a form. Were it imported by each of them, it would
 * stand in the file for which all later screens wait.
 */
let library: typeof Library;

/** For the routes of screens with a form: `lazyScreen(() => withForms(import('./XScreen')))`. */
export async function withForms<Screen>(screen: Promise<Screen>): Promise<Screen> {
  library = await import('react-hook-form');
  return screen;
}

/** A function of the package, which is there by the time that a screen calls it. */
const later = <Name extends keyof typeof Library>(name: Name) =>
  ((...args: unknown[]) =>
    (library[name] as (...args: unknown[]) => unknown)(...args)) as (typeof Library)[Name];

export const FormProvider = later('FormProvider');
export const useController = later('useController');
export const useForm = later('useForm');
export const useFormContext = later('useFormContext');
export const useFormState = later('useFormState');
export const useWatch = later('useWatch');
