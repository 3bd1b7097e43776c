import { useGetPlayerQuery } from '@/api-sdk/fr/gamification'
import type { WalkEligibility, WalkLeaderboard } from '@/api-sdk/fr/walk'
import { Action, BaseText, Emoji } from '@/design-system'
import { isWeekLeagueFrozen } from '../calendar'
import { leagueTarget } from '../league/leagueTarget'
import { AvatarThumbnail } from '../rewards/avatars/AvatarThumbnail'
import { useOwnAvatar } from '../rewards/avatars/useAvatar'
import { useT, type WalkNavigate } from '../typed'
import { leaguePosition } from './leaguePosition'

interface Props {
  leaderboard: WalkLeaderboard
  eligibility: WalkEligibility
  open: WalkNavigate
}

/** The member's place in the league. While the week's results are being settled, it says so. */
export function WalkLeaderboardCard({ leaderboard, eligibility, open }: Props) {
  const t = useT()
  const player = useGetPlayerQuery().data
  const avatar = useOwnAvatar()
  const { leagueName, statistics } = leaderboard
  const onPress = () => open(leagueTarget({ player, leaderboard, eligibility }))

  if (isWeekLeagueFrozen())
    return (
      <Action
        decorProps={{
          type: 'custom',
          component: <Emoji visual="🏆" size="size48" style={{ transform: [{ rotate: '-10deg' }] }} />,
        }}
        title={t('walkingChallenge:stepsScreen.frozenLeaderboard.title')}
        subtitle={t('walkingChallenge:stepsScreen.frozenLeaderboard.subtitle')}
        onPress={onPress}
      />
    )
  return (
    <Action
      decorProps={{ type: 'custom', component: <AvatarThumbnail datoAvatar={avatar} /> }}
      title={leagueName || t('walkingChallenge:stepsScreen.league')}
      subtitle={
        <>
          <BaseText size="size32" weight="medium" color="grey900">
            {leaguePosition(leaderboard)}
          </BaseText>
          {` / ${statistics.totalCount} ${t('walkingChallenge:stepsScreen.participants')}`}
        </>
      }
      onPress={onPress}
    />
  )
}
