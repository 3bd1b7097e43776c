import { useHealthSurvey, type HealthSurvey } from '@/api-sdk/content/surveys'
import { isHealthSurveyItemQuestion } from '@/api-sdk/content/surveys'
import { Screen } from '@/design-system'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import type { MedicalAnswers } from '../../conditions/medicalProfile'
import { useEvaluators } from '../../conditions/useEvaluators'
import type { ProgramScreen } from '../../typed'
import { HealthSurveyQuestionView } from '../questions/HealthSurveyQuestionView'
import { surveyProgressAt } from '../steps'
import { useHealthSurveyItem } from './useHealthSurveyItem'

type Props = ProgramScreen<'HealthSurveyQuestion'>

export default function HealthSurveyQuestionScreen(props: Props) {
  const survey = useHealthSurvey({ surveySlug: props.route.params.surveySlug })
  return (
    <WhenLoaded query={survey} isWaiting={!useEvaluators()}>
      {(data) => <Question {...props} survey={data} />}
    </WhenLoaded>
  )
}

function Question({ navigation, route, survey }: Props & { survey: HealthSurvey }) {
  const { surveySlug, itemId } = route.params
  const { item, previousAnswers, previousQuestion, moveOn } = useHealthSurveyItem(survey, itemId)
  usePreventNavigatingBack({ customAndroidHandler: goBack })

  function goBack() {
    if (previousQuestion) navigation.setParams({ surveySlug, itemId: previousQuestion.id })
    else navigation.goBack()
  }

  function answer(answers: MedicalAnswers) {
    const move = moveOn(answers)
    if (move) navigation.dispatch(move)
    else navigation.getParent()?.goBack()
  }

  if (!item || !isHealthSurveyItemQuestion(item)) return null
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        leftItem={<Screen.BackButton onPress={goBack} />}
        title={item.category ?? survey.title}
        alwaysShowTitle
        progress={surveyProgressAt(survey.items, itemId)}
      />
      <HealthSurveyQuestionView
        key={itemId}
        question={item}
        previousAnswers={previousAnswers}
        onAnswerSelected={answer}
      />
    </Screen.Container>
  )
}
