import { useApiSdk, type Id } from '@/api-sdk/core'
import {
  useCreatePolicyUnpaidLeaveContractMutation,
  useUnpaidLeaveSettingsFromEmploymentQuery,
} from '@/api-sdk/fr/individual/unpaidLeave'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useHasSigned } from '../../../signing/signed'
import { useMandate, type DebitedAccount } from '../../../signing/useMandate'

/** Names the signature for the leave from this job. */
const leavePurpose = (employmentId: Id | null | undefined) => `unpaidLeave-${employmentId}`

/**
 * Whether the mandate of this leave is signed. The server may hear of it later than the member, and knows it also when
 * it was signed on another phone. `query` is for a page that waits for its answer.
 */
export function useLeaveSignature(employmentId: Id | null | undefined) {
  const query = useUnpaidLeaveSettingsFromEmploymentQuery(employmentId)
  const contract = query.data?.unpaidLeaveContract
  return { hasSigned: useHasSigned(leavePurpose(employmentId), contract?.isSigned), query }
}

/** Gives a function that makes the mandate by which a leave is paid, and hands its address to the signing page. */
export function usePrepareMandate(employmentId: Id) {
  const sdk = useApiSdk()
  const { trackEvent } = useTracking()
  const createContract = useCreatePolicyUnpaidLeaveContractMutation()
  const mandate = useMandate()

  return async (account: DebitedAccount) => {
    // An earlier try may have made the contract and failed later: a leave has only one.
    const settings = await useUnpaidLeaveSettingsFromEmploymentQuery.fetch(sdk, employmentId)
    const { unpaidLeaveId, unpaidLeaveContract } = settings
    const policyUnpaidLeaveContractId =
      unpaidLeaveContract?.id ?? (await createContract.mutateAsync({ unpaidLeaveId }))

    const start = Date.now()
    await mandate.prepare({ account, policyUnpaidLeaveContractId, purpose: leavePurpose(employmentId) })
    trackEvent({
      name: 'electronic_document_signature_performance',
      properties: {
        flow: 'unpaid_leave',
        step: 'generating_signature_url',
        time_spent_seconds: Math.round((Date.now() - start) / 1000),
      },
    })
  }
}
