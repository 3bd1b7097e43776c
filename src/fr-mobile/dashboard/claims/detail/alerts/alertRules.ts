import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { getAge } from '@/foundation/dates'
import { canBeSent, getMissingInfoItems, paperFor } from '../../../../policy/claim/missingInfo'
import type { Stage } from '../../../../policy/claim/stage'
import { isCoveredOn } from '../../../../policy/coverPeriod'

const FOR_OTHERS: readonly Stage[] = [
  'awaited',
  'reading',
  'computing',
  'inReview',
  'careToCome',
  'hospital',
  'checkedPayment',
  'portabilityCheck',
]

/** The claim's alert says that the member has nothing to do. */
export const asksForNothing = (stage: Stage) => FOR_OTHERS.includes(stage)

/** The one paper that is missing. With several, or a choice between some, the next screen lists them. */
export function getMissingPaper(careEvent: CareEventPublic) {
  const codes = getMissingInfoItems(careEvent).filter(canBeSent)
  const [paper, ...others] = new Set(codes.map((code) => paperFor(code)))
  return paper?.category && !others.length ? paper.name : 'several'
}

/**
 * A baby's care from before a parent added them, while the rest of the family was covered. Another insurer may not
 * know them yet, so support settles it.
 */
export function isBeforeBabyWasAdded(
  { careDate }: Pick<CareEventPublic, 'careDate'>,
  patient: Pick<Beneficiary, 'type' | 'birthDate' | 'startDate'> | undefined,
  policy: Policy | null | undefined,
) {
  const day = careDate.slice(0, 10)
  if (patient?.type !== 'child' || !patient.birthDate || !policy) return false
  return getAge(patient.birthDate, day) < 1 && day < patient.startDate && isCoveredOn(day, policy)
}
