import type { Id } from '@/core/store/types';

/**
 * What the app reads of a reply, as the backend sends it: every field is there, and null stands where
 * there is nothing to say.
 */
export type Sent<Clean> = Clean extends readonly (infer Item)[]
  ? Sent<Item>[]
  : Clean extends Id
    ? Clean
    : Clean extends object
      ? {
          [Name in keyof Clean]-?:
            Sent<Clean[Name]> | (undefined extends Clean[Name] ? null : never);
        }
      : Clean;
