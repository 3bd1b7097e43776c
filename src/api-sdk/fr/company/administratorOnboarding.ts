// What a new administrator learns and does first, step by step: only their web pages ask for it.
import { convertObjectKeysToSnakeCase, filtered, mutation, query, search, type Id } from '../../core'

interface Entity {
  companyId?: Id | null
  accountId?: Id | null
}

const GROUPS_KEY = 'pro_education_group_task'

const paramsOf = ({ companyId, accountId }: Entity) => ({
  company_id: companyId || undefined,
  account_id: accountId || undefined,
})

export const useGroupsWithTasksQuery = query((entity: Entity) => ({
  key: [GROUPS_KEY, entity],
  get: search('/admin_onboarding_education_flow/tasks', {
    current_version: 'v1',
    ...paramsOf(entity),
  }),
  raw: true,
}))

export const useIdVerificationTaskQuery = query((entity: Entity) => ({
  key: ['pro_education_is_verification_task', entity],
  get: filtered('/admin_onboarding_education_flow/task/id-verification', paramsOf(entity)),
}))

export const useUpdateTaskMutationV1 = mutation({
  ifLost: 'again',
  send: (task: object, { api }) =>
    api.post('/admin_onboarding_education_flow/tasks', convertObjectKeysToSnakeCase(task)),
  refresh: () => [[GROUPS_KEY]],
  waits: true,
})
