import { Box, Button, Emoji, Plimsy } from '@/design-system'
import { WalkHealthBenefits } from '../brisk/WalkHealthBenefits'
import { RotatingStar } from '../rewards/RotatingStar'
import { WalkingChallengeBerriesCounter } from '../rewards/WalkingChallengeBerriesCounter'
import { useT, type WalkScreen } from '../typed'
import { ActivationPage } from './ActivationPage'
import { useBerriesToPick } from './useBerriesToPick'

/** The first challenge is won, and its berries can be picked. */
export default function ChallengeResultScreen({
  navigation,
}: WalkScreen<'WalkActivationChallengeResultScreen'>) {
  const t = useT()
  const { hasBerries, isWaiting, pick } = useBerriesToPick(
    'WalkActivationChallengeResultScreen',
    navigation.navigate,
  )
  return (
    <ActivationPage
      rightItem={<WalkingChallengeBerriesCounter disabled open={navigation.navigate} />}
      picture={<Jump />}
      title={t('walkingChallenge:activation.challengeResultScreen.title')}
      subtitle={t('walkingChallenge:activation.challengeResultScreen.subtitle')}
      foot={
        <Button size="lg" icon={hasBerries ? 'Gift' : undefined} progress={isWaiting} onPress={pick}>
          {hasBerries || isWaiting
            ? t('walkingChallenge:activation.challengeResultScreen.cta')
            : t('walkingChallenge:common.continue')}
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
