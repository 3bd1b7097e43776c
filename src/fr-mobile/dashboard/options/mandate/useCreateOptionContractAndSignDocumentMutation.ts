import { useMutation } from '@tanstack/react-query'
import type { Id } from '@/api-sdk/core'
import {
  useCreatePolicyOptionContractMutation,
  type NewOptionContract,
} from '@/api-sdk/fr/individual/optionContracts'
import { useCreateSepaSignedDocumentMutation } from '@/api-sdk/fr/individual/signedDocuments'
import { Logger } from '@/foundation/logger'
import { useSepaDocumentToSignContext } from '../../../signing/SepaDocumentToSign'
import { createOnce } from './createdContracts'

interface OptionToSign extends NewOptionContract {
  /** The account that will be debited. */
  ibanId: Id
  signerId: Id
  hellosignClient: string
  /** The contract of an option whose account changes. Without it, one is created. */
  policyOptionContractId?: Id
}

/** Prepares the mandate of an option, and leaves its signing address with the flow. */
export function useCreateOptionContractAndSignDocumentMutation() {
  const { setSepaDocumentToSignUrl } = useSepaDocumentToSignContext()
  const createContract = useCreatePolicyOptionContractMutation()
  const createMandate = useCreateSepaSignedDocumentMutation({ gcTime: 0 })

  return useMutation({
    async mutationFn({ policyId, startDate, optionNumber, ...mandate }: OptionToSign) {
      const policyOptionContractId =
        mandate.policyOptionContractId ??
        (await createOnce({ policyId, startDate, optionNumber }, createContract.mutateAsync))
      const { signUrl } = await createMandate.mutateAsync({ ...mandate, policyOptionContractId })
      setSepaDocumentToSignUrl(signUrl)
    },
    onError: (error) => Logger.error('Could not create option contract and signed SEPA documents', { error }),
  })
}
