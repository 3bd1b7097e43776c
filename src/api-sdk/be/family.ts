import { convertObjectKeysToSnakeCase } from '../core/caseConversion'
import { forCurrentUser, mutation, query, search, url, type Id } from '../core/endpoints'
import { dependentShape, type BeDependent } from './records/family'
import type { Gender } from './records/user'

export interface DependentsFilter {
  /** Also the people of the member's former policies. */
  includeAllPolicies?: boolean
  /** Only those whose cares the member may see. */
  usePrivacySettings?: boolean
  /** False leaves the member's own entry out. */
  includeOwn?: boolean
}

/** The family, the member too. `useDependentsQuery({})` gives everybody on the policy. */
export const useDependentsQuery = forCurrentUser(
  query((userId: Id, { includeAllPolicies, usePrivacySettings, includeOwn }: DependentsFilter) => {
    const params = {
      include_all_policies: includeAllPolicies || undefined,
      use_privacy_settings: usePrivacySettings || undefined,
      include_own: includeOwn,
    }
    return {
      key: ['useDependentsQuery', { userId }, params],
      get: search(url<BeDependent[]>`/users/${userId}/dependents`, params),
      shape: [dependentShape],
    }
  }),
)

interface NewDependent {
  gender: Gender
  type: 'partner' | 'child'
  firstName: string
  lastName: string
  birthDate?: string
  /** For somebody whom the insurer knows already. */
  dependentUserId?: Id
  /** For a wider cover than the contract's. */
  coverageModuleName?: string
}

export const useAddDependentMutation = mutation({
  send: (person: NewDependent, { api, userId }) =>
    api.post(url<BeDependent>`/users/${userId}/dependents`, convertObjectKeysToSnakeCase(person)),
  refresh: 'all',
  waits: true,
})

export const useInviteDependentMutation = mutation({
  send: (invitation: { dependentId: Id; inviteEmail: string }, { api, userId }) =>
    api.post(url`/users/${userId}/invite_dependent`, convertObjectKeysToSnakeCase(invitation)),
  refresh: () => [['useDependentsQuery']],
})

export const useRemoveDependentMutation = mutation({
  send: ({ dependentUserId }: { dependentUserId: Id }, { api, userId }) =>
    api.post(url`/users/${userId}/remove_dependent`, { dependent_user_id: dependentUserId }),
  refresh: 'all',
  waits: true,
})
