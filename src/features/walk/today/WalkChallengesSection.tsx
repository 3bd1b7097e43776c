import { useGetWalkStreaksQuery } from '@/api-sdk/fr/walk'
import { BaseText, Emoji, HStack, Tag, VStack } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { SectionTitle } from '@/shared/common-mobile/screens/SectionTitle'
import { useStartedBriskInfo } from '../brisk/startedWalk'
import { WalkBriskCard } from '../brisk/WalkBriskCard'
import { getStreakData } from '../progress/streak'
import { useT, type WalkNavigate } from '../typed'

/** Today's brisk walk until it is done, and the days in a row that have had one. */
export function WalkChallengesSection({ open }: { open: WalkNavigate }) {
  const t = useT()
  const streaks = useGetWalkStreaksQuery()
  const streak = streaks.data && getStreakData(streaks.data)
  // Today can count already, while the member hasn't seen the result yet.
  const hasStarted = useStartedBriskInfo().briskDates !== undefined
  return (
    <VStack gap="$px12">
      <HStack gap="$px8" sx={{ alignItems: 'center' }}>
        <SectionTitle>{t('walkingChallenge:stepsScreen.dailyChallenges')}</SectionTitle>
        {streak?.done && (
          <Tag color="positive" icon="Check">
            {t('walkingChallenge:stepsScreen.done')}
          </Tag>
        )}
        {streak && (
          <HStack
            gap="$px4"
            role="img"
            accessible
            aria-label={t('walkingChallenge:stepsScreen.streak', { count: streak.length })}
            sx={{ alignItems: 'center', marginLeft: 'auto' }}
          >
            <BaseText weight="bold" color="warning700HighContrast">
              {streak.length}
            </BaseText>
            <Emoji visual="🔥" size={24} />
          </HStack>
        )}
      </HStack>
      {!streak && <PendingSection queries={[streaks]} />}
      {/* A walk can be taken although the streak can't be read. */}
      {(streak || streaks.error) && (!streak?.done || hasStarted) && <WalkBriskCard open={open} />}
    </VStack>
  )
}
