import { useEffect, useState } from 'react'
import { BaseText, Card, HStack, VStack, type CardProps } from '@/design-system'
import { appState } from '@/platform/appState'
import { AnimatedNumber } from '../AnimatedNumber'
import { RiveStepCounterWidget } from '../rewards/gauge/RiveStepCounterWidget'
import type { LiveSteps } from '../steps/liveSteps'
import { useT } from '../typed'

export const CONTENT_HEIGHT = 72

const TEXTS = {
  notAsked: {
    title: 'walkingChallenge:widgetCard.invitation',
    subtitle: 'walkingChallenge:widgetCard.giveAccess',
  },
  refused: {
    title: 'walkingChallenge:widgetCard.progressionInaccessible',
    subtitle: 'walkingChallenge:widgetCard.restoreAccess',
  },
} as const

interface Props extends Pick<CardProps, 'shadow'> {
  steps: LiveSteps
  berriesAvailable?: boolean
  /** Why steps can't be read: nobody has asked for them yet, or the member has refused. Told unless there are some. */
  withoutAccess?: 'notAsked' | 'refused'
  open(route: 'WalkingChallengeStepsScreen'): void
}

/** Goes up with each return to the app. */
function useReturns() {
  const [returns, setReturns] = useState(1)
  useEffect(() => appState.onChange((state) => state === 'active' && setReturns((count) => count + 1)), [])
  return returns
}

export function WalkingChallengeWidgetCardBase(props: Props) {
  const { steps, berriesAvailable, withoutAccess, shadow, open } = props
  const t = useT()
  const returns = useReturns()
  return (
    <Card shadow={shadow} onPress={() => open('WalkingChallengeStepsScreen')}>
      <HStack gap="$px12" sx={{ alignItems: 'center', minHeight: CONTENT_HEIGHT }}>
        <VStack gap="$px4" sx={{ flex: 1 }}>
          {steps || !withoutAccess ? (
            <>
              <BaseText size="$text200" color="grey700">
                {t('walkingChallenge:widgetCard.yourProgressForToday')}
              </BaseText>
              <BaseText color="grey700">
                <AnimatedNumber value={steps ?? 0} size="size32" weight="medium" color="grey900" />
                {` ${t('walkingChallenge:common.steps')}`}
              </BaseText>
            </>
          ) : (
            <>
              <BaseText size="$text200">{t(TEXTS[withoutAccess].title)}</BaseText>
              <BaseText size="$text200" color="grey700">
                {t(TEXTS[withoutAccess].subtitle)}
              </BaseText>
            </>
          )}
        </VStack>
        {/* It plays from its start after each return. */}
        <RiveStepCounterWidget key={returns} steps={steps ?? 0} berriesAvailable={berriesAvailable} />
      </HStack>
    </Card>
  )
}
