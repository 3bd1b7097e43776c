/*
 * Picks the diagnosis level that the survey's answers lead to, runs the meter's cursor to it and
 * shows its text. The outer component settles whether there is something to show; the inner one
 * reads the answers, finds the level and owns the animated value that the meter draws from. The
 * animation waits for the page to arrive, and the button dispatches what `goOn` returns.
 */
import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import type { SurveyDiagnosis } from '@/api-sdk/content/programJourney'
import { ButtonNext, Screen, useReducedMotion } from '@/design-system'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { HealthProgramScreenContainer } from '../frame/HealthProgramScreenContainer'
import type { FullHealthProgram } from '../program/HealthProgram'
import type { ProgramScreen } from '../typed'
import { useSurvey } from './context'
import { HealthSurveyDiagnosisMeter } from './diagnosis/HealthSurveyDiagnosisMeter'
import { DiagnosisLevel } from './diagnosis/DiagnosisLevel'
import HealthProgramPresentationScreen from './presentation/HealthProgramPresentationScreen'
import { answersOf } from './steps'
import { useEndOfSurvey } from './useEndOfSurvey'
import { useIsConditionMet } from './useIsConditionMet'
import { useSurveyPage } from './useSurveyPage'

type Props = ProgramScreen<'HealthProgramSurveyDiagnosis'>

export default function HealthProgramSurveyDiagnosisScreen({ navigation, route }: Props) {
  const { program, queries, isReached } = useSurveyPage(route.params)
  if (!program) return <PendingPage queries={queries} mayBeGone />
  // Whoever gets here without having reached this page, or in a program without a diagnosis, sees
  // the presentation instead.
  if (!isReached || !program.surveyDiagnosis) return <HealthProgramPresentationScreen route={route} />
  return <Diagnosis navigation={navigation} program={program} diagnosis={program.surveyDiagnosis} />
}

interface DiagnosisProps extends Pick<Props, 'navigation'> {
  program: FullHealthProgram
  diagnosis: SurveyDiagnosis
}

/** Before its page has come in, nobody would see the cursor run. */
const LONGEST_ARRIVAL_MS = 500

function Diagnosis({ navigation, program, diagnosis }: DiagnosisProps) {
  // The answers come from the survey context, so this has to be drawn below its provider.
  const answers = answersOf(useSurvey().way)
  const isMet = useIsConditionMet(program.conditionAliases)
  const { goOn } = useEndOfSurvey(program)
  const isMotionReduced = useReducedMotion()
  // The initializer makes one animated value for the component's whole life. A new one at each
  // render would lose the cursor's place.
  const [cursorPosition] = useState(() => new Animated.Value(0))
  const [hasArrived, setHasArrived] = useState(false)

  // When none holds, the first level stands.
  const index = Math.max(
    diagnosis.levels.findIndex(({ condition }) => isMet(condition, answers)),
    0,
  )
  // The first level whose condition holds wins, so the order of the levels matters. An empty list
  // gives no level: the cursor's target is then 0 and no text is drawn.
  const level = diagnosis.levels[index]
  const toValue = level?.cursorPosition ?? 0

  // Whichever comes first counts, the end of the transition or the timer. The second call changes
  // nothing, as the state is already true.
  useEffect(() => {
    const arrive = () => setHasArrived(true)
    const timer = setTimeout(arrive, LONGEST_ARRIVAL_MS)
    const stopListening = navigation.addListener('transitionEnd', arrive)
    return () => {
      clearTimeout(timer)
      stopListening()
    }
  }, [navigation])

  useEffect(() => {
    // With reduced motion the cursor jumps to its place without waiting for the arrival.
    if (isMotionReduced) return cursorPosition.setValue(toValue)
    if (!hasArrived) return
    // The further down the list the level is, the weaker the first push: index 0 starts with
    // velocity 3, index 2 with 1, and index 4 with -1, away from a higher target.
    const spring = { damping: 5, stiffness: 30, restSpeedThreshold: 0.0001, velocity: 3 - index }
    // The meter redraws its curve from each value in JavaScript, so the spring runs there too.
    const run = Animated.spring(cursorPosition, { toValue, ...spring, useNativeDriver: false })
    run.start()
    return () => run.stop()
  }, [hasArrived, isMotionReduced, cursorPosition, toValue, index])

  return (
    <HealthProgramScreenContainer program={program}>
      <Screen.Gradient variant="pink-to-blue-header" />
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <HealthSurveyDiagnosisMeter diagnosis={diagnosis} cursorPosition={cursorPosition} />
        {level && <DiagnosisLevel program={program} level={level} isShown={hasArrived || isMotionReduced} />}
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <ButtonNext size="lg" onPress={() => navigation.dispatch(goOn())}>
          {diagnosis.buttonLabel}
        </ButtonNext>
      </Screen.FixedActionArea>
    </HealthProgramScreenContainer>
  )
}
