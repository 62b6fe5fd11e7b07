/** Restaurant chains that the search bar names as examples. Set them to chains that the city has. */
const [first, second, third, fourth, fifth, sixth, seventh] = [
  'Podi & Brass',
  'Makhan Mailer',
  'Misal Mandal',
  'Seekh & Sigdi',
  'Bun Maska Bureau',
  'Steel Tumbler Tiffins',
  'Cutting & Clay',
] as const;

/** What follows "Search for ", in turn. */
export const searchHints: readonly string[] = [
  first,
  second,
  'Dosa',
  'Sandwich',
  third,
  'Salad',
  'Momo',
  fourth,
  'Waffle',
  fifth,
  'Biryani',
  'Ice Cream',
  sixth,
  seventh,
  'Cake',
].map((hint) => `"${hint}"`);
