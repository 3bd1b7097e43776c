// Which prescriptions an order may go by.
import { DOCUMENT_STAGES, InsuranceDocumentCategory } from '@/api-sdk/fr/enums/documents'
import { isSameDay } from 'date-fns/isSameDay'
import type { InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { datetimeFromString, getAge, newestFirst, type DateValue } from '@/foundation/dates'

export type OpticalProduct = 'glasses' | 'contactLenses'

/** For how many years a prescription holds, by the wearer's age. An unknown one is that of a young adult. */
export function getPrescriptionValidity(type: OpticalProduct, birthDate: DateValue | null) {
  const age = birthDate ? getAge(birthDate) : 30
  if (age < (type === 'glasses' ? 19 : 16)) return 1
  return type === 'glasses' && age <= 42 ? 5 : 3
}

const CATEGORIES: Record<OpticalProduct, InsuranceDocumentCategory> = {
  glasses: InsuranceDocumentCategory.PrescriptionGlasses,
  contactLenses: InsuranceDocumentCategory.PrescriptionContactLenses,
}

interface Wanted {
  type: OpticalProduct
  /** Of the wearer. */
  insuranceProfileId?: number
  /** Papers that earlier orders went by. A photo has no category of its own. */
  usedIds: readonly (number | null | undefined)[]
}

/**
 * The newest prescription that the wearer could use again, whatever it was sent for. Others may have come with it, for an
 * early renewal or on the same day: nobody but the member can tell which of them is the old one.
 */
export function findLatestPrescriptions(
  documents: readonly InsuranceDocumentPublic[],
  { type, insuranceProfileId, usedIds }: Wanted,
) {
  const categories: (string | null)[] = [
    CATEGORIES[type],
    InsuranceDocumentCategory.PrescriptionGlassesAndContactLenses,
  ]
  const [latest, ...earlier] = documents
    .filter(
      (one) =>
        // What we can't read whole, the opticians couldn't either.
        DOCUMENT_STAGES[one.status] !== 'resend' &&
        one.beneficiariesInsuranceProfileIds.some((id) => id === insuranceProfileId) &&
        (categories.includes(one.displayableType) || usedIds.includes(one.id)),
    )
    .sort((a, b) => newestFirst(a.createdAt, b.createdAt))
  if (!latest) return []
  const isSentWithIt = ({ documentGroupId, createdAt }: InsuranceDocumentPublic) =>
    (!!documentGroupId && documentGroupId === latest.documentGroupId) ||
    isSameDay(datetimeFromString(createdAt), datetimeFromString(latest.createdAt))
  return [latest, ...earlier.filter(isSentWithIt)]
}
