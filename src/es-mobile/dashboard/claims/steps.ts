import type { Id } from '@/api-sdk/core'
import type { EsDependent } from '@/api-sdk/es/family'
import type { ReimbursementSpecialtyEntry } from './specialties'

export type ReimbursementDocumentType = 'invoice' | 'prescription'

/** Only a family is asked who the care was for, and whoever may have one. */
export const afterSpecialty = (
  specialty: ReimbursementSpecialtyEntry,
  family: readonly EsDependent[],
  userId: Id,
  mayLackSomebody: boolean,
) =>
  family.length > 1 || mayLackSomebody
    ? (['ReimbursementDependent', { specialty }] as const)
    : (['GetReimbursed', { specialty, dependentId: family[0]?.user.id ?? userId }] as const)

export const documentsFor = ({ prescription }: ReimbursementSpecialtyEntry): ReimbursementDocumentType[] =>
  prescription === 'not_needed' ? ['invoice'] : ['invoice', 'prescription']

export const isNeeded = (type: ReimbursementDocumentType, { prescription }: ReimbursementSpecialtyEntry) =>
  type === 'invoice' || prescription === 'mandatory'
