import { ParagraphNext } from '@/design-system'
import { isPrimary } from '../../policy/enrollment'
import { useCompanyCoveragePriceInfoQuery } from '../../pricing/household/useCompanyCoveragePriceInfoQuery'
import { useT } from '../../typed'
import { EmployeeCoverageDescriptionEnd } from './EmployeeCoverageDescriptionEnd'
import type { Cover } from './useCover'

/** How many are covered, and for whom the company pays too. */
export function CoveredPeople({ cover }: { cover: Cover }) {
  const t = useT()
  const { family, later, contract, policy, payers, period } = cover
  const info = useCompanyCoveragePriceInfoQuery(
    family,
    contract,
    policy.id,
    policy.primaryIsOnAlsaceMoselleRegime,
    payers.isShared,
  ).data
  // Whoever joins a running policy later reads when, and isn't among those who are counted.
  if (!info || (period.state === 'toCome' && !isPrimary(cover.member))) return null
  return (
    <ParagraphNext>
      {t('app:companyCoverageDescription.covered', { count: family.length - later.length })}
      <EmployeeCoverageDescriptionEnd {...info.coverageDetails} />
    </ParagraphNext>
  )
}
