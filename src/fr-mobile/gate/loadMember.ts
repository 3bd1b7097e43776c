import { isApiError, UnexpectedAnswerError, url, type ApiSdk, type Id } from '@/api-sdk/core'
import { createTools } from '@/api-sdk/core/tools'
import { useUserCompanyQuery } from '@/api-sdk/fr/company/userCompany'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useHealthPlanQuery } from '@/api-sdk/fr/insurance/plans'
import { usePolicyContractQuery, usePolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useUserStateContractQuery } from '@/api-sdk/fr/insurance/userStates'
import { useUserQuery } from '@/api-sdk/fr/profile/user'

interface Ids {
  userId: Id
  userStateId?: Id
  policyId?: Id
}

/** The support chat needs the member. What is missing of the rest, or can't be read, doesn't keep them from it. */
function orNothing(error: unknown) {
  if (error instanceof UnexpectedAnswerError || (isApiError(error) && error.status === 404)) return undefined
  throw error
}

/** Puts the member's core records into the cache, one after the other: the open tab's requests go first. */
export async function loadMember(sdk: ApiSdk, { userId, userStateId, policyId }: Ids) {
  // Taken first: it is tied to the session of this moment.
  const { api } = createTools(sdk)

  const user = await useUserQuery.fetch(sdk, userId)
  const insuranceProfile = await useInsuranceProfileQuery.fetch(sdk, userId).catch(orNothing)
  const company = await useUserCompanyQuery.fetch(sdk, userId).catch(orNothing)
  const policy = policyId ? await usePolicyQuery.fetch(sdk, policyId).catch(orNothing) : undefined
  const individualContract = policyId
    ? await usePolicyContractQuery.fetch(sdk, policyId).catch(orNothing)
    : undefined
  const contract =
    userStateId === undefined
      ? undefined
      : await useUserStateContractQuery.fetch(sdk, { userId, userStateId }).catch(orNothing)
  const plan = contract?.currentPlanId
    ? await useHealthPlanQuery.fetch(sdk, contract.currentPlanId, undefined).catch(orNothing)
    : undefined

  // Tried again at the next start when it fails.
  if (!user.firstMobileAppLoginOn)
    api.patch(url`/users/${userId}`, { first_mobile_app_login_on: new Date() }).catch(() => {})

  return { user: { ...user, insuranceProfile }, company, policy, plan, individualContract }
}
