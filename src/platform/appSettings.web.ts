/** No page can open the browser's settings. */
export const openAppSettings = async (): Promise<boolean> => false;
