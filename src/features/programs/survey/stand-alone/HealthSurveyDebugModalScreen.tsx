import { useApiSdk } from '@/api-sdk/core'
import { useHealthSurvey, type HealthSurvey } from '@/api-sdk/content/surveys'
import { BaseText, BottomSheet, Button, VStack } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { WhenLoaded } from '@/shared/common-mobile/screens/PendingPage'
import { useT, type ProgramScreen } from '../../typed'
import { useGetHealthSurveyAnswers, useResetHealthSurveyAnswers } from '../storedAnswers'

export default function HealthSurveyDebugModalScreen({ route }: ProgramScreen<'HealthSurveyDebugModal'>) {
  const survey = useHealthSurvey({ surveySlug: route.params.surveySlug })
  return <WhenLoaded query={survey}>{(loaded) => <DebugSheet survey={loaded} />}</WhenLoaded>
}

/** For testers: what a survey knows of them, and the way to answer it anew. */
function DebugSheet({ survey }: { survey: HealthSurvey }) {
  const t = useT()
  const close = useCloseScreen()
  const { queryClient } = useApiSdk()
  const answers = useGetHealthSurveyAnswers()(survey)
  const reset = useResetHealthSurveyAnswers()
  const { guard, isSending, failure } = useSendGuard()

  async function resetAnswers() {
    await reset({ survey })
    void queryClient.invalidateQueries()
    close()
  }
  return (
    <BottomSheet.View closeButton="close" title={t('healthProgram:survey.debug.title')}>
      <VStack>
        {answers.map(({ trait, properties }) => (
          <BaseText key={trait}>{`${trait}: ${String(properties.value)}`}</BaseText>
        ))}
      </VStack>
      <BottomSheet.Actions>
        <SendFailure failure={failure}>{t('healthProgram:survey.debug.notReset')}</SendFailure>
        <Button variant="danger" progress={isSending} onPress={() => void guard(resetAnswers)}>
          {t('healthProgram:survey.debug.reset')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.View>
  )
}
