import { useHealthCoverageQuery } from '@/api-sdk/be/cover'
import { useUserGetSelectableHospitalizationDeclarationsQuery } from '@/api-sdk/be/hospitalizations'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { useUserSevereIllnessesQuery } from '@/api-sdk/be/severeIllnesses'
import { Alert } from '@/design-system'
import { useT } from '../../../typed'

/** Tells of a person with a declared stay or a recognised severe illness how far the care for it is paid. */
export function ContextualCoverage({ person }: { person: BeDependent }) {
  const t = useT()
  const { data: cover } = useHealthCoverageQuery(person.user.id)
  const { data: illnesses } = useUserSevereIllnessesQuery()
  const { data: stays } = useUserGetSelectableHospitalizationDeclarationsQuery(person.user.id)
  const isIll = illnesses?.some(
    ({ insuranceProfileId }) => insuranceProfileId === person.insuranceProfile?.id,
  )

  const events = [
    ['hospitalization', cover?.hospitalization && stays?.length ? cover.hospitalizationRate : null],
    ['severeIllness', cover?.severeIllness && isIll ? cover.severeIllnessesRate : null],
  ] as const
  return events.map(([kind, reimbursementRate]) => {
    if (!reimbursementRate) return null
    const title = t(`app:coverage.contextual.title.${kind}`)
    return (
      <Alert
        key={kind}
        variant="informative"
        icon={null}
        title={title}
        description={t('app:coverage.contextual.description', {
          reimbursementRate,
          event: title.toLowerCase(),
        })}
      />
    )
  })
}
