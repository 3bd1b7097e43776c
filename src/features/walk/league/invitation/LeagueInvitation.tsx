import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useGetWalkEligibilityQuery } from '@/api-sdk/fr/walk'
import { Button, Screen, Spacer, VStack } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useT, type WalkNavigate } from '../../typed'
import { missingPlayers } from '../leagueTarget'
import { League } from '../ranking/League'
import { useLeague } from '../useLeague'
import { DynamicInviteHeader } from './DynamicInviteHeader'

interface Props {
  /** A screen hands on its `navigation.navigate`. */
  open: WalkNavigate
  /** The member doesn't want to wait for the league. */
  onDone(): void
}

/** While the league lacks players, the member is asked to bring some. Then the league takes this page's place. */
export function LeagueInvitation({ open, onDone }: Props) {
  const t = useT()
  const eligibility = useGetWalkEligibilityQuery()
  const { leaderboards, leaderboard } = useLeague()
  const { refetch } = leaderboards
  // Colleagues join while the member is away inviting them.
  useFocusEffect(useCallback(() => void refetch({ cancelRefetch: false }), [refetch]))

  if (!eligibility.data || !leaderboards.data) return <PendingPage queries={[eligibility, leaderboards]} />
  const count = missingPlayers(leaderboard, eligibility.data)
  if (!count) return <League open={open} onContinue={onDone} />
  return (
    <Screen.Container>
      <Screen.Gradient variant="purple-to-pink-header" />
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Spacer size="$px56" />
        <DynamicInviteHeader
          entries={leaderboard?.entries ?? []}
          minCompetitors={eligibility.data.minCompetitors ?? 0}
        />
        <Spacer size="$px56" />
        <Screen.Title
          centered
          title={t('walkingChallenge:leagueInvite.title', { count })}
          subtitle={t('walkingChallenge:leagueInvite.subtitle')}
        />
      </Screen.ScrollView>
      <Screen.FixedActionArea noShadow>
        <VStack gap="$px12">
          <Button size="lg" onPress={() => open('WalkingChallengeGuidedInviteScreen')}>
            {t('walkingChallenge:leaderboardScreen.cta')}
          </Button>
          <Button variant="plain" onPress={onDone}>
            {t('walkingChallenge:common.later')}
          </Button>
        </VStack>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
