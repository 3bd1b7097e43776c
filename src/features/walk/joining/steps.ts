// Which page of joining follows which.
import type { ActivationSteps } from '../activation/feature'
import type { JoiningSteps } from './feature'

export type Step = keyof JoiningSteps | keyof ActivationSteps

/** What the member chose, where a page offers more than one way on. */
export type Choice = 'later' | 'invite' | 'cancel'

const SHOWN_ONCE: readonly Step[] = [
  'WalkActivationReward1Screen',
  'WalkActivationChallengeScreen',
  'WalkActivationTryAvatarModal',
]

/** What Back doesn't return to: berries that are picked, steps that are walked, and a sheet that was answered. */
export const isShownOnce = (step: Step) => SHOWN_ONCE.includes(step)

interface Facts {
  isActivationV2: boolean
}

/** Nothing after the last page: the member has joined, and the steps screen takes the place of all of them. */
export function stepAfter(step: Step, { isActivationV2 }: Facts, choice?: Choice): Step | undefined {
  switch (step) {
    case 'WalkSplash':
      return isActivationV2 ? 'WalkActivationReward1Screen' : 'WalkJoiningAvatar'

    case 'WalkJoiningAvatar':
      return isActivationV2 ? undefined : 'WalkingChallengeHowDidYouHearScreen'
    case 'WalkingChallengeHowDidYouHearScreen':
      return 'WalkingChallengeInviteScreen'
    case 'WalkingChallengeInviteScreen':
      return choice === 'invite' ? 'WalkJoiningGuidedInvite' : undefined
    case 'WalkJoiningGuidedInvite':
      return undefined

    case 'WalkActivationReward1Screen':
      return 'WalkActivationReward2Screen'
    case 'WalkActivationReward2Screen':
      return 'WalkActivationReward3Screen'
    case 'WalkActivationReward3Screen':
      return 'WalkActivationChallengesScreen'
    case 'WalkActivationChallengesScreen':
      return choice === 'later' ? 'WalkActivationLeaderboardScreen' : 'WalkActivationChallengeScreen'
    case 'WalkActivationChallengeScreen':
      return choice === 'cancel' ? 'WalkActivationChallengesScreen' : 'WalkActivationChallengeResultScreen'
    case 'WalkActivationChallengeResultScreen':
      return 'WalkActivationLeaderboardScreen'
    case 'WalkActivationLeaderboardScreen':
      return choice === 'later' ? 'WalkActivationTryAvatarModal' : 'WalkActivationLeague'
    case 'WalkActivationLeague':
      return 'WalkActivationTryAvatarModal'
    case 'WalkActivationTryAvatarModal':
      return choice === 'later' ? undefined : 'WalkJoiningAvatar'
  }
}
