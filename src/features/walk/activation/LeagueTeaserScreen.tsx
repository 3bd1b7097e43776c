import { useGetWalkingChallengeLeaderboardsQuery } from '@/api-sdk/fr/walk'
import { A, Box, Button, Emoji, HStack, Plimsy, type PlimsyProps } from '@/design-system'
import { useJoining } from '../joining/context'
import { getDefaultLeaderboard } from '../league/defaultLeaderboard'
import { useT } from '../typed'
import { ActivationPage } from './ActivationPage'
import { PendingStep } from './PendingStep'

/** Makes the member curious about the company's league. Looking at it needs no consent. */
export default function LeagueTeaserScreen() {
  const t = useT()
  const { goOn } = useJoining()
  const leaderboards = useGetWalkingChallengeLeaderboardsQuery()
  if (!leaderboards.data)
    return <PendingStep step="WalkActivationLeaderboardScreen" isMissing={leaderboards.isError} />

  const skip = () => goOn('WalkActivationLeaderboardScreen', 'later')
  const hasLeague = getDefaultLeaderboard(leaderboards.data) !== undefined
  return (
    <ActivationPage
      rightItem={<A onPress={skip}>{t('walkingChallenge:activation.leaderboardScreen.later')}</A>}
      picture={<Podium />}
      title={t('walkingChallenge:activation.leaderboardScreen.title')}
      subtitle={t('walkingChallenge:activation.leaderboardScreen.subtitle')}
      foot={
        <Button size="lg" onPress={hasLeague ? () => goOn('WalkActivationLeaderboardScreen') : skip}>
          {t('walkingChallenge:activation.leaderboardScreen.cta')}
        </Button>
      }
    />
  )
}

const PLACES: { medal: string; height: number; character: PlimsyProps }[] = [
  { medal: '2️⃣', height: 72, character: { color: 'indigo', expression: 'winking' } },
  { medal: '1️⃣', height: 112, character: { expression: 'laughing' } },
  { medal: '3️⃣', height: 48, character: { color: 'pink' } },
]

/** Three colleagues, as the league would show them. */
const Podium = () => (
  <HStack aria-hidden gap="$px8" sx={{ alignItems: 'flex-end' }}>
    {PLACES.map(({ medal, height, character }) => (
      <Box key={medal} sx={{ alignItems: 'center' }}>
        <Plimsy size={88} {...character} />
        <Box
          sx={{
            width: 96,
            height,
            alignItems: 'center',
            paddingTop: '$px8',
            borderTopLeftRadius: '$px16',
            borderTopRightRadius: '$px16',
            backgroundColor: 'white',
          }}
        >
          <Emoji visual={medal} size={32} />
        </Box>
      </Box>
    ))}
  </HStack>
)
