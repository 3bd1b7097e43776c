import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { BaseText, ButtonNext, Screen, VStack } from '@/design-system'
import { useInterval, useLatest } from '@/foundation/hooks'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { formatMMSS, numberWithSpaces } from '../numbers'
import { useT, type WalkScreen } from '../typed'
import type { StartedWalk } from './briskWalks'
import { useCountdownToTarget } from './countdowns'
import { getMotivationalText } from './motivationalText'
import { RiveBriskWalkProgress } from './RiveBriskWalkProgress'
import { useStartedBriskInfo } from './startedWalk'
import { useBriskCompletionNotification } from './useBriskCompletionNotification'
import { StepsPendingError, useBriskResult } from './useBriskResult'
import { useBriskSteps } from './useBriskSteps'

type Props = WalkScreen<'WalkingChallengeBriskProgressScreen'>

/** The stored walk counts, whatever led here. Without one, as after an old notification, the steps screen opens. */
export default function WalkingChallengeBriskProgressScreen({ navigation }: Props) {
  const { brisk, briskDates } = useStartedBriskInfo()
  const isFocused = useIsFocused()
  const isLost = !briskDates && isFocused
  useEffect(() => {
    if (isLost) navigation.popTo('WalkingChallengeStepsScreen')
  }, [isLost, navigation])

  if (!briskDates) return <Screen.Container backgroundColor="white" />
  return (
    <WalkInProgress
      key={briskDates.from.getTime()}
      brisk={brisk}
      briskDates={briskDates}
      navigation={navigation}
    />
  )
}

function WalkInProgress({ brisk, briskDates, navigation }: StartedWalk & Pick<Props, 'navigation'>) {
  const t = useT()
  const steps = useBriskSteps(briskDates)
  const [hasFailed, setHasFailed] = useState(false)
  const { scheduleNotification } = useBriskCompletionNotification(brisk.type)
  const { finish, isFinishing } = useBriskResult(
    { brisk, briskDates },
    {
      showResult: (result) => navigation.replace('WalkingChallengeBriskResultScreen', result),
      onFailure(failure) {
        setHasFailed(true)
        const reason = failure instanceof StepsPendingError ? 'stepsPending' : 'notDeclared'
        tellFailure(failure, t(`walkingChallenge:brisk.mainScreen.${reason}`))
      },
    },
  )

  // A result can only take the place of a screen that is in front, so one that is covered waits for its return.
  const isFocused = useIsFocused()
  const finishInFront = useLatest(() => isFocused && void finish())
  const remaining = useCountdownToTarget({
    targetDate: briskDates.to,
    onCompleted: () => finishInFront.current(),
  })
  useEffect(() => {
    if (isFocused && briskDates.to.getTime() <= Date.now()) finishInFront.current()
  }, [isFocused, briskDates, finishInFront])

  const secondsLeft = useLatest(remaining / 1000)
  useEffect(() => {
    if (secondsLeft.current) void scheduleNotification(secondsLeft.current)
  }, [scheduleNotification, secondsLeft])

  const [encouragement, setEncouragement] = useState(() => getMotivationalText(t))
  useInterval(() => setEncouragement(getMotivationalText(t)), 60_000)

  const isOver = remaining === 0
  const title = t('walkingChallenge:brisk.mainScreen.title', { duration: brisk.duration / 60_000 })
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title title={title} />
        <VStack gap="$px24" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          <VStack sx={{ alignItems: 'center' }}>
            <BaseText role="timer" size={56} weight="medium" sx={{ fontVariant: ['tabular-nums'] }}>
              {formatMMSS(remaining)}
            </BaseText>
            <BaseText color="grey700">
              {t(`walkingChallenge:brisk.mainScreen.${isOver ? 'timeIsUp' : 'timeLeft'}`)}
            </BaseText>
          </VStack>
          <RiveBriskWalkProgress brisk={brisk} briskSteps={steps} />
          <BaseText size="size18" weight="medium" align="center">
            {t('walkingChallenge:brisk.mainScreen.stepsSoFar', {
              count: steps,
              steps: numberWithSpaces(steps),
            })}
          </BaseText>
          {!isOver && (
            <BaseText align="center" color="grey700">
              {encouragement}
            </BaseText>
          )}
        </VStack>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <VStack gap="$px8">
          {isOver && (
            <ButtonNext size="lg" progress={isFinishing} onPress={finish}>
              {t('walkingChallenge:brisk.mainScreen.seeResult')}
            </ButtonNext>
          )}
          {(!isOver || hasFailed) && (
            <ButtonNext
              size="lg"
              variant="secondary"
              disabled={isFinishing}
              onPress={() => navigation.navigate('WalkingChallengeStopBriskModal')}
            >
              {t('walkingChallenge:brisk.mainScreen.stop')}
            </ButtonNext>
          )}
        </VStack>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
