// An employee signs an exemption, or leaves it for the company's cover: only the insurer's web pages do it from here.
import { convertObjectKeysToSnakeCase, isRefusal, mutation, query, url, type Id } from '../../core'
import { QueryKeyTag } from '../keys'
import type { Exemption } from '../records/company'
import { exemptionSyncAction } from '../store/exemption'
import { pendingOnboardingsOf } from './userStates'

/** Refreshes everything, unless the server has refused. */
const allAfterSuccess = (_sent: unknown, _tools: unknown, error: unknown) => (isRefusal(error) ? [] : [[]])

interface ExemptionToSign {
  exemptionId: Id
  /** The signature service's name for our page. */
  hellosignClient: string
}

export const useCreateExemptionSignedDocumentMutation = mutation({
  ifLost: 'again',
  async send({ exemptionId, hellosignClient }: ExemptionToSign, { api }) {
    const path = url<{ id: Id; signUrl: string }>`/exemption_signed_documents`
    const body = { exemption_id: exemptionId, hellosign_client: hellosignClient }
    const { id, signUrl } = await api.post(path, body)
    return { id, signUrl }
  },
  refresh: () => [[QueryKeyTag.CompanyApi]],
  waits: true,
  yields: true,
})

const useUpdate = mutation({
  ifLost: 'again',
  async send({ id, type }: Pick<Exemption, 'id' | 'type'>, { api, cache, dispatch }) {
    const exemption = await api.patch(url<Exemption>`/exemptions/${id}`, { type })
    await cache.invalidateQueries()
    dispatch(exemptionSyncAction(convertObjectKeysToSnakeCase(exemption)))
    return exemption
  },
})

/** All is refreshed before the caller's `onSuccess` runs, for which it doesn't wait. */
export const useUpdateExemptionMutation = (options?: Parameters<typeof useUpdate>[0]) =>
  useUpdate({ ...options, onSuccess: (...outcome) => void options?.onSuccess?.(...outcome) })

/** The exemption is then gone for the employee, who is invited to join the company's cover. */
const leaveBy = (way: string) =>
  mutation({
    send: (exemptionId: Id, { api }) =>
      api.post(url`/exemptions/${exemptionId}/${way}`, { exemption_id: exemptionId }),
    ifLost: {
      async compare(_exemptionId, { api, userId }) {
        const { pendingEmployeeOnboarding: job } = await api.get(pendingOnboardingsOf(userId))
        return job ? [job.employmentId] : []
      },
    },
    refresh: allAfterSuccess,
    waits: true,
  })

export const useEndExemptionAndStartEmployeeOnboardingMutation = leaveBy(
  'end_exemption_and_start_employee_onboarding',
)
export const useSubscribeAsEmployeeFromExemptedMutation = leaveBy('subscribe_as_employee_from_exempted')

/** What awaits an exempted employee who joins the company's cover. */
export const useSubscribeAsEmployeeFromExemptedInfoQuery = query((exemptionId: Id) => ({
  key: ['SubscribeAsEmployeeFromExemptedInfo', { exemptionId }],
  get: url`/exemptions/${exemptionId}/subscribe_as_employee_from_exempted/info`,
  rule: 'fixed',
}))

/** For somebody who hasn't signed their exemption yet. */
export const useUpdateEmployeeLifecycleFromExemptingToOnboarding = mutation({
  ifLost: 'again',
  async send(userId: Id, { api, dispatch }) {
    const answer = await api.post(url`/users/${userId}/employee_exempting_to_onboarding`)
    dispatch(exemptionSyncAction({}))
    return answer
  },
  refresh: 'all',
  waits: true,
})
