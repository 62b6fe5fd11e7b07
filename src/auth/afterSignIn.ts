/** Where the sign-in leads; to the restaurants unless it says otherwise. */
export interface AfterSignIn {
  /** It was opened on a social page, and leads on to the feed. */
  isFromFeed?: boolean;
  /** Back to the page that it was opened on, for what was being written or saved there. */
  leadsBack?: boolean;
}
