import { isParticipationInCents, type Pricing } from '@/shared/common-mobile/family/contribution'
import { formatCentsAmountWithCurrency, formatPercentage } from '@/foundation/money'

/** The employer's share as members read it. */
export const formatParticipation = (participation: number | null, pricing: Pricing) =>
  isParticipationInCents(pricing)
    ? formatCentsAmountWithCurrency(participation)
    : formatPercentage((participation ?? 0) / 100)
