import { useApiSdk, type Id } from '@/api-sdk/core'
import {
  useCreatePolicyUnpaidLeaveContractMutation,
  useUnpaidLeaveSettingsFromEmploymentQuery,
} from '@/api-sdk/fr/individual/unpaidLeave'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useMandate, type DebitedAccount } from '../../../signing/useMandate'

/** Names the signature for the leave from this job. */
export const leavePurpose = (employmentId: Id | null | undefined) => `unpaidLeave-${employmentId}`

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
