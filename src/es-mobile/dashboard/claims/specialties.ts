import type { InsuranceAddOn } from '@/api-sdk/es/enrollments'

export type SpecialtyKey = 'psychology' | 'physiotherapy' | 'nutrition' | 'optics' | 'dental' | 'pharmacy'

export interface ReimbursementSpecialtyEntry {
  key: SpecialtyKey
  /** What a request holds as its specialty. */
  name: string
  emoji: string
  prescription: 'mandatory' | 'not_needed'
}

/** In the order in which they are offered. */
export const REIMBURSEMENT_SPECIALTIES: ReimbursementSpecialtyEntry[] = [
  { key: 'psychology', name: 'Psychology', emoji: '🧠', prescription: 'not_needed' },
  { key: 'physiotherapy', name: 'Physiotherapy', emoji: '👨‍⚕️', prescription: 'mandatory' },
  { key: 'nutrition', name: 'Nutrition', emoji: '🥗', prescription: 'not_needed' },
  { key: 'optics', name: 'Optics', emoji: '👓', prescription: 'mandatory' },
  { key: 'dental', name: 'Dental', emoji: '🦷', prescription: 'not_needed' },
  { key: 'pharmacy', name: 'Pharmacy', emoji: '💊', prescription: 'mandatory' },
]

/** That product pays no medicines, and asks for a prescription for optics alone. */
export const REIMBURSEMENT_SPECIALTIES_DRAVO = REIMBURSEMENT_SPECIALTIES.filter(
  ({ key }) => key !== 'pharmacy',
).map((entry): ReimbursementSpecialtyEntry =>
  entry.key === 'optics' ? entry : { ...entry, prescription: 'not_needed' },
)

const PAID_BY: Partial<Record<InsuranceAddOn, SpecialtyKey[]>> = {
  reimbursements: REIMBURSEMENT_SPECIALTIES.map(({ key }) => key),
  physio_nutrition: ['physiotherapy', 'nutrition'],
  optical: ['optics'],
  pharmacy: ['pharmacy'],
}

export const offeredSpecialties = (hasDravo: boolean, addOns: readonly InsuranceAddOn[]) =>
  hasDravo
    ? REIMBURSEMENT_SPECIALTIES_DRAVO
    : REIMBURSEMENT_SPECIALTIES.filter(({ key }) => addOns.some((addOn) => PAID_BY[addOn]?.includes(key)))
