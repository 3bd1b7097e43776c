import { useApiSdk, type Id } from '@/api-sdk/core'
import { sendOrFind } from '@/api-sdk/core/sendAndCheck'
import type { ContractPaymentMethod } from '@/api-sdk/fr/enums/payments'
import {
  useCreatePolicyDirectBillingContractMutation,
  useDirectBillingSettingsQuery,
} from '@/api-sdk/fr/individual/directBilling'

/** Gives the contract by which an employee pays for their family. A policy has one, perhaps from an earlier try. */
export function useBillingContract() {
  const sdk = useApiSdk()
  const create = useCreatePolicyDirectBillingContractMutation()

  return async (policyId: Id, paymentMethod?: ContractPaymentMethod) => {
    const find = async () =>
      (await useDirectBillingSettingsQuery.fetch(sdk, policyId)).directBillingContract ?? undefined
    const contract =
      (await find()) ??
      (await sendOrFind(() => create.mutateAsync({ policyId, paymentMethod }).then(find), find))
    if (contract) return contract
    throw new Error('The billing contract is missing')
  }
}
