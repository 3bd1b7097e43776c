import { useGamificationAchievements } from '@/api-sdk/content/gamification'
import type { WalkLeaderboard } from '@/api-sdk/fr/walk'
import { BaseText, Box, Button, Emoji } from '@/design-system'
import { useT } from '../../typed'

interface Props {
  leaderboard?: WalkLeaderboard
  onInvite(): void
}

/** What it brings to invite, and how many are still to come. */
export function InviteBanner({ leaderboard, onInvite }: Props) {
  const t = useT()
  const invitation = useGamificationAchievements({}).data?.find(
    ({ code }) => code === 'walking_challenge_referral_used',
  )
  const isOfCompany = leaderboard?.scope === 'company'
  const missing = isOfCompany ? (leaderboard.scopeSize ?? 0) - leaderboard.entries.length : 0
  return (
    <Box sx={{ alignItems: 'center', gap: '$px4', padding: '$px24' }}>
      <Box sx={{ flexDirection: 'row', alignItems: 'center', height: 60 }}>
        <Emoji visual="🎊" size={32} />
        <Emoji visual="🫐" size="size48" />
        <Emoji visual="🎉" size={32} />
      </Box>
      {invitation && invitation.points > 0 && (
        <BaseText weight="medium" align="center">
          {t('walkingChallenge:leaderboardScreen.earnPerInvitation', { amount: invitation.points })}
        </BaseText>
      )}
      {missing > 0 && (
        <BaseText size="size14" color="grey700" align="center">
          {t('walkingChallenge:leaderboardScreen.remainingCountDidNotJoinTheLeague', { count: missing })}
        </BaseText>
      )}
      <Button variant="secondary" onPress={onInvite} sx={{ marginTop: '$px12' }}>
        {t('walkingChallenge:leaderboardScreen.cta')}
      </Button>
    </Box>
  )
}
