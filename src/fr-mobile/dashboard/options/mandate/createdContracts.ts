import type { Id } from '@/api-sdk/core'
import type { NewOptionContract } from '@/api-sdk/fr/individual/optionContracts'
import { onSignOut } from '@/foundation/signOut'

/** A contract exists before its mandate does. It is kept for the next try, also after leaving the flow. */
const createdContracts = new Map<string, Id>()

/** For when an option counts or is ended: the next one needs a contract of its own. */
export const forgetCreatedContracts = () => createdContracts.clear()
onSignOut(forgetCreatedContracts)

export async function createOnce(
  contract: NewOptionContract,
  create: (contract: NewOptionContract) => Promise<Id>,
) {
  const key = [contract.policyId, contract.optionNumber, contract.startDate].join('/')
  const id = createdContracts.get(key) ?? (await create(contract))
  createdContracts.set(key, id)
  return id
}
