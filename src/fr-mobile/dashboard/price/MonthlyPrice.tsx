import { useCurrentUserId } from '@/api-sdk/core'
import { useUserStatesWithDerivedDataQuery } from '@/api-sdk/fr/insurance/userStates'
import { BaseText, Text, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { isPrimary } from '../../policy/enrollment'
import { policyIsAni } from '../../policy/policyRules'
import { formatCost, formatCostParticipation } from '../../pricing/formatCost'
import { useT, type FrT } from '../../typed'
import { companyPays } from './breakdown/totals'
import type { getMonthlyCosts } from './monthlyCosts'
import type { Cover } from './useCover'

interface Props {
  cover: Cover
  costs: ReturnType<typeof getMonthlyCosts>
}

/** The plan, the one sum that the member came for, and who pays it. */
export function MonthlyPrice({ cover, costs }: Props) {
  const t = useT()
  const { activeBeneficiaryState } = useUserStatesWithDerivedDataQuery(useCurrentUserId()).data.derived
  const { isFixedAmount, fixedEmployeeCost, base } = costs
  const isFree = isFixedAmount && fixedEmployeeCost === 0
  const amount = isFixedAmount ? formatCentsAmountWithCurrency(fixedEmployeeCost) : formatCost(base)
  return (
    <VStack gap="$px4">
      <Text size="size14" color="grey700">
        {cover.plan.fullDisplayName}
      </Text>
      <BaseText role="heading" aria-level={2} size="size18" weight="medium" color="grey900">
        {t(`app:companyCoverageDescription.price.${isFree ? 'free' : 'monthly'}`, { amount })}
      </BaseText>
      <Text color="grey800">
        {explainPrice({ cover, costs }, activeBeneficiaryState?.primaryUserFirstName, t).join(' ')}
      </Text>
    </VStack>
  )
}

function explainPrice(
  { cover: { member, policy }, costs }: Props,
  holder: string | null | undefined,
  t: FrT,
) {
  if (policyIsAni(policy)) return [t('app:companyCoverageDescription.portability')]

  const { base, isFixedAmount, fixedEmployeeCost, discountEnd } = costs
  const relative = holder ? 'relative' : 'holder'
  const payer = isPrimary(member) ? 'member' : relative
  return [
    (!isFixedAmount || fixedEmployeeCost > 0) &&
      t(`app:companyCoverageDescription.payer.${payer}`, { firstName: holder }),
    !isFixedAmount && t('app:companyCoverageDescription.bySalary'),
    companyPays(base) &&
      t('app:companyCoverageDescription.company', { amount: formatCostParticipation(base) }),
    !policy.isStarted && t('app:companyCoverageDescription.startsOn', { startDate: policy.startDate }),
    discountEnd && t('app:companyCoverageDescription.discount', { discountEnd }),
  ].filter(Boolean)
}
