import type { WalkInvitesStats } from '@/api-sdk/fr/walk'
import { formatStringList } from '@/foundation/strings'
import { useT } from '../../typed'
import { CrownSheet } from './CrownSheet'

interface Props {
  invitesStats: WalkInvitesStats
  playerId: string
  onInvite(): void
}

/** The member wears the crown, alone or with others. */
export function TopInviterCase({ invitesStats, playerId, onInvite }: Props) {
  const t = useT()
  const { topInviters, currentUserAcceptedInvites: count } = invitesStats
  const others = topInviters.filter((inviter) => inviter.playerId !== playerId)
  const names = formatStringList(others.map(({ name }) => name))
  const title = names
    ? t('walkingChallenge:leaderboardScreen.crownSheet.youHaveIt.title_tie', { names })
    : t('walkingChallenge:leaderboardScreen.crownSheet.youHaveIt.title')
  return (
    <CrownSheet
      title={title}
      paragraphs={[
        t('walkingChallenge:leaderboardScreen.crownSheet.youHaveIt.text', { count }),
        t('walkingChallenge:leaderboardScreen.crownSheet.youHaveIt.text2'),
        t('walkingChallenge:leaderboardScreen.crownSheet.youHaveIt.text3'),
      ]}
      buttonLabel={t('walkingChallenge:leaderboardScreen.crownSheet.cta')}
      onInvite={onInvite}
    />
  )
}
