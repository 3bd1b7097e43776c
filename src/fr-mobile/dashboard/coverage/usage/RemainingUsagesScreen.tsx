import { useRemainingUsageQuery } from '@/api-sdk/fr/insurance/remainingUsage'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useT, type FrScreen } from '../../../typed'
import { CoverageError, CoverageNotice } from '../CoverageNotice'
import { CoveragePage, CoveragePlaceholder } from '../CoveragePage'
import { RemainingUsageListItem } from './RemainingUsageListItem'
import { getRemainingUsageUniqueKey } from './usageRules'

export default function RemainingUsagesScreen({ route }: FrScreen<'RemainingUsages'>) {
  const { firstName, insuranceProfileId } = route.params.beneficiary
  const t = useT()
  const { data, isError, isIncomplete, refetch } = useRemainingUsageQuery(insuranceProfileId)
  const usages = data?.filter(({ title }) => title)

  function body() {
    if (!usages) return isError ? <CoverageError onRetry={refetch} /> : <CoveragePlaceholder />
    // There are some, though they came without their names.
    if (data?.length && !usages.length) return <CoverageError onRetry={refetch} />
    if (!usages.length) return <CoverageNotice emoji="🗓️" text={t('app:remainingUsages.empty')} />
    return usages.map((usage) => (
      <RemainingUsageListItem key={getRemainingUsageUniqueKey(usage)} remainingUsage={usage} />
    ))
  }

  return (
    <CoveragePage title={firstName ?? ''} subtitle={t('app:remainingUsages.subtitle')}>
      {isIncomplete && <IncompleteNotice onRetry={refetch} />}
      {body()}
    </CoveragePage>
  )
}
