import {
  COLLECTIVE_RETIREE_CONFIG,
  INDIVIDUAL_EVIN_CONFIG,
  INDIVIDUAL_FREELANCER_CONFIG,
  INDIVIDUAL_PRIVATE_CONFIG,
} from '@/api-sdk/fr/enums/contracts'
import type { Plan } from '@/api-sdk/fr/records/contract'
import { Logger } from '@/foundation/logger'

export const hasOldIndividualCancellationException = (bundleVersion?: string | null) =>
  bundleVersion === 'I7' || bundleVersion === 'I8'

const configs = [
  INDIVIDUAL_EVIN_CONFIG,
  INDIVIDUAL_FREELANCER_CONFIG,
  INDIVIDUAL_PRIVATE_CONFIG,
  COLLECTIVE_RETIREE_CONFIG,
]

/** The offer that an individual's plan belongs to. Old plans have no segment: their product tells. */
export function getIndividualConfig(plan?: Partial<Plan> | null) {
  if (!plan) return undefined
  if (plan.segment) return configs.find(({ segment }) => segment === plan.segment)

  Logger.warn(
    `getIndividualConfig is used in a case where plan.segment is not defined (plan.id = ${plan.id})`,
  )
  if (plan.product === 'indiv_non_tns') return INDIVIDUAL_PRIVATE_CONFIG
  if (plan.product === 'indiv') return INDIVIDUAL_FREELANCER_CONFIG
  return plan.product?.startsWith('individual_evin') ? INDIVIDUAL_EVIN_CONFIG : undefined
}

export const selectIndividualConfigForPlan = ({ healthPlan }: { healthPlan?: Partial<Plan> | null }) =>
  healthPlan?.id ? getIndividualConfig(healthPlan) : undefined
