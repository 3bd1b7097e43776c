import { isHealthSurveyItemTransition, useHealthSurvey, type HealthSurvey } from '@/api-sdk/content/surveys'
import { Screen } from '@/design-system'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { useEvaluators } from '../../conditions/useEvaluators'
import type { ProgramScreen } from '../../typed'
import { HealthSurveyTransitionView } from '../questions/HealthSurveyTransitionView'
import { useHealthSurveyItem } from './useHealthSurveyItem'

type Props = ProgramScreen<'HealthSurveyTransition'>

export default function HealthSurveyTransitionScreen(props: Props) {
  const survey = useHealthSurvey({ surveySlug: props.route.params.surveySlug })
  return (
    <WhenLoaded query={survey} isWaiting={!useEvaluators()}>
      {(data) => <Transition {...props} survey={data} />}
    </WhenLoaded>
  )
}

function Transition({ navigation, route, survey }: Props & { survey: HealthSurvey }) {
  const { item, previousAnswers, moveOn } = useHealthSurveyItem(survey, route.params.itemId)

  function goOn() {
    const move = moveOn()
    if (move) navigation.dispatch(move)
    else navigation.getParent()?.goBack()
  }

  if (!item || !isHealthSurveyItemTransition(item)) return null
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="green-to-blue-header" />
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <HealthSurveyTransitionView transition={item} answers={previousAnswers} onNext={goOn} />
    </Screen.Container>
  )
}
