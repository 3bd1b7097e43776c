import { useGamificationAchievements, type GamificationAchievement } from '@/api-sdk/content/gamification'
import { useMarkAchievementsAsViewedMutation } from '@/api-sdk/fr/gamification'
import { Emoji } from '@/design-system'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { useT, type WalkScreen } from '../typed'
import { getBerriesWon } from './berries'
import { GamificationSuccessScreenBase } from './GamificationSuccessScreenBase'
import { RewardList } from './RewardList'
import { useOnceSeen } from './useOnceSeen'

const VIEWED_AFTER_MS = 1000

type Props = WalkScreen<'WalkingChallengeBerryScreen'>

export default function WalkingChallengeBerryScreen(props: Props) {
  return (
    <WhenLoaded query={useGamificationAchievements({})}>
      {(achievements) => <BerriesWon {...props} achievements={achievements} />}
    </WhenLoaded>
  )
}

interface BerriesWonProps extends Props {
  achievements: readonly GamificationAchievement[]
}

function BerriesWon({ navigation, route, achievements }: BerriesWonProps) {
  const t = useT()
  const { rewards, hideDescriptions, withCounters, withCTA, marksAsViewed, next } = route.params
  const berries = getBerriesWon(rewards, achievements)
  const markAsViewed = useMarkAchievementsAsViewedMutation().mutate
  // Who opened it by mistake and leaves at once keeps them for later.
  useOnceSeen(marksAsViewed && rewards.length ? VIEWED_AFTER_MS : null, () => markAsViewed())

  function leave() {
    if (next) navigation.replace(next.name)
    else navigation.goBack()
  }

  const subtitle = rewards.length ? (
    <RewardList rewards={rewards} achievements={achievements} withCounters={withCounters} />
  ) : (
    t('walkingChallenge:berryScreen.subtitle')
  )
  return (
    <GamificationSuccessScreenBase
      amount={berries}
      amountColor="$indigo500"
      backgroundGradient="indigo-to-pink-fullscreen"
      duration={4000}
      onComplete={leave}
      particleCount={berries}
      particleNode={<Emoji visual="🫐" size={60} />}
      title={t('walkingChallenge:berryScreen.title', { count: berries })}
      subtitle={!hideDescriptions && subtitle}
      withCTA={withCTA}
    />
  )
}
