import { Logger } from '@/foundation/logger'
import { convertObjectKeysToSnakeCase, SessionEndedError, url, type Tools } from '../core'
import type { Contract } from './records/contract'

interface Keepers {
  keepContract(contract: Contract, tools: Tools): void
  /** Reads the contract's plan. */
  keepPlan(contract: Contract, tools: Tools): Promise<void>
}

/** Makes a company's health contract, or that of somebody who is covered alone. Gives its id. */
export async function createHealthContract(terms: object, tools: Tools, { keepContract, keepPlan }: Keepers) {
  const contract = await tools.api.post(url<Contract>`/contracts`, convertObjectKeysToSnakeCase(terms))
  keepContract(contract, tools)
  // The contract exists: reported as a failure, it would be made a second time.
  await keepPlan(contract, tools).catch((error: unknown) => {
    if (!(error instanceof SessionEndedError)) Logger.error("Failed to read a new contract's plan", { error })
  })
  return contract.id
}
