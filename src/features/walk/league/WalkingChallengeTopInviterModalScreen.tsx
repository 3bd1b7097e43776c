import { useEffect } from 'react'
import { useGetPlayerQuery } from '@/api-sdk/fr/gamification'
import { useGetWalkInvitesStatsQuery } from '@/api-sdk/fr/walk'
import { BottomSheet } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import type { WalkScreen } from '../typed'
import { GameIntroductionCase } from './crown/GameIntroductionCase'
import { NotTopInviterCase } from './crown/NotTopInviterCase'
import { TopInviterCase } from './crown/TopInviterCase'

type Props = WalkScreen<'WalkingChallengeTopInviterModal'>

/** Who wears the crown in the league, and how to win it. */
export default function WalkingChallengeTopInviterModalScreen({ navigation }: Props) {
  const { trackEvent } = useTracking()
  const stats = useGetWalkInvitesStatsQuery()
  const player = useGetPlayerQuery()
  const invitesStats = stats.data
  const best = invitesStats?.topInviters[0]

  const isUnworn = invitesStats !== undefined && !best
  const close = useLatest(useCloseScreen())
  useEffect(() => {
    if (isUnworn) close.current()
  }, [isUnworn, close])

  if (!invitesStats || !player.data || !best)
    return (
      <BottomSheet.View closeButton="close" emojis={['👑']}>
        <PendingSection queries={[stats, player]} />
      </BottomSheet.View>
    )

  const playerId = player.data.id
  const isTopInviter = invitesStats.topInviters.some((inviter) => inviter.playerId === playerId)
  const isGameIntro = best.acceptedInvites === 0

  function onInvite() {
    const content = `${isGameIntro ? 'game_intro' : 'default'}_${isTopInviter ? 'is' : 'not'}_top_inviter`
    trackEvent({ name: 'button_clicked', properties: { name: 'walk_crown_invite', content } })
    navigation.replace('WalkingChallengeGuidedInviteScreen')
  }
  if (isGameIntro) return <GameIntroductionCase {...{ invitesStats, isTopInviter, onInvite }} />
  if (isTopInviter) return <TopInviterCase {...{ invitesStats, playerId, onInvite }} />
  return <NotTopInviterCase {...{ invitesStats, onInvite }} />
}
