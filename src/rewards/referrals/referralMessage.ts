/** Ends with a line break: the link that follows has a line of its own. */
const OWN_WORDS = `Hey foodie!
I love a good deal, and Morsle has the best ones on the meals I crave :yum:
Order your first meal on Morsle and get ₹\${offerSavings} off using my referral code *\${referralCode}* :eyes:
Then tell me on the feed how it was :sunglasses:
`;

/** What friends read. The words can come from the flag service, with two places to fill. */
export const referralMessage = (
  template: string | undefined,
  { offer_savings: savings, referral_code: code }: { offer_savings: number; referral_code: string },
): string =>
  (template?.trim() ? template : OWN_WORDS)
    .replace('${offerSavings}', () => String(savings))
    .replace('${referralCode}', () => code);
