import type { Id } from '@/api-sdk/core'
import {
  useCreatePolicyOptionContractMutation,
  type NewOptionContract,
} from '@/api-sdk/fr/individual/optionContracts'
import { Logger } from '@/foundation/logger'
import { optionPurpose } from '../../../policy/awaitedOption'
import { useMandate, type DebitedAccount } from '../../../signing/useMandate'

interface OptionToSign extends NewOptionContract {
  account: DebitedAccount
  /** The contract of an option whose account changes. */
  heldContractId?: Id
}

/** Gives a function that prepares the mandate of an option, and leaves its signing address with the flow. */
export function usePrepareMandate() {
  const mandate = useMandate()
  const { mutateAsync: createContract } = useCreatePolicyOptionContractMutation()

  return async ({ account, heldContractId, ...contract }: OptionToSign) => {
    try {
      const policyOptionContractId = heldContractId ?? (await createContract(contract))
      const purpose = heldContractId ? undefined : optionPurpose(contract.policyId)
      await mandate.prepare({ account, purpose, policyOptionContractId })
    } catch (error) {
      Logger.error('Could not create option contract and signed SEPA documents', { error })
      throw error
    }
  }
}
