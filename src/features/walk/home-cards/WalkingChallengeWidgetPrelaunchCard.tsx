import type { WalkEligibility } from '@/api-sdk/fr/walk'
import { BaseText, Card, HStack, Plimsy, VStack, type CardProps } from '@/design-system'
import { getDaysUntil } from '../calendar'
import { useT } from '../typed'
import { CONTENT_HEIGHT } from './WalkingChallengeWidgetCardBase'

interface Props extends Pick<CardProps, 'shadow'> {
  eligibility: Pick<WalkEligibility, 'companyName' | 'launchDay'>
  open(route: 'WalkingChallengeSplashScreen'): void
}

/** Counts the days until the member's company starts to walk. */
export function WalkingChallengeWidgetPrelaunchCard({ eligibility, shadow, open }: Props) {
  const t = useT()
  const { companyName, launchDay } = eligibility
  return (
    <Card shadow={shadow} onPress={() => open('WalkingChallengeSplashScreen')}>
      <HStack gap="$px12" sx={{ alignItems: 'center', minHeight: CONTENT_HEIGHT }}>
        <VStack gap="$px4" sx={{ flex: 1 }}>
          <BaseText size="$text200" color="grey700" numberOfLines={1}>
            {companyName
              ? t('walkingChallenge:widgetCard.prelaunch.titleAtCompany', { companyName })
              : t('walkingChallenge:widgetCard.prelaunch.title')}
          </BaseText>
          {launchDay && (
            <BaseText color="grey700" numberOfLines={1}>
              <WalkCountdownToLaunchDay launchDay={launchDay} />{' '}
              {t('walkingChallenge:widgetCard.prelaunch.untilLaunch')}
            </BaseText>
          )}
        </VStack>
        <Plimsy size={72} />
      </HStack>
    </Card>
  )
}

function WalkCountdownToLaunchDay({ launchDay }: { launchDay: string }) {
  const t = useT()
  const count = Math.max(getDaysUntil(launchDay), 0)
  return (
    <BaseText size="size24" weight="medium" color="grey900">
      {t('walkingChallenge:common.remainingDays', { count })}
    </BaseText>
  )
}
