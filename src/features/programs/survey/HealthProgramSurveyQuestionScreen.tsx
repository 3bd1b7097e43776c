/*
 * Shows one question of a survey and moves on with its answer. The outer component looks the item
 * up by the route's id and falls back to the presentation if it can't be asked; the inner one
 * connects the question's view with `useProgramSurveyItem`. An answer goes through `guard` to
 * `moveOn`, whose result is dispatched as navigation. Going back changes the route's params for as
 * long as there is a previous question, and leaves the screen otherwise.
 */
import { isHealthSurveyItemQuestion, type HealthSurveyQuestion } from '@/api-sdk/content/surveys'
import { resolveColor, Screen } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { useUpdatePreviousScreens } from '@/shared/common-mobile/navigation/useUpdatePreviousScreens'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { MedicalAnswers } from '../conditions/medicalProfile'
import { HealthProgramScreenContainer } from '../frame/HealthProgramScreenContainer'
import { hasSurveyIntroInTheme } from '../frame/theme'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useTrackProgramView } from '../tracking/useTrackProgramView'
import type { ProgramScreen } from '../typed'
import HealthProgramPresentationScreen from './presentation/HealthProgramPresentationScreen'
import { HealthSurveyQuestionView } from './questions/HealthSurveyQuestionView'
import { useProgramSurveyItem } from './useProgramSurveyItem'
import { useSurveyPage } from './useSurveyPage'

type Props = ProgramScreen<'HealthProgramSurveyQuestion'>

export default function HealthProgramSurveyQuestionScreen({ navigation, route }: Props) {
  const { program, queries, isReached } = useSurveyPage(route.params)
  if (!program) return <PendingPage queries={queries} mayBeGone />
  const question = program.surveyItems.find(({ id }) => id === route.params.itemId)
  // An id that belongs to a transition, or to no item at all, ends up here as well. Past this
  // point the type is narrowed to a question.
  if (!isReached || !question || !isHealthSurveyItemQuestion(question))
    return <HealthProgramPresentationScreen route={route} />
  return <Question navigation={navigation} program={program} question={question} />
}

interface QuestionPageProps extends Pick<Props, 'navigation'> {
  program: FullHealthProgram
  question: HealthSurveyQuestion
}

function Question({ navigation, program, question }: QuestionPageProps) {
  const { slug: programSlug, theme, surveyItems, hasSurveyProgressBar } = program
  const { id } = question
  // `index` counts from 0. The progress bar adds 1, so the first of eight items shows 1/8, while
  // the container gets the bare index.
  const { index, previousAnswers, previousQuestion, moveOn } = useProgramSurveyItem(program, id)
  const { guard } = useSendGuard()

  // The introduction isn't played again for whoever leaves.
  useUpdatePreviousScreens({
    removeRoutesMatching: ({ name }) => name === 'HealthProgramPresentation' && hasSurveyIntroInTheme(theme),
  })
  // Android's own back button has to do the same as the one in the bar, or it would leave the
  // survey instead of showing the previous question.
  usePreventNavigatingBack({ customAndroidHandler: goBack })
  useTrackProgramView(program, 'HealthProgramSurveyQuestion', question)

  function goBack() {
    // The params change within the same route, so this component stays mounted. The `key` on the
    // view below makes it start afresh, or one question's local state would carry over to the
    // next.
    if (previousQuestion) navigation.setParams({ programSlug, itemId: previousQuestion.id })
    else navigation.goBack()
  }

  // Navigation waits for `moveOn`. If that fails, nothing is dispatched and the member stays on
  // the question.
  const answer = (answers: MedicalAnswers) =>
    guard(async () => {
      navigation.dispatch(await moveOn(answers))
    })

  return (
    <HealthProgramScreenContainer program={program} themeState="survey" themeStateProgress={index}>
      <Screen.Nav
        leftItem={<Screen.BackButton onPress={goBack} />}
        progress={hasSurveyProgressBar ? (index + 1) / surveyItems.length : undefined}
      />
      <HealthSurveyQuestionView
        key={id}
        question={question}
        previousAnswers={previousAnswers}
        aliases={program.conditionAliases}
        ctaFadingColor={resolveColor(theme?.backgroundColor?.hex)}
        onAnswerSelected={answer}
      />
    </HealthProgramScreenContainer>
  )
}
