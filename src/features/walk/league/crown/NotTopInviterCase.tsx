import type { WalkInvitesStats } from '@/api-sdk/fr/walk'
import { Box, ListItem } from '@/design-system'
import { formatStringList } from '@/foundation/strings'
import { useT } from '../../typed'
import { CrownSheet } from './CrownSheet'

interface Props {
  invitesStats: WalkInvitesStats
  onInvite(): void
}

/** Others wear the crown: how many colleagues they have brought, and how many the member. */
export function NotTopInviterCase({ invitesStats, onInvite }: Props) {
  const t = useT()
  const { topInviters, currentUserAcceptedInvites } = invitesStats
  const names = formatStringList(topInviters.map(({ name }) => name))
  const invited = [
    { names, count: topInviters[0]?.acceptedInvites ?? 0 },
    {
      names: t('walkingChallenge:leaderboardScreen.crownSheet.you'),
      count: currentUserAcceptedInvites,
    },
  ]
  return (
    <CrownSheet
      title={t('walkingChallenge:leaderboardScreen.crownSheet.othersHaveIt.title', {
        count: topInviters.length,
        names,
      })}
      paragraphs={[
        t('walkingChallenge:leaderboardScreen.crownSheet.othersHaveIt.text'),
        t('walkingChallenge:leaderboardScreen.crownSheet.othersHaveIt.text2'),
      ]}
      buttonLabel={t('walkingChallenge:leaderboardScreen.crownSheet.cta')}
      onInvite={onInvite}
    >
      <Box role="list">
        {invited.map(({ names: who, count }, index) => (
          <Box key={index} role="listitem">
            <ListItem
              size="md"
              title={who}
              subtitle={t('walkingChallenge:leaderboardScreen.crownSheet.othersHaveIt.invitedColleagues', {
                count,
              })}
            />
          </Box>
        ))}
      </Box>
    </CrownSheet>
  )
}
