/** What a browser allows a page is changed beside the page's address. */
export const openSystemSettings = async (): Promise<boolean> => false;
