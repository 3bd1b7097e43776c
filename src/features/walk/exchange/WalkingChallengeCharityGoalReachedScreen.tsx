import { useGamificationCharities } from '@/api-sdk/content/gamification'
import { Emoji } from '@/design-system'
import { formatAmountWithCurrency } from '@/foundation/money'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { GamificationSuccessScreenBase } from '../rewards/GamificationSuccessScreenBase'
import { useT, type WalkScreen } from '../typed'

type Props = WalkScreen<'WalkingChallengeCharityGoalReachedScreen'>

/** Celebrates what the players' berries have become for a charity. */
export default function WalkingChallengeCharityGoalReachedScreen({ route }: Props) {
  const t = useT()
  const close = useCloseScreen()
  const charities = useGamificationCharities({})
  const charity = charities.data?.find(({ code }) => code === route.params.charityCode)
  if (!charity) return <PendingPage queries={[charities]} mayBeGone />
  const { amount, charityName } = charity
  return (
    <GamificationSuccessScreenBase
      amount={amount}
      amountColor="$pink500"
      amountText={formatAmountWithCurrency(amount)}
      backgroundGradient="indigo-to-pink-fullscreen"
      duration={4000}
      onComplete={close}
      particleCount={amount}
      particleNode={<Emoji visual="🩷" size={60} />}
      title={t('walkingChallenge:charityGoalReachedScreen.titleFor', { name: charityName })}
      subtitle={t('walkingChallenge:charityGoalReachedScreen.subtitle')}
    />
  )
}
