import { useMutation } from '@tanstack/react-query'
import { useApiSdk, useCurrentUserId, type Id } from '@/api-sdk/core'
import {
  useCreatePolicyOptionContractMutation,
  type NewOptionContract,
} from '@/api-sdk/fr/individual/optionContracts'
import { usePolicyOptionContractsQuery } from '@/api-sdk/fr/insurance/policies'
import { Logger } from '@/foundation/logger'
import { optionPurpose } from '../../../policy/awaitedOption'
import { useMandate, type DebitedAccount } from '../../../signing/useMandate'

interface OptionToSign extends NewOptionContract {
  account: DebitedAccount
  /** The contract of an option whose account changes. */
  heldContractId?: Id
}

/** Prepares the mandate of an option, and leaves its signing address with the flow. */
export function useCreateOptionContractAndSignDocumentMutation() {
  const sdk = useApiSdk()
  const userId = useCurrentUserId()
  const mandate = useMandate()
  const { mutateAsync: createContract } = useCreatePolicyOptionContractMutation()

  /** A contract exists before its mandate does, so an earlier try may have left one, also on another phone. */
  async function findContract({ startDate, optionNumber }: NewOptionContract) {
    const contracts = await usePolicyOptionContractsQuery.fetch(sdk, userId)
    return contracts.find(
      (one) =>
        one.optionNumber === optionNumber &&
        one.startDate.startsWith(startDate) &&
        !one.endDate &&
        !one.isCancelled,
    )?.id
  }

  return useMutation({
    async mutationFn({ account, heldContractId, ...contract }: OptionToSign) {
      const policyOptionContractId =
        heldContractId ?? (await findContract(contract)) ?? (await createContract(contract))
      const purpose = heldContractId ? undefined : optionPurpose(contract.policyId)
      await mandate.prepare({ account, purpose, policyOptionContractId })
    },
    onError: (error) => Logger.error('Could not create option contract and signed SEPA documents', { error }),
  })
}
