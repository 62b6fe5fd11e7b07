export type { Control, FieldErrors, FieldValues, Resolver, ResolverResult } from 'react-hook-form';
export {
  FormProvider,
  useController,
  useForm,
  useFormContext,
  useFormState,
  useWatch,
} from 'react-hook-form';

/** Phones have the whole program at hand. */
export const withForms = <Screen>(screen: Promise<Screen>): Promise<Screen> => screen;
