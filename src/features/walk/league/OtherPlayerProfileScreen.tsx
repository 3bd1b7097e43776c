import { Screen, VStack } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { BadgesSection } from '../badges/BadgesSection'
import type { WalkScreen } from '../typed'
import { PlayerFacts } from './PlayerFacts'
import { useLeague } from './useLeague'

/** A colleague of the league. */
export default function OtherPlayerProfileScreen({ route }: WalkScreen<'OtherPlayerProfileScreen'>) {
  const { appUserId, week = 0 } = route.params
  const { leaderboards, leaderboard } = useLeague(week)
  const entry = leaderboard?.entries.find((one) => one.appUserId === appUserId)
  if (!entry) return <PendingPage queries={[leaderboards]} mayBeGone />
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Wrapper>
          <VStack gap="$px24">
            <PlayerFacts entry={entry} week={week} />
            <BadgesSection appUserId={appUserId} onlyEarned />
          </VStack>
        </Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
