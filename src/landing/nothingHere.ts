/** What a list to explore says when it is empty: there are no filters to blame. */
export const nothingHere = {
  title: 'Nothing here just yet',
  subtitle: 'Look in again later, or try another location.',
};
