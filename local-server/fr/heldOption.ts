import type { Policy, PolicyOptionContract } from '../../src/api-sdk/fr/records/policy'
import { day } from '../http'

/** A policy's option as it stands on a day: one that has ended is gone, and an upgrade whose day has come holds. */
export function heldOption({ optionContract: option }: Policy, onDate = day()): PolicyOptionContract | null {
  if (!option || (option.endDate && option.endDate < onDate)) return null
  const { upgrade } = option
  return upgrade && upgrade.startDate <= onDate ? { ...option, ...upgrade, upgrade: null } : option
}

/** It pays, and costs something, from its first day on. A policy that is yet to begin is priced as on its own. */
export function optionInForce(policy: Policy, onDate = day()) {
  const option = heldOption(policy, onDate)
  const from = [onDate, policy.startDate ?? ''].sort().at(-1) ?? ''
  return option && option.startDate <= from ? option : null
}
