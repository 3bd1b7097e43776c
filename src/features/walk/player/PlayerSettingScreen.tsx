/*
 * Loads what the settings need and leaves the settings themselves to `PlayerProfileSwitches`. The
 * page waits for the player only. The leaderboards are passed on as they are, even when undefined,
 * and sheets are opened by name through the navigation.
 */
import { useGetPlayerQuery } from '@/api-sdk/fr/gamification'
import { useGetWalkingChallengeLeaderboardsQuery } from '@/api-sdk/fr/walk'
import { Screen } from '@/design-system'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { useStepsCountDataAccessStatus } from '../steps/useStepsCountDataAccessStatus'
import { useT, type WalkScreen } from '../typed'
import { PlayerProfileSwitches } from './PlayerProfileSwitches'

/**
 * In milliseconds. Coming back to the settings within this time uses the leaderboards already
 * loaded.
 */
const TEN_MINUTES = 600_000

export default function PlayerSettingScreen({ navigation }: WalkScreen<'PlayerSettingScreen'>) {
  const t = useT()
  const title = t('walkingChallenge:playerSettings.title')
  // Just `not_available` stops the query. Any other status, even one still being worked out, lets
  // it run.
  const access = useStepsCountDataAccessStatus()
  // They only name the league: without them, or without steps, every setting still works.
  const leaderboards = useGetWalkingChallengeLeaderboardsQuery({
    enabled: access !== 'not_available',
    staleTime: TEN_MINUTES,
  })
  return (
    <WhenLoaded query={useGetPlayerQuery()}>
      {(player) => (
        <Screen.Container backgroundColor="white">
          <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
          <Screen.ScrollView>
            <Screen.Title title={title} />
            <Screen.Wrapper>
              <PlayerProfileSwitches
                player={player}
                leaderboards={leaderboards.data}
                open={(sheet) => navigation.navigate(sheet)}
              />
            </Screen.Wrapper>
          </Screen.ScrollView>
        </Screen.Container>
      )}
    </WhenLoaded>
  )
}
