import { ParagraphNext } from '@/design-system'
import { useCompanyCoveragePriceInfoQuery } from '../../pricing/household/useCompanyCoveragePriceInfoQuery'
import { useT } from '../../typed'
import { EmployeeCoverageDescriptionEnd } from './EmployeeCoverageDescriptionEnd'
import type { Cover } from './useCover'

/** How many are covered, and for whom the company pays too. */
export function CoveredPeople({ cover: { family, contract, policy } }: { cover: Cover }) {
  const t = useT()
  const info = useCompanyCoveragePriceInfoQuery(
    family,
    contract,
    policy.id,
    policy.primaryIsOnAlsaceMoselleRegime,
  ).data
  if (!info) return null
  return (
    <ParagraphNext>
      {t('app:companyCoverageDescription.covered', { count: family.length })}
      <EmployeeCoverageDescriptionEnd {...info.coverageDetails} />
    </ParagraphNext>
  )
}
