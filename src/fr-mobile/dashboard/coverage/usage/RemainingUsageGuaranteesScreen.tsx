import { useT, type FrScreen } from '../../../typed'
import { CoverageError, CoverageNotice } from '../CoverageNotice'
import { CoveragePage, CoveragePlaceholder } from '../CoveragePage'
import { useMyCoverage } from '../../../policy/useMyCoverage'
import { usePolicyBanner } from '../../../policy/usePolicyBanner'
import { RemainingUsageGuaranteeListV2 } from './RemainingUsageGuaranteeListV2'
import { usageCodesOf } from './usageRules'

export default function RemainingUsageGuaranteesScreen({
  navigation,
  route,
}: FrScreen<'RemainingUsageGuarantees'>) {
  const t = useT()
  const banner = usePolicyBanner()
  const { guarantees, isError, hasNoPlan, retry } = useMyCoverage()
  const concerned = guarantees?.filter((guarantee) =>
    usageCodesOf(guarantee).includes(route.params.shortCode),
  )

  function body() {
    if (isError) return <CoverageError onRetry={retry} />
    if (!concerned && !hasNoPlan) return <CoveragePlaceholder />
    if (!concerned?.length)
      return <CoverageNotice emoji="🤔" text={t('app:remainingUsageGuarantees.empty')} />
    return (
      <RemainingUsageGuaranteeListV2
        healthGuarantees={concerned}
        onPress={(healthGuarantee) => navigation.navigate('HealthGuaranteeDetailV2', { healthGuarantee })}
      />
    )
  }

  return (
    <CoveragePage title={t('app:remainingUsageGuarantees.title')} banner={banner}>
      {body()}
    </CoveragePage>
  )
}
