import { convertObjectKeysToSnakeCase, mutation, query, search, url, type Id } from '../../core'

/** How support goes on with a question that the assistant couldn't settle. */
export const FollowupChannelType = { Email: 'email', Chat: 'chat', Callback: 'callback' } as const
export type FollowupChannelType = (typeof FollowupChannelType)[keyof typeof FollowupChannelType]

export interface AutomatedAnswerEligibility {
  isEligible: boolean
  followupChannels?: FollowupChannelType[] | null
}

/** Whether the assistant answers this member first. `entryPoint` names where the question comes from. */
export const useIsUserEligibleQuery = query((entryPoint: string) => ({
  key: ['IsUserEligibleQuery', entryPoint],
  get: search<AutomatedAnswerEligibility>('/automated_answer/is_user_eligible', { entry_point: entryPoint }),
  shape: { isEligible: 'boolean', 'followupChannels?': ['string'] },
}))

/** One contact with the assistant. */
export interface AutomatedAnswer {
  /** Support has a conversation about it. */
  isIntercomConversationCreated?: boolean | null
}

/** It decides whether a question is handed over again, so an earlier answer won't do. */
export const useAutomatedAnswerQuery = query((id: Id) => ({
  key: ['AutomatedAnswerQuery', id],
  get: url<AutomatedAnswer>`/automated_answer/${id}`,
  shape: { 'isIntercomConversationCreated?': 'boolean' },
  rule: 'fixed',
  own: { staleTime: 0 },
}))

export interface AutomatedAnswerFeedback {
  id: Id
  hasMemberSeenAnyAutomatedAnswer?: boolean
  isMemberSatisfied?: boolean
  unsatisfiedMemberMessage?: string
}

export const useUpdateAutomatedAnswerMutation = mutation({
  ifLost: 'again',
  send: ({ id, ...feedback }: AutomatedAnswerFeedback, { api }) =>
    api.patch<AutomatedAnswer>(url`/automated_answer/${id}`, convertObjectKeysToSnakeCase(feedback)),
  refresh: 'all',
})
