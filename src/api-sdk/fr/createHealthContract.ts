import { convertObjectKeysToSnakeCase, url, type Tools } from '../core'
import { sendOrFind } from '../core/sendAndCheck'
import type { Contract } from './records/contract'
import { keepCopy } from './store/keepCopy'

interface Steps {
  /** The contract that the company or the member has by now. */
  readContract(tools: Tools): Promise<Contract | null | undefined>
  hasTerms(contract: Contract): boolean
  keepContract(contract: Contract, tools: Tools): void
  /** Reads the contract's plan. */
  keepPlan(contract: Contract, tools: Tools): Promise<void>
}

/**
 * Makes a company's health contract, or that of somebody who is covered alone. Gives its id. It is made once: one on
 * these terms is there already when the answer to an earlier try was lost.
 */
export async function createHealthContract(terms: object, tools: Tools, steps: Steps) {
  async function find() {
    const held = await steps.readContract(tools)
    return held && !held.isCancelled && !held.isEnded && steps.hasTerms(held) ? held : undefined
  }
  const path = url<Contract>`/contracts`
  const contract =
    (await find().catch(() => undefined)) ??
    (await sendOrFind(() => tools.api.post(path, convertObjectKeysToSnakeCase(terms)), find))
  steps.keepContract(contract, tools)
  await keepCopy(steps.keepPlan(contract, tools))
  return contract.id
}
