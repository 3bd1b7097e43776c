import { useApiSdk, type Id } from '@/api-sdk/core'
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
    const find = async () => (await useDirectBillingSettingsQuery.fetch(sdk, policyId)).directBillingContract
    const present = await find()
    if (present) return present
    await create.mutateAsync({ policyId, paymentMethod })
    const created = await find()
    if (created) return created
    throw new Error('The billing contract is missing')
  }
}
