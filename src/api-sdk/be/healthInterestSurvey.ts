import { convertObjectKeysToSnakeCase, mutation, type Id } from '../core'

/** The answers themselves lie in the conversation, encrypted. */
interface SurveyRecord {
  userId: Id
  healthInterestName: string
  medicalConversationId: string
  surveyVersion: number
}

export const useSaveUserHealthInterestSurveyAnswersMutation = mutation({
  send: (record: SurveyRecord, { api }) =>
    api.post('/health_interest_survey_answer', convertObjectKeysToSnakeCase(record)),
})
