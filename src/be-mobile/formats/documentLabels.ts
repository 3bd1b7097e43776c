import { isMedicalDocument } from '@/api-sdk/be/records/document'
import type { Id } from '@/api-sdk/core'
import { formatNumericDay } from './formats'
import type { BeT } from '../typed'

interface Titled {
  type: string | null | undefined
  subType?: string | null
  policyScopedNumber?: Id | null
}

/** Besides the medical ones. Any other type is shown as a part of a claim. */
const STAND_ALONE = ['claim', 'mutuality_document', 'generic_invoice', 'bvac', 'mutuality_listing', 'other']

function documentName({ type, subType }: Titled, t: BeT) {
  const claim = t('beShared:documentType.claim')
  const name =
    t.fromServer(`beShared:documentType.${type}.${subType}`) ??
    t.fromServer(`beShared:documentType.${type}.default`) ??
    t.fromServer(`beShared:documentType.${type}`)
  if (!name) return claim
  return isMedicalDocument(type) || STAND_ALONE.includes(type ?? '') ? name : `${claim} • ${name}`
}

/** "N° 14 - Factuur". */
export const documentTitle = (document: Titled, t: BeT) =>
  (document.policyScopedNumber ? `N° ${document.policyScopedNumber} - ` : '') + documentName(document, t)

/** When it was sent. Empty for a missing or unreadable date. */
export function documentDate(createdAt: string | null | undefined, t: BeT) {
  const date = formatNumericDay(createdAt)
  return date && t('app:userDocument.creationDate', { date })
}
