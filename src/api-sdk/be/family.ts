import { isSameId } from '../core/cache/keys'
import { convertObjectKeysToSnakeCase } from '../core/caseConversion'
import { forCurrentUser, mutation, query, search, url, wholeList, type Id } from '../core/endpoints'
import { isRefusal } from '../core/errors'
import { sendAndCheck, sendOrFind } from '../core/sendAndCheck'
import type { Tools } from '../core/tools'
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
      // Without one of them, somebody who seems alone isn't asked for whom a stay or a claim is.
      shape: wholeList(dependentShape),
    }
  }),
)

const familyOf = (userId: Id | null) => url<BeDependent[]>`/users/${userId}/dependents`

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
  ifLost: 'settled',
  send: (person: NewDependent, { api, userId }) =>
    sendOrFind(
      () => api.post(url<BeDependent>`/users/${userId}/dependents`, convertObjectKeysToSnakeCase(person)),
      async (failure) => {
        // Whoever was insured before is refused too, and the screen says so.
        if (isRefusal(failure)) return undefined
        const family = await api.get(familyOf(userId))
        return family.find(
          ({ user }) => user.firstName === person.firstName && user.birthDate === person.birthDate,
        )
      },
    ),
  refresh: 'all',
  waits: true,
})

/** The person as the server lists them now. */
async function lookUp(dependentUserId: Id, { api, userId }: Tools) {
  const listed = await api.get(familyOf(userId))
  return listed.find(({ user }) => isSameId(user.id, dependentUserId))
}

export const useInviteDependentMutation = mutation({
  ifLost: 'settled',
  send: (invitation: { dependentId: Id; inviteEmail: string }, tools) =>
    sendAndCheck(
      () =>
        tools.api.post(
          url`/users/${tools.userId}/invite_dependent`,
          convertObjectKeysToSnakeCase(invitation),
        ),
      // An earlier try may have gone to another address.
      async () =>
        (await lookUp(invitation.dependentId, tools))?.user.email?.toLowerCase() ===
        invitation.inviteEmail.toLowerCase(),
    ),
  refresh: () => [['useDependentsQuery']],
})

export const useRemoveDependentMutation = mutation({
  ifLost: 'settled',
  send: ({ dependentUserId }: { dependentUserId: Id }, tools) =>
    sendAndCheck(
      () =>
        tools.api.post(url`/users/${tools.userId}/remove_dependent`, { dependent_user_id: dependentUserId }),
      async () => !(await lookUp(dependentUserId, tools)),
    ),
  refresh: 'all',
  waits: true,
})
