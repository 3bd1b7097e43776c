import type { DependentType } from '@/api-sdk/be/records/family'
import { CHILD_AGE_LIMIT_YEARS, getDependentAge } from '@/shared/common-mobile/family/ages'
import {
  computeDependentContribution,
  isParticipationInCents,
  type Pricing,
} from '@/shared/common-mobile/family/contribution'
import { formatCentsAmountWithCurrency, formatPercentage } from '@/foundation/money'

/** The employer's share as members read it. */
export const formatParticipation = (participation: number | null, pricing: Pricing) =>
  isParticipationInCents(pricing)
    ? formatCentsAmountWithCurrency(participation)
    : formatPercentage((participation ?? 0) / 100)

interface Payer {
  type: DependentType
  birthDate: string | null
}

/**
 * What the member pays for one person, today or on another day. From the age limit on a child costs more, and no
 * contract tells how much.
 */
export const shareOf = ({ type, birthDate }: Payer, pricing: Pricing, day?: string) =>
  type === 'child' && getDependentAge(birthDate, day) >= CHILD_AGE_LIMIT_YEARS
    ? undefined
    : computeDependentContribution(type, pricing)
