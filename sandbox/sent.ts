/** A record as it travels: the app takes null for a missing value, and its readers clean the rest. */
export type Sent<Clean> = Clean extends readonly (infer Item)[]
  ? Sent<Item>[]
  : Clean extends object
    ? {
        [Name in keyof Clean]: undefined extends Clean[Name]
          ? Sent<Exclude<Clean[Name], undefined>> | null | undefined
          : Sent<Clean[Name]>;
      }
    : Clean;
