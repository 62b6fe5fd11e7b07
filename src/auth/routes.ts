import type { ScreenTable } from '@/core/navigation/screens';
import type { UserInfo } from '@/core/store/types';
import { withForms } from '@/platform/forms/forms';
import { lazyScreen } from '@/ui/frame/lazyScreen';

import type { AfterSignIn } from './afterSignIn';
import { LoginScreen } from './signIn/LoginScreen';
import { OnBoardingScreen } from './signIn/OnBoardingScreen';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    OnBoarding: AfterSignIn | undefined;
    Login: AfterSignIn | undefined;
    Verify: { mobile: string } & AfterSignIn;
    Details: { token: string; userData: UserInfo };
    TokenIntro: undefined;
    MyWebView: { url: string };
    /** Signing in on the feed's own page. */
    SocialLoginScreen: undefined;
    VerifySocialScreen: { mobile: string };
    OnboardProfile: undefined;
    /** `source` is "PostFromFeedback" where a written post waits for the profile. */
    CompleteProfile: { source?: string } | undefined;
    SocialOnboardingProfile:
      | {
          /** 1 is the social profile, 2 the billing details. */
          activeTab?: number;
          isBioUpdate?: boolean;
          /** Nothing reads it. */
          profileDetails?: object;
        }
      | undefined;
  }
}

export const authScreens = {
  // The first two screens of a new person come with the first load.
  OnBoarding: OnBoardingScreen,
  Login: LoginScreen,
  Verify: lazyScreen(() => import('./signIn/VerifyScreen')),
  Details: lazyScreen(() => withForms(import('./signUp/SignUpScreen'))),
  TokenIntro: lazyScreen(() => import('./signUp/TokenIntroScreen')),
  MyWebView: lazyScreen(() => import('./MyWebViewScreen')),
  SocialLoginScreen: lazyScreen(() => import('./signIn/SocialLoginScreen')),
  VerifySocialScreen: lazyScreen(() => import('./signIn/VerifySocialScreen')),
  // A route, and what the feed shows to who hasn't completed a profile.
  OnboardProfile: lazyScreen(() => withForms(import('./profile/OnboardProfile'))),
  CompleteProfile: lazyScreen(() => withForms(import('./profile/CompleteProfileScreen'))),
  SocialOnboardingProfile: lazyScreen(() =>
    withForms(import('./profile/SocialOnboardingProfileScreen')),
  ),
} satisfies ScreenTable;
