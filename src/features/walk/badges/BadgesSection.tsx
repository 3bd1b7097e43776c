import { useMemo } from 'react'
import { useGamificationBadges } from '@/api-sdk/content/gamification'
import { useGetBadgesQuery } from '@/api-sdk/fr/walk'
import { Box, List } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useT } from '../typed'
import { aggregateBadges } from './aggregateBadges'
import { Badge } from './Badge'

interface Props {
  /** Another player. Without an id, the member. */
  appUserId?: string
  /** Leaves out what is still to be earned. */
  onlyEarned?: boolean
}

export function BadgesSection({ appUserId, onlyEarned = false }: Props) {
  const t = useT()
  const content = useGamificationBadges({})
  const earned = useGetBadgesQuery({ appUserId })
  const badges = useMemo(
    () =>
      content.data && earned.data
        ? aggregateBadges({ datoBadges: content.data, badgeSeries: earned.data.badgeSeries, onlyEarned })
        : undefined,
    [content.data, earned.data, onlyEarned],
  )

  if (!badges) return <PendingSection queries={[content, earned]} />
  if (badges.length === 0) return null
  return (
    <Box>
      <List.Header title={t('walkingChallenge:playerProfile.badges.title')} />
      <Box sx={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: '$px16' }}>
        {badges.map(({ datoBadge, ...badge }) => (
          <Badge key={datoBadge.id} datoBadge={datoBadge} {...badge} />
        ))}
      </Box>
    </Box>
  )
}
