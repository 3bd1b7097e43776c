import { useState } from 'react'
import type { ChatSurveyData } from '@/api-sdk/clinic/rating'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import type { ClinicScreen } from '../typed'
import { SurveyContext, type Survey } from './context'
import { stepAfter, withAnswer } from './steps'
import { useRateMedicalConversationAndQuit } from './useRateMedicalConversationAndQuit'

export default function ClinicChatSurveyNavigator({
  navigation,
  route,
}: ClinicScreen<'ClinicChatSurveyNavigator'>) {
  const { medicalConversationId, medicalConversationPartId, rating, specialty } = route.params
  const [surveyData, setSurveyData] = useState<ChatSurveyData>({
    medicalConversationId,
    medicalConversationPartId,
    rating,
  })
  const { submit, isSending } = useRateMedicalConversationAndQuit(navigation.goBack)

  const answer: Survey['answer'] = (step, given, open) => {
    if (isSending) return
    const answered = withAnswer(surveyData, step, given)
    setSurveyData(answered)
    const next = stepAfter(step, answered, specialty)
    if (next) open(next)
    else void submit(answered)
  }

  return (
    <SurveyContext value={{ surveyData, specialty, isSending, answer }}>
      <Stack />
    </SurveyContext>
  )
}
