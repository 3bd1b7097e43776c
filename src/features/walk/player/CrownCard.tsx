/*
 * Shows a card to a member who is among the top inviters, and nothing to the others. A press is
 * tracked first, then passed to the parent, which decides where it leads.
 */
import { isSameId, useCurrentUserId } from '@/api-sdk/core'
import { useGetWalkInvitesStatsQuery } from '@/api-sdk/fr/walk'
import { Card, ListItem } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../typed'

/** For whoever has brought most colleagues. */
export function CrownCard({ onPress }: { onPress(): void }) {
  const t = useT()
  const { trackEvent } = useTracking()
  const userId = useCurrentUserId()
  const { data: stats } = useGetWalkInvitesStatsQuery()
  // Until the statistics are there the condition holds as well, so the card appears late rather
  // than wrongly. Several members may share the crown.
  if (!stats?.topInviters.some(({ appUserId }) => isSameId(appUserId, userId))) return null

  function press() {
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'profile_crown_card', content: 'current_player' },
    })
    onPress()
  }
  return (
    <Card paddingVertical={0}>
      <ListItem
        title={t('walkingChallenge:playerProfile.youHaveTheCrown')}
        subtitle={t('walkingChallenge:playerProfile.seeHowToKeepIt')}
        decorProps={{ type: 'emoji', visual: '👑', size: 'size32' }}
        onPress={press}
      />
    </Card>
  )
}
