import { useCurrentUserId } from '@/api-sdk/core'
import { usePolicyContractQuery } from '@/api-sdk/fr/insurance/policies'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { Text, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useCompanyCoveragePriceInfoQuery } from '../../../pricing/household/useCompanyCoveragePriceInfoQuery'
import { useNonEndedNorCancelledBeneficiariesQuery } from '../../../pricing/household/useNonEndedNorCancelledBeneficiariesQuery'
import { useT } from '../../../typed'

/** Heads the column of the cover without any option. Its price is what an employee pays for themselves. */
export function BaseHeader({ policy, isShared }: { policy: Policy; isShared: boolean }) {
  const t = useT()
  const household = useNonEndedNorCancelledBeneficiariesQuery(useCurrentUserId())
  const contract = usePolicyContractQuery(policy.id)
  const { data } = useCompanyCoveragePriceInfoQuery(
    household.data,
    contract.data,
    policy.id,
    policy.primaryIsOnAlsaceMoselleRegime,
    isShared,
  )
  const price = data?.employeeCostBreakdown.primaryEmployeePart
  return (
    <VStack gap="$px8">
      <Text weight="bold">{t('app:subscribeOptionTable.base.header')}</Text>
      {price !== undefined && (
        <Text size="size14" color="grey700">
          {t('app:subscribeOptionTable.base.price', { price: formatCentsAmountWithCurrency(price) })}
        </Text>
      )}
    </VStack>
  )
}
