/** Social apps that the app can share to. */
export type SocialApp = 'instagram' | 'facebook' | 'twitter' | 'whatsapp';

export type IsAppInstalled = (app: SocialApp) => Promise<boolean>;
