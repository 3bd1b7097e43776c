/*
 * Shows an alert that a person isn't covered for the care at hand, with the covers they do have.
 * The list comes from the flags in healthCoverage, but the coverage info can empty it, and then
 * only the title remains.
 */
import { useCurrentOrLastCoverageInfoQuery } from '@/api-sdk/be/cover'
import type { HealthCoverage } from '@/api-sdk/be/records/cover'
import { Alert, Emoji, Li, Text, Ul } from '@/design-system'
import { noCoverage } from '../../member/coverageStatus'
import { useT } from '../../typed'

const COVERS = ['dailyCare', 'hospitalization', 'dental', 'assistanceAbroad', 'severeIllness'] as const

interface Props {
  beneficiary: { firstName: string | null }
  healthCoverage: HealthCoverage
}

export function PreCareNotCovered({ beneficiary, healthCoverage }: Props) {
  const t = useT()
  const firstname = beneficiary.firstName ?? ''
  const { data: info } = useCurrentOrLastCoverageInfoQuery()
  // With hospitalization and dental true this gives those two, in the order of COVERS, and the
  // line about stays shows as well. When noCoverage holds, the flags are ignored.
  const covers = noCoverage(info) ? [] : COVERS.filter((name) => healthCoverage[name])
  return (
    <Alert
      variant="negative"
      icon={<Emoji visual="❌" />}
      title={t('app:preCare.memberNotCovered', { firstname })}
    >
      {covers.length > 0 && (
        <>
          <Text>{t('app:preCare.onlyCovered', { firstname })}</Text>
          <Ul>
            {covers.map((name) => (
              <Li key={name}>{t(`beShared:healthCoverage.${name}`)}</Li>
            ))}
          </Ul>
        </>
      )}
      {/* Such as wisdom teeth in a day clinic, or physiotherapy after a stay that was never declared. */}
      {covers.includes('hospitalization') && <Text>{t('app:preCare.partOfStay')}</Text>}
    </Alert>
  )
}
