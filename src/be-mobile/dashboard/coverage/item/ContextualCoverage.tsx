import { useHealthCoverageQuery } from '@/api-sdk/be/cover'
import {
  useHospitalizationDeclarationsQuery,
  useUserGetSelectableHospitalizationDeclarationsQuery,
} from '@/api-sdk/be/hospitalizations'
import type { HealthCoverage } from '@/api-sdk/be/records/cover'
import type { BeDependent } from '@/api-sdk/be/records/family'
import { useUserSevereIllnessesQuery, useUserSevereIllnessQuery } from '@/api-sdk/be/severeIllnesses'
import { Alert } from '@/design-system'
import { hasEnded } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { useIsCareHidden } from '../../../member/forWhom'
import { useCoverEnd } from '../../../member/useCoverEnd'
import { useT } from '../../../typed'
import { CoverageCategoryEnum } from '../categories'

interface Props {
  person: BeDependent
  /** Of the care. */
  category: CoverageCategoryEnum
}

/**
 * The stay and the severe illness for which a person's other care is paid too. `isKnown` says that there are no others.
 * Once the cover has ended, only the insurer knows what it still pays.
 */
export function useLinkedCare({ person, category }: Props) {
  const today = useToday()
  const { mayHaveEnded } = useCoverEnd()
  const { data: cover } = useHealthCoverageQuery(person.user.id)
  const { data: illnesses } = useUserSevereIllnessesQuery()
  const { data: stays } = useUserGetSelectableHospitalizationDeclarationsQuery(person.user.id)
  const { data: declared } = useHospitalizationDeclarationsQuery()
  const own = illnesses?.filter(
    ({ insuranceProfileId }) => insuranceProfileId === person.insuranceProfile?.id,
  )
  // The list doesn't tell how long a recognition lasts.
  const isRecognised = useUserSevereIllnessQuery
    .many(own?.map(({ id }) => id))
    .some(({ data }) => data && !(data.endDate && hasEnded(data.endDate, today)))
  // The lists leave out somebody whose care is hidden from the member.
  const isHidden = useIsCareHidden(person.user.id)
  if (mayHaveEnded) return { events: [], isKnown: false }
  // The dentist is paid only during a stay.
  if (category === CoverageCategoryEnum.Dental) return { events: [], isKnown: true }
  const events = [
    {
      kind: 'hospitalization',
      isOn: cover?.hospitalization && stays?.length,
      rate: cover?.hospitalizationRate,
    },
    { kind: 'severeIllness', isOn: cover?.severeIllness && isRecognised, rate: cover?.severeIllnessesRate },
  ] as const
  // A bill may be for care from before the end of the recognition.
  const mayHaveBeenIll = cover?.severeIllness && own?.length
  // A claim can't name a stay before it is accepted, but care around it may be paid all the same.
  const mayBelongToStay =
    cover?.hospitalization &&
    declared?.some(
      ({ insuranceProfileId, status }) =>
        insuranceProfileId === person.insuranceProfile?.id && status !== 'not_covered',
    )
  return {
    events: events.filter(({ isOn, rate }) => isOn && rate),
    isKnown: Boolean(
      cover && illnesses && stays && declared && isHidden === false && !mayHaveBeenIll && !mayBelongToStay,
    ),
  }
}

const USUAL_DAYS = { before: 30, after: 90 }

/** How long before and after a covered stay other care is paid with it. */
export const daysAroundStay = (cover: HealthCoverage | undefined) => ({
  before: cover?.preHospitalizationDays ?? USUAL_DAYS.before,
  after: cover?.postHospitalizationDays ?? USUAL_DAYS.after,
})

export function ContextualCoverage(care: Props) {
  const t = useT()
  const { data: cover } = useHealthCoverageQuery(care.person.user.id)
  // Treatment after an operation often lasts longer, and is then paid as usual.
  const period = t('app:coverage.contextual.period', daysAroundStay(cover))
  return useLinkedCare(care).events.map(({ kind, rate }) => {
    const title = t(`app:coverage.contextual.title.${kind}`)
    const words = t('app:coverage.contextual.description', {
      reimbursementRate: rate,
      event: title.toLowerCase(),
    })
    return (
      <Alert
        key={kind}
        variant="informative"
        icon={null}
        title={title}
        description={kind === 'hospitalization' ? `${words} ${period}` : words}
      />
    )
  })
}
