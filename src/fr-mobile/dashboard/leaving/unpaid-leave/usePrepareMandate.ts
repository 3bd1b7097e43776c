import { useApiSdk, type Id } from '@/api-sdk/core'
import { useCreateSepaSignedDocumentMutation } from '@/api-sdk/fr/individual/signedDocuments'
import {
  useCreatePolicyUnpaidLeaveContractMutation,
  useUnpaidLeaveSettingsFromEmploymentQuery,
} from '@/api-sdk/fr/individual/unpaidLeave'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useFrConfig } from '../../../config'
import { useSepaDocumentToSignContext } from '../../../signing/SepaDocumentToSign'

/** Gives a function that makes the mandate by which a leave is paid, and hands its address to the signing page. */
export function usePrepareMandate(employmentId: Id) {
  const sdk = useApiSdk()
  const { HELLOSIGN_CLIENT_ID: hellosignClient } = useFrConfig()
  const { trackEvent } = useTracking()
  const { setSepaDocumentToSignUrl } = useSepaDocumentToSignContext()
  const createContract = useCreatePolicyUnpaidLeaveContractMutation()
  const createMandate = useCreateSepaSignedDocumentMutation({ gcTime: 0 })

  return async (signerId: Id, ibanId: Id) => {
    // An earlier try may have made the contract and failed later: a leave has only one.
    const settings = await useUnpaidLeaveSettingsFromEmploymentQuery.fetch(sdk, employmentId)
    const { unpaidLeaveId, unpaidLeaveContract } = settings
    const policyUnpaidLeaveContractId =
      unpaidLeaveContract?.id ?? (await createContract.mutateAsync({ unpaidLeaveId }))

    const start = Date.now()
    const mandate = { ibanId, signerId, hellosignClient, policyUnpaidLeaveContractId }
    const { signUrl } = await createMandate.mutateAsync(mandate)
    trackEvent({
      name: 'electronic_document_signature_performance',
      properties: {
        flow: 'unpaid_leave',
        step: 'generating_signature_url',
        time_spent_seconds: Math.round((Date.now() - start) / 1000),
      },
    })
    setSepaDocumentToSignUrl(signUrl)
  }
}
