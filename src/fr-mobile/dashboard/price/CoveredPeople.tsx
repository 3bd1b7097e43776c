import { ParagraphNext } from '@/design-system'
import { useToday } from '@/foundation/today'
import { getCoverPeriod } from '../../policy/coverPeriod'
import { useCompanyCoveragePriceInfoQuery } from '../../pricing/household/useCompanyCoveragePriceInfoQuery'
import { useT } from '../../typed'
import { EmployeeCoverageDescriptionEnd } from './EmployeeCoverageDescriptionEnd'
import type { Cover } from './useCover'

/** How many are covered, who joins later, and for whom the company pays too. */
export function CoveredPeople({ cover: { family, contract, policy, payers, period } }: { cover: Cover }) {
  const t = useT()
  // Before the policy begins, everybody who joins with it counts.
  const today = [useToday(), policy.startDate ?? ''].sort().at(-1)
  const info = useCompanyCoveragePriceInfoQuery(
    family,
    contract,
    policy.id,
    policy.primaryIsOnAlsaceMoselleRegime,
    payers.isShared,
  ).data
  const later = family.filter((person) => getCoverPeriod(policy, person, today).state === 'toCome')
  // Whoever joins later reads when, and isn't among those who are counted.
  if (!info || (later.length && period.state === 'toCome')) return null
  return (
    <>
      <ParagraphNext>
        {t('app:companyCoverageDescription.covered', { count: family.length - later.length })}
        <EmployeeCoverageDescriptionEnd {...info.coverageDetails} />
      </ParagraphNext>
      {later.map(({ id, firstName, startDate }) => (
        <ParagraphNext key={id}>
          {t('app:companyCoverageDescription.coveredLater', { firstName, startDate })}
        </ParagraphNext>
      ))}
    </>
  )
}
