import type { ReferralLevel } from '@/api-sdk/fr/referral'
import { ListItem, type ListItemProps } from '@/design-system'
import { useOpen, useT } from '../../../typed'
import { LevelPicture } from './LevelPicture'
import { getRewardText } from './levels'

const MARKS: Partial<Record<ReferralLevel['status'], ListItemProps['optionProps']>> = {
  fullyCompleted: { type: 'icon', visual: 'RoundedCheck', variant: 'action500' },
  completedButPendingRewards: { type: 'caret' },
}

export function ReferralLevelListItem({
  level,
  status,
  nReferralsToMakeItVisible: n,
  rewardAmount,
}: ReferralLevel) {
  const t = useT()
  const open = useOpen()
  const isHidden = status === 'hidden'
  return (
    <ListItem
      title={`${t('app:newReferralScreen.progress.level')} ${level}`}
      subtitle={
        isHidden
          ? t('app:newReferralScreen.progress.visibleInNReferrals', { count: n ?? 1 })
          : getRewardText(level, false, rewardAmount, t)
      }
      decorProps={{ type: 'custom', component: <LevelPicture level={level} isLocked={isHidden} /> }}
      optionProps={MARKS[status]}
      hideCaret
      onPress={isHidden ? undefined : open('ReferralLevelInfo', { level })}
    />
  )
}
