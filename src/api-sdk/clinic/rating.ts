import { convertObjectKeysToSnakeCase, mutation, url } from '../core'
import { wholeChat } from './keys'
import type * as answers from './ratingAnswers'

/** A question that wasn't asked has no field. A text that was left empty is "". */
export interface ChatSurveyData {
  medicalConversationId: string
  /** The part that carries the rating card. */
  medicalConversationPartId: string
  /** The face, from 0 for the angry one to 4. */
  rating: number
  /** The comment on the face, whichever it is. */
  lowSatisfactionDetail?: string
  helpAnswer?: answers.HelpAnswer
  helpAnswerDetail?: string
  clarityAnswer?: answers.MedicalConversationRatingClarityAnswer
  trustAnswer?: answers.MedicalConversationRatingTrustAnswer
  empathyAnswer?: answers.MedicalConversationRatingEmpathyAnswer
  efficacyAnswer?: answers.MedicalConversationRatingEfficacyAnswer
  efficacyAnswerDetail?: string
  alternativeAnswer?: answers.AlternativeAnswer
  alternativeAnswerDetail?: string
  followUpAnswer?: answers.FollowUpAnswer
  followUpAnswerDetail?: string
}

export const useCreateMedicalConversationRatingV2 = mutation({
  ifLost: 'again',
  send: ({ medicalConversationId, ...rating }: ChatSurveyData, { api }) =>
    api.post(
      url`/clinic/member_conversations/${medicalConversationId}/rate_v2`,
      convertObjectKeysToSnakeCase(rating),
    ),
  refresh: wholeChat,
})
