/** "372", and "372.20" with paise. Nothing while it isn't known. */
export const amountText = (amount: number | undefined): string =>
  Number.isInteger(amount) ? String(amount) : (amount?.toFixed(2) ?? '');

/** An amount to pay: "₹372", and "₹372.20" with paise. */
export const rupees = (amount: number | undefined): string => `₹${amountText(amount)}`;
