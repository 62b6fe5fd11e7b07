/** Lists that the person has just commented on, or liked a comment of. */
const talkedAbout = new Set<string>();

export const rememberTalk = (slug: string): void => void talkedAbout.add(slug);

/** Tells once whether they have, so that the list's page can ask them to follow its author. */
export const takeTalk = (slug: string): boolean => talkedAbout.delete(slug);
