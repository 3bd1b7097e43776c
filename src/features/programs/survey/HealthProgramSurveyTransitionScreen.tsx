/*
 * Shows a page between a survey's questions, which asks for nothing itself. The route's id is
 * looked up among the program's items, and the presentation stands in when it isn't a transition
 * or hasn't been reached. The view gets the answers given so far, and its button moves the survey
 * on.
 */
import {
  isHealthSurveyItemTransition,
  type HealthProgramTransitionScreenRecord,
} from '@/api-sdk/content/surveys'
import { resolveColor, Screen } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { HealthProgramScreenContainer } from '../frame/HealthProgramScreenContainer'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useTrackProgramView } from '../tracking/useTrackProgramView'
import type { ProgramScreen } from '../typed'
import HealthProgramPresentationScreen from './presentation/HealthProgramPresentationScreen'
import { HealthSurveyTransitionView } from './questions/HealthSurveyTransitionView'
import { useProgramSurveyItem } from './useProgramSurveyItem'
import { useSurveyPage } from './useSurveyPage'

type Props = ProgramScreen<'HealthProgramSurveyTransition'>

export default function HealthProgramSurveyTransitionScreen({ navigation, route }: Props) {
  const { program, queries, isReached } = useSurveyPage(route.params)
  if (!program) return <PendingPage queries={queries} mayBeGone />
  const transition = program.surveyItems.find(({ id }) => id === route.params.itemId)
  // The type check also turns away the id of a question, so the inner component can rely on having
  // a transition.
  if (!isReached || !transition || !isHealthSurveyItemTransition(transition))
    return <HealthProgramPresentationScreen route={route} />
  return <Transition navigation={navigation} program={program} transition={transition} />
}

interface TransitionProps extends Pick<Props, 'navigation'> {
  program: FullHealthProgram
  transition: HealthProgramTransitionScreenRecord
}

function Transition({ navigation, program, transition }: TransitionProps) {
  const { id } = transition
  // Unlike on a question's page, the back button keeps its default behaviour here, so
  // `previousQuestion` isn't needed.
  const { index, previousAnswers, moveOn } = useProgramSurveyItem(program, id)
  const { guard } = useSendGuard()
  // When this is undefined, the button's surroundings fade to 'transparent' instead. A program
  // without any theme also gets the gradient below.
  const background = resolveColor(program.theme?.backgroundColor?.hex)

  useTrackProgramView(program, 'HealthProgramSurveyTransition', transition)

  // `moveOn` gets no answers, as there is nothing to record. The action it resolves to is
  // dispatched only once it has finished.
  const goOn = () =>
    guard(async () => {
      navigation.dispatch(await moveOn())
    })

  return (
    <HealthProgramScreenContainer program={program} themeState="survey" themeStateProgress={index}>
      {!program.theme && <Screen.Gradient variant="pink-to-blue-fullscreen" />}
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <HealthSurveyTransitionView
        transition={transition}
        answers={previousAnswers}
        stepperNumberColor={background}
        ctaFadingColor={background ?? 'transparent'}
        onNext={goOn}
      />
    </HealthProgramScreenContainer>
  )
}
