import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import { capitalize, type IconProps } from '@/design-system'
import type { EsT } from '../../../typed'

export const GENERAL_MEDICINE_CODE = '01000'
export const PSYCHOLOGY = '64000'
export const PAEDIATRICS_CODE = '33000'
export const PSYCHIATRY_CODE = '36000'
export const URGENT_CARE_CODE = '68000'
export const DERMATOLOGY_CODE = '12000'
export const GYNAECOLOGY_CODE = '21000'
export const PHYSIOTHERAPY_CODE = '04000'
export const DENTAL_CODE = '38000'
export const OPHTHALMOLOGY_CODE = '28000'
export const TRAUMATOLOGY_CODE = '41000'
export const RADIOLOGY_CODE = '37004'

export const EMERGENCY_NUMBER = '112'

export const isUrgentCare = (specialty: { code: string } | undefined) => specialty?.code === URGENT_CARE_CODE

const SPECIALTIES_TELECONSULTAS_ENABLED = [GENERAL_MEDICINE_CODE, DERMATOLOGY_CODE, GYNAECOLOGY_CODE]

export type AppointmentType =
  | 'teleconsultas'
  | 'virtualClinic'
  | 'emergencyCallDoctor'
  | 'emergencyRoomNearby'
  | 'inPerson'
  | 'teleconsultasChat'

/** The ways to be seen, in the order in which they are offered. */
export function appointmentTypesOf(code: string): AppointmentType[] {
  if (code === URGENT_CARE_CODE) return ['emergencyCallDoctor', 'emergencyRoomNearby']
  if (code === PSYCHOLOGY) return ['virtualClinic', 'inPerson']
  return SPECIALTIES_TELECONSULTAS_ENABLED.includes(code)
    ? ['teleconsultas', 'inPerson', 'teleconsultasChat']
    : ['inPerson']
}

export const SPECIALTY_TO_DECOR_PROPS: Record<string, Pick<IconProps, 'visual' | 'variant'> | undefined> = {
  [PSYCHOLOGY]: { visual: 'Lotus', variant: 'blue-to-pink' },
  [URGENT_CARE_CODE]: { visual: 'Hospital', variant: 'orange-to-pink' },
  [PHYSIOTHERAPY_CODE]: { visual: 'Bandaid', variant: 'yellow-to-orange' },
  [DENTAL_CODE]: { visual: 'Tooth', variant: 'green-to-blue' },
  [OPHTHALMOLOGY_CODE]: { visual: 'Glasses', variant: 'yellow-to-orange' },
}

export const SPECIALTY_EMOJIS: Record<string, string | undefined> = {
  [GENERAL_MEDICINE_CODE]: '🩺',
  [PSYCHOLOGY]: '🧠',
  [URGENT_CARE_CODE]: '🚑',
  [DERMATOLOGY_CODE]: '🧴',
  [GYNAECOLOGY_CODE]: '🌸',
}

/** In the member's language when we have a text for it, else as the network names it. */
export const specialtyName = (code: string, t: EsT, networkName = '') =>
  t.fromServer(`app:medicalSpecialty.${code}`) ?? capitalize(networkName)

/** "Medicina general, Dermatología". A merged clinic has more names than codes: its counts tell the others. */
export function specialtiesOf(result: DoctorSearchResult, t: EsT, names = result.specialties) {
  const codeOf = (name: string) =>
    result.specialtyCodes[result.specialties.indexOf(name)] ??
    result.medicalSpecialtiesWithCounts?.find(({ zirName }) => zirName === name.toUpperCase())?.zirCode
  return names.map((name) => specialtyName(codeOf(name) ?? '', t, name)).join(', ')
}
