/** Some texts have spaces around their line breaks, which would push centred lines aside. */
export const asLines = (text: string): string => text.replace(/ *\n */g, '\n');
