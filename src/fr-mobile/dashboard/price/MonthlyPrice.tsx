import { BaseText, Text, VStack } from '@/design-system'
import { isPrimary } from '../../policy/enrollment'
import { getHeldOption } from '../../policy/policyOptions'
import { findDiscountEnd } from '../../pricing/discounts'
import { formatCost, formatCostParticipation } from '../../pricing/formatCost'
import { useT, type FrT } from '../../typed'
import { companyPays } from './breakdown/totals'
import type { Cover } from './useCover'

const TEXTS = 'app:companyCoverageDescription'

/** The plan, the one sum that the member came for, and who pays it. The option stands apart. */
export function MonthlyPrice({ cover }: { cover: Cover }) {
  const t = useT()
  const { payers, options, base, isBaseFree } = cover
  const free = payers.option !== 'nobody' && getHeldOption(options) ? 'baseFree' : 'free'
  return (
    <VStack gap="$px4">
      <Text size="size14" color="grey700">
        {cover.plan.fullDisplayName}
      </Text>
      <BaseText role="heading" aria-level={2} size="size18" weight="medium" color="grey900">
        {t(`${TEXTS}.price.${isBaseFree ? free : 'monthly'}`, { amount: formatCost(base) })}
      </BaseText>
      <Text color="grey800">{explainPrice(cover, t).filter(Boolean).join(' ')}</Text>
    </VStack>
  )
}

function explainPrice({ member, policy, payers, period, base, isBaseFree, pricedOn }: Cover, t: FrT) {
  if (payers.holder === 'nobody')
    return [t(`${TEXTS}.${period.lastDay ? 'portabilityUntil' : 'portability'}`, { endDate: period.lastDay })]

  const discountEnd = findDiscountEnd(base, pricedOn, period.lastDay)
  return [
    !isBaseFree && t(`${TEXTS}.${isPrimary(member) ? 'payer' : 'household'}`),
    base.isRangeCostType() && t(`${TEXTS}.bySalary`),
    companyPays(base) && t(`${TEXTS}.company`, { amount: formatCostParticipation(base) }),
    period.state === 'toCome' && t(`${TEXTS}.startsOn`, { startDate: period.firstDay }),
    discountEnd && t(`${TEXTS}.discount`, { discountEnd }),
    // A partner mustn't learn here that the job ends.
    isPrimary(member) && policy.aniStartOn && t(`${TEXTS}.portabilityFrom`, { startDate: policy.aniStartOn }),
  ]
}
