import type { HospitalizationDeclaration } from '@/api-sdk/be/records/hospitalization'
import { addMonths, getNumberOfDaysBetweenDates, parseDate } from '@/foundation/dates'
import { formatNumericDay } from '../../../formats/formats'
import type { BeT } from '../../../typed'
import { getHospitalizationDeclarationTypeContent } from '../declarationTypes'

/** The hospital is only told in the last three months before a stay. */
export const isThreeMonthsAway = (plannedAt: string | null, today: string) =>
  !!plannedAt && getNumberOfDaysBetweenDates(addMonths(parseDate(today), 3), parseDate(plannedAt)) >= 0

/** From three days before, whoever isn't announced may have to pay a deposit, or the bill. */
export const isPressing = (plannedAt: string | null, today: string) =>
  !!plannedAt && getNumberOfDaysBetweenDates(today, plannedAt) <= 3

/** "Ongeval op school". */
export function reasonOf(type: string | undefined, accidentCircumstance: string | null | undefined, t: BeT) {
  const kind = getHospitalizationDeclarationTypeContent(type)
  const circumstance = t.fromServer(`app:hospitalization.accidentCircumstance.${accidentCircumstance}`)
  return [kind && t(kind.titleKey), circumstance].filter(Boolean).join(' ')
}

/** What the member has declared, in their language. A value that is missing is empty. */
export function answersOf(declaration: HospitalizationDeclaration, t: BeT) {
  const { type, roomType, accidentCircumstance, description, hospitalName, plannedAt } = declaration
  return [
    { label: t('app:hospitalization.dependentLabel'), value: declaration.beneficiaryFirstName ?? '' },
    {
      label: t('app:hospitalization.procedureTypeLabel'),
      value: reasonOf(type, accidentCircumstance, t),
    },
    {
      label: t('app:hospitalization.roomType'),
      value: t.fromServer(`app:hospitalization.room.${roomType}`) ?? '',
    },
    { label: t('app:hospitalization.procedureTypeDescription'), value: description ?? '' },
    { label: t('app:hospitalization.hospitalLabel'), value: hospitalName ?? '' },
    { label: t('app:hospitalization.dateLabel'), value: formatNumericDay(plannedAt) },
  ]
}

/** For a request to change the declaration. The member's own words go into the room above. */
export const buildEditMessageInfo = (declaration: HospitalizationDeclaration, t: BeT) =>
  ['', '', ...answersOf(declaration, t).map(({ label, value }) => `${label}: ${value}`)].join('\n')
