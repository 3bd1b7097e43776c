/*
 * Sends the finished survey in two steps: it creates a medical conversation with the answers as
 * its encrypted first message, then saves the survey with the id of that conversation. A ref
 * remembers how far the latest attempt came, so that a retry picks up where it failed. Consent is
 * checked before any of this, and each failure ends in one handler that tells the member.
 */
import { useRef } from 'react'
import { useSaveUserHealthInterestSurveyAnswersMutation } from '@/api-sdk/be/healthInterestSurvey'
import { useCreateMedicalConversationMutation } from '@/api-sdk/clinic/conversations'
import { SessionEndedError, useCurrentUserId } from '@/api-sdk/core'
import { clearToast, showToast } from '@/design-system'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { Logger } from '@/foundation/logger'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useEncryptBody } from '@/shared/clinic/messages/bodies'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { useT } from '../../../typed'
import { useMayWrite } from '../consent/useMayWrite'
import { TOPICS } from '../triage/topics'
import type { HealthInterest } from './feature'
import { formatAnswers, SURVEY_VERSION, type Answer } from './questions'

/**
 * However often the same answers are tried, the doctors get one conversation: its message keeps its id, and a failed save
 * is repeated alone. Changed answers begin another, or the doctors would never read them.
 */
export function useSendSurvey(healthInterest: HealthInterest) {
  const t = useT()
  const userId = useCurrentUserId()
  const mayWrite = useMayWrite()
  const encryptBody = useEncryptBody()
  // The async variants reject on failure, which lets send stop at the failing step.
  const create = useCreateMedicalConversationMutation().mutateAsync
  const save = useSaveUserHealthInterestSurveyAnswersMutation().mutateAsync
  const { guard, isSending, isDone = false } = useSendGuard()
  // A ref, as it has to outlive renders but shows nothing. A conversationId in it means that the
  // first step has succeeded for this text.
  const attempt = useRef<{ text: string; messageId: string; conversationId?: string }>(undefined)

  async function createMedicalConversation(text: string, messageId: string) {
    const { specialty, topic } = TOPICS[healthInterest]
    try {
      // The body is encrypted with the same message id that is sent along with it, so the two must
      // not be generated apart.
      const internalEncryptedBody = await encryptBody(text, messageId)
      return await create({ specialty, topic, messageId, internalEncryptedBody })
    } catch (error) {
      Logger.error('Failed to createMedicalConversation', { error })
      throw error
    }
  }

  async function send(answers: Answer[]) {
    // Without a user, the consent isn't even asked for. Both cases return undefined instead of
    // DONE and come before the toast, so a no never shows "sending".
    if (!userId || !(await mayWrite())) return undefined
    showToast({ variant: 'informative', message: t('app:clinic.toast.submitMessage') })
    const text = formatAnswers(answers)
    // Say the conversation was created but the save failed. The same text keeps the attempt, and
    // only the save runs again. With another goal chosen the text differs, so a new message id and
    // a new conversation follow.
    if (attempt.current?.text !== text) attempt.current = { text, messageId: generateStringIdentifier() }
    const current = attempt.current
    // The id is stored only once the creation has succeeded. After a failure it stays empty, and
    // the next try creates again with the same message id.
    const medicalConversationId = (current.conversationId ??= await createMedicalConversation(
      text,
      current.messageId,
    ))
    await save({
      userId,
      healthInterestName: healthInterest,
      medicalConversationId,
      surveyVersion: SURVEY_VERSION,
    })
    // It would still say "sending", and over the sheet that says what comes next.
    clearToast()
    return DONE
  }

  function report(error: unknown) {
    // An ended session gets no error message here.
    if (error instanceof SessionEndedError) return
    Logger.error('Failed to create and save the survey answers', { error })
    tellFailure(error, t('app:clinic.toast.errorMessage'))
  }

  // The catch sits inside the guard, so a failed send resolves to undefined rather than DONE, and
  // the member can try again.
  return { onComplete: (answers: Answer[]) => guard(() => send(answers).catch(report)), isSending, isDone }
}
