/** An amount to pay: "₹372", and "₹372.20" with paise. Nothing but the sign while it isn't known. */
export const rupees = (amount: number | undefined): string =>
  `₹${Number.isInteger(amount) ? amount : (amount?.toFixed(2) ?? '')}`;
