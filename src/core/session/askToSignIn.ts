/** What the sign-in was opened for says where it leads. */
const ways = {
  /** To like, follow or get to know somebody: on to the feed, with the page one step back. */
  social: { isFromFeed: true },
  /** For what is written, saved or looked up on a page: back to it. */
  page: { leadsBack: true },
};

export type SignInReason = keyof typeof ways;

interface Navigation {
  navigate(name: 'Auth', params: (typeof ways)[SignInReason]): void;
}

export const askToSignIn = (navigation: Navigation, reason: SignInReason = 'page'): void =>
  navigation.navigate('Auth', ways[reason]);
