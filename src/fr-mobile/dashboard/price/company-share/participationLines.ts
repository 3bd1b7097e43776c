import type { CompanyPricing } from '@/api-sdk/fr/insurance/contractPricing'
import type { BeneficiaryEntryPrice } from '@/api-sdk/fr/records/costs'

const priceOf = ({ salaryRate, totalCostInCentsMin, totalCostInCents }: BeneficiaryEntryPrice) =>
  salaryRate ? totalCostInCentsMin : totalCostInCents

/** What the company pays, in percent. A cover without a price is all paid for; one that the company leaves to the member has no line. */
export function getParticipationLines({ base, participation }: CompanyPricing) {
  const relatives = priceOf(base.family) ? (['family'] as const) : (['partner', 'children'] as const)
  return (['primary', ...relatives] as const)
    .map((name) => ({ name, percent: priceOf(base[name]) ? participation[name] : 100 }))
    .filter(({ percent }) => percent !== 0)
}
