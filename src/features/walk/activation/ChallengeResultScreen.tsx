import { Box, Button, Emoji, Plimsy } from '@/design-system'
import { WalkHealthBenefits } from '../brisk/WalkHealthBenefits'
import { useJoining } from '../joining/context'
import { useNewAchievements } from '../progress/newAchievements'
import { RotatingStar } from '../rewards/RotatingStar'
import { WalkingChallengeBerriesCounter } from '../rewards/WalkingChallengeBerriesCounter'
import { useT, type WalkScreen } from '../typed'
import { ActivationPage } from './ActivationPage'

/** The first challenge is won, and its berries can be picked. */
export default function ChallengeResultScreen({
  navigation,
}: WalkScreen<'WalkActivationChallengeResultScreen'>) {
  const t = useT()
  const { goOn } = useJoining()
  const { achievements, isLoading, isFetching } = useNewAchievements()
  const isWaiting = !achievements.length && (isLoading || isFetching)

  function pick() {
    const rewards = achievements.map(({ datoAchievement: { code }, count }) => ({ code, count }))
    // The next page already waits below the berries.
    goOn('WalkActivationChallengeResultScreen')
    if (rewards.length) navigation.navigate('WalkingChallengeBerryScreen', { rewards, marksAsViewed: true })
  }
  return (
    <ActivationPage
      rightItem={<WalkingChallengeBerriesCounter disabled open={navigation.navigate} />}
      picture={<Jump />}
      title={t('walkingChallenge:activation.challengeResultScreen.title')}
      subtitle={t('walkingChallenge:activation.challengeResultScreen.subtitle')}
      foot={
        <Button size="lg" icon="Gift" progress={isWaiting} onPress={pick}>
          {t('walkingChallenge:activation.challengeResultScreen.cta')}
        </Button>
      }
    >
      <Box sx={{ paddingBottom: '$px24' }}>
        <WalkHealthBenefits />
      </Box>
    </ActivationPage>
  )
}

const STAR = 320
const HEIGHT = 200

/** The character jumps for joy. */
const Jump = () => (
  <Box aria-hidden sx={{ width: '100%', height: HEIGHT, alignItems: 'center', justifyContent: 'center' }}>
    <RotatingStar size={STAR} style={{ position: 'absolute', top: (HEIGHT - STAR) / 2 }} />
    <Plimsy expression="laughing" size={128} style={{ transform: [{ rotate: '-8deg' }] }} />
    <Box
      sx={{ width: 96, height: 12, marginTop: '$px24', borderRadius: '$px8', backgroundColor: '$indigo100' }}
    />
    <Emoji visual="🎉" size={56} sx={{ position: 'absolute', top: 16, right: '18%' }} />
  </Box>
)
