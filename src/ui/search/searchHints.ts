/** What follows "Search for ", in turn: dishes, and restaurants that the city has. */
export const searchHints: readonly string[] = [
  'Podi & Brass',
  'Makhan Mailer',
  'Dosa',
  'Sandwich',
  'Misal Mandal',
  'Salad',
  'Momo',
  'Seekh & Sigdi',
  'Waffle',
  'Bun Maska Bureau',
  'Biryani',
  'Ice Cream',
  'Steel Tumbler Tiffins',
  'Cutting & Clay',
  'Cake',
].map((hint) => `"${hint}"`);
