import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'

// The invitation's code is in the flow's context.
export interface JoiningSteps {
  WalkSplash: undefined
  WalkJoiningAvatar: undefined
  WalkingChallengeHowDidYouHearScreen: undefined
  WalkingChallengeInviteScreen: undefined
  WalkJoiningGuidedInvite: undefined
}

interface Routes extends JoiningSteps {
  /** The whole of joining, whose first page is the front door. `referralCode` is that of the colleague's link. */
  WalkingChallengeSplashScreen: { referralCode?: string } | undefined
  WalkingChallengeGuidedInviteScreen: undefined
}

const step = (load: LoadScreen) => ({ load, in: 'WalkingChallengeSplashScreen' })

/** The way into the walking challenge, and the invitations that bring colleagues. */
export const walkJoining: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    WalkingChallengeSplashScreen: () => import('./JoiningNavigator'),
    WalkSplash: step(() => import('./SplashScreen')),
    WalkJoiningAvatar: step(() => import('./JoiningAvatarScreen')),
    WalkingChallengeHowDidYouHearScreen: step(() => import('./HowDidYouHearScreen')),
    WalkingChallengeInviteScreen: step(() => import('./InviteScreen')),
    WalkJoiningGuidedInvite: step(() => import('./JoiningGuidedInviteScreen')),
    WalkingChallengeGuidedInviteScreen: () => import('./GuidedInviteScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
