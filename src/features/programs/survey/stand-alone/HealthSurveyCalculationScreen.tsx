import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { useHealthSurvey, type HealthSurvey } from '@/api-sdk/content/surveys'
import { HeadingNext, Loader, Screen, TextNext } from '@/design-system'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { useUpdatePreviousScreens } from '@/shared/common-mobile/navigation/useUpdatePreviousScreens'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import type { ProgramScreen } from '../../typed'
import { ComputationWheelAnimation } from './ComputationWheelAnimation'

type Props = ProgramScreen<'HealthSurveyCalculation'>

export default function HealthSurveyCalculationScreen({ navigation, route }: Props) {
  const survey = useHealthSurvey({ surveySlug: route.params.surveySlug })
  usePreventNavigatingBack()
  useUpdatePreviousScreens({ removeRoutesMatching: ({ name }) => name.startsWith('HealthSurvey') })
  return (
    <WhenLoaded query={survey}>
      {({ calculation }) =>
        calculation && (
          <Calculation
            calculation={calculation}
            // Nothing lies below it any more, so this closes the survey.
            onComplete={() => navigation.goBack()}
          />
        )
      }
    </WhenLoaded>
  )
}

interface CalculationProps {
  calculation: NonNullable<HealthSurvey['calculation']>
  onComplete(): void
}

function Calculation({ calculation, onComplete }: CalculationProps) {
  const { title, animationDurationInSeconds: seconds } = calculation
  const messages = calculation.messages ?? []
  const [progress] = useState(() => new Animated.Value(0))
  const [turn, setTurn] = useState(0)

  useEffect(() => {
    const run = Animated.timing(progress, {
      toValue: 1,
      duration: seconds * 1000,
      easing: Easing.linear,
      useNativeDriver: false,
    })
    run.start()
    return () => run.stop()
  }, [progress, seconds])

  useEffect(() => {
    const id = progress.addListener(({ value }) => setTurn(Math.floor(value * messages.length)))
    return () => progress.removeListener(id)
  }, [progress, messages.length])

  return (
    <Screen.Container backgroundColor="white">
      <Screen.FixedContent edges={['top', 'bottom']} style={styles.page}>
        <View style={styles.wheel}>
          <ComputationWheelAnimation disableZoom computingProgress={progress} onComputingDone={onComplete} />
        </View>
        {title ? (
          <HeadingNext level="h1" size="md" align="center">
            {title}
          </HeadingNext>
        ) : null}
        <TextNext role="status" align="center">
          {messages[Math.min(turn, messages.length - 1)]}
        </TextNext>
        <Loader />
      </Screen.FixedContent>
    </Screen.Container>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 16 },
  wheel: { width: 350, maxWidth: '100%', aspectRatio: 1 },
})
