import { useGetWalkEligibilityQuery, useGetWalkingChallengeLeaderboardsQuery } from '@/api-sdk/fr/walk'
import { VStack } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { SectionTitle } from '@/shared/common-mobile/screens/SectionTitle'
import { getDefaultLeaderboard } from '../league/defaultLeaderboard'
import { useT, type WalkNavigate } from '../typed'
import { WalkLeaderboardCard } from './WalkLeaderboardCard'

/** The company's league of this week. Without a league there is nothing to show. */
export function WalkLeaguesSection({ open }: { open: WalkNavigate }) {
  const t = useT()
  const leaderboards = useGetWalkingChallengeLeaderboardsQuery()
  const eligibility = useGetWalkEligibilityQuery()
  const leaderboard = getDefaultLeaderboard(leaderboards.data)
  if (leaderboards.data && !leaderboard) return null
  return (
    <VStack gap="$px12">
      <SectionTitle>{t('walkingChallenge:stepsScreen.weeklyLeague')}</SectionTitle>
      {leaderboard && eligibility.data ? (
        <WalkLeaderboardCard leaderboard={leaderboard} eligibility={eligibility.data} open={open} />
      ) : (
        <PendingSection queries={[leaderboards, eligibility]} />
      )}
    </VStack>
  )
}
