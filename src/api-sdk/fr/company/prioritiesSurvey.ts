// What matters most to a company in its health partner: only administrators' web pages ask.
import { convertObjectKeysToSnakeCase, mutation, query, search, type Id, type Path } from '../../core'

type MaybeId = Id | null | undefined

const survey = <Answer>(path: string, accountId: MaybeId): Path<Answer> =>
  search(`/customer_health_partner/customer_priorities_survey/${path}`, { account_id: accountId })

export const useGetCustomerPrioritiesSurveyOptionsQuery = query(() => ({
  key: ['customer-priorities-survey-options'],
  get: survey<unknown[]>('options', null),
  shape: ['unknown'],
  saved: false,
}))

export const useGetCustomerPrioritiesSurveyEnabledQuery = query(({ accountId }: { accountId: MaybeId }) => ({
  key: ['customer-priorities-survey-enabled', accountId],
  get: survey('enabled', accountId),
  ready: Boolean(accountId),
  rule: 'fixed',
}))

const answerKey = (accountId: MaybeId) => ['customer-priorities-survey-answer', accountId]

export const useGetCustomerPrioritiesSurveyAnswerQuery = query((accountId: MaybeId) => ({
  key: answerKey(accountId),
  get: survey('answer', accountId),
  ready: Boolean(accountId),
  rule: 'fixed',
}))

interface Priority {
  accountId: Id
  optionId: Id
  /** In the company's own words. */
  otherText: string | null
}

export const useAnswerSurveyMutation = mutation({
  ifLost: 'again',
  send: (priority: Priority, { api }) =>
    api.post(
      '/customer_health_partner/customer_priorities_survey/answer',
      convertObjectKeysToSnakeCase(priority),
    ),
  refresh: ({ accountId }) => [answerKey(accountId)],
})
