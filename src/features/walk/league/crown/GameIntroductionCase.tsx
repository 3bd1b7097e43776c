import type { WalkInvitesStats } from '@/api-sdk/fr/walk'
import { useT } from '../../typed'
import { CrownSheet } from './CrownSheet'

interface Props {
  invitesStats: WalkInvitesStats
  isTopInviter: boolean
  onInvite(): void
}

/** Somebody wears the crown, but nobody has brought a colleague yet. */
export function GameIntroductionCase({ invitesStats, isTopInviter, onInvite }: Props) {
  const t = useT()
  const names = invitesStats.topInviters[0]?.name
  const body = isTopInviter
    ? {
        title: t('walkingChallenge:leaderboardScreen.crownSheet.gameIntro.youHaveIt.title'),
        paragraphs: [
          t('walkingChallenge:leaderboardScreen.crownSheet.gameIntro.youHaveIt.text'),
          t('walkingChallenge:leaderboardScreen.crownSheet.gameIntro.youHaveIt.text2'),
        ],
      }
    : {
        title: t('walkingChallenge:leaderboardScreen.crownSheet.othersHaveIt.title', { count: 1, names }),
        paragraphs: [
          t('walkingChallenge:leaderboardScreen.crownSheet.gameIntro.othersHaveIt.text', { name: names }),
          t('walkingChallenge:leaderboardScreen.crownSheet.gameIntro.othersHaveIt.text2'),
        ],
      }
  return (
    <CrownSheet
      {...body}
      buttonLabel={t('walkingChallenge:leaderboardScreen.crownSheet.ctaZeroInvite')}
      onInvite={onInvite}
    />
  )
}
