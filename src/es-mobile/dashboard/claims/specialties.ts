import type { EnrollmentType, InsuranceAddOn } from '@/api-sdk/es/enrollments'

export type SpecialtyKey = 'psychology' | 'physiotherapy' | 'nutrition' | 'optics' | 'dental' | 'pharmacy'

export interface ReimbursementSpecialtyEntry {
  key: SpecialtyKey
  /** What a request holds as its specialty. */
  name: string
  emoji: string
  prescription: 'mandatory' | 'optional' | 'not_needed'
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
const REIMBURSEMENT_SPECIALTIES_DRAVO = REIMBURSEMENT_SPECIALTIES.filter(({ key }) => key !== 'pharmacy').map(
  (entry): ReimbursementSpecialtyEntry =>
    entry.key === 'optics' ? entry : { ...entry, prescription: 'not_needed' },
)

/** "reimbursements" pays them all, and so may an add-on that is newer than the app. */
const PAID_BY: Partial<Record<InsuranceAddOn, SpecialtyKey[]>> = {
  pec: [],
  physio_nutrition: ['physiotherapy', 'nutrition'],
  optical: ['optics'],
  pharmacy: ['pharmacy'],
}

/** Where one product asks for a prescription and the other doesn't, it may be sent. */
export function offeredSpecialties(types: readonly EnrollmentType[], addOns: readonly InsuranceAddOn[]) {
  const byAddOns = REIMBURSEMENT_SPECIALTIES.filter(({ key }) =>
    addOns.some((addOn) => PAID_BY[addOn]?.includes(key) ?? true),
  )
  if (!types.includes('kivo_dravo')) return byAddOns
  if (!types.includes('kivo_tirvela')) return REIMBURSEMENT_SPECIALTIES_DRAVO
  return REIMBURSEMENT_SPECIALTIES.flatMap((entry): ReimbursementSpecialtyEntry[] => {
    const first = byAddOns.find(({ key }) => key === entry.key)
    const second = REIMBURSEMENT_SPECIALTIES_DRAVO.find(({ key }) => key === entry.key)
    const offered = first ?? second
    if (!offered) return []
    const differ = first && second && first.prescription !== second.prescription
    return [differ ? { ...entry, prescription: 'optional' } : offered]
  })
}
