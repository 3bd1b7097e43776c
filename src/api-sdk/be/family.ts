import { forCurrentUser, query, search, url, type Id } from '../core/endpoints'
import { dependentShape, type BeDependent } from './records/family'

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
