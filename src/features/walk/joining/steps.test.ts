import { stepAfter, type Choice, type Step } from './steps'

/** The pages that a member sees who makes these choices, up to the steps screen. */
function wayOf(isActivationV2: boolean, choices: Partial<Record<Step, Choice>>) {
  const way: Step[] = []
  for (
    let step: Step | undefined = 'WalkSplash';
    step;
    step = stepAfter(step, { isActivationV2 }, choices[step])
  )
    way.push(step)
  return way.map((step) => step.replace(/^Walk(ingChallenge|Joining|Activation)?|Screen$/g, '')).join(' ')
}

const rewards = 'Splash Reward1 Reward2 Reward3 Challenges'

test.each<[string, boolean, Partial<Record<Step, Choice>>, string]>([
  ['joins alone', false, {}, 'Splash Avatar HowDidYouHear Invite'],
  [
    'invites',
    false,
    { WalkingChallengeInviteScreen: 'invite' },
    'Splash Avatar HowDidYouHear Invite GuidedInvite',
  ],
  [
    'walks at once',
    true,
    {},
    `${rewards} Challenge ChallengeResult Leaderboard League TryAvatarModal Avatar`,
  ],
  [
    'puts all off',
    true,
    {
      WalkActivationChallengesScreen: 'later',
      WalkActivationLeaderboardScreen: 'later',
      WalkActivationTryAvatarModal: 'later',
    },
    `${rewards} Leaderboard TryAvatarModal`,
  ],
])('the way of somebody who %s', (_, isActivationV2, choices, expected) => {
  expect(wayOf(isActivationV2, choices)).toBe(expected)
})
