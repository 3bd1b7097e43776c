import { MedicalAdminSpecialty } from '@/api-sdk/clinic/enums'
import type { MedicalAdmin } from '@/api-sdk/clinic/records'

const { GeneralPractitioner, Dietitian, Psychologist, Physiotherapist } = MedicalAdminSpecialty
const SPECIALTIES = [GeneralPractitioner, Dietitian, Psychologist, Physiotherapist]

export const PINNED_IDS = [
  '615f4503-f591-41ba-a3d1-02f05b19c065',
  'f7a999ef-f76b-49a1-9fff-29685cbbd81a',
] as const

/** The pinned professionals, then the first of each specialty, then the others in the server's order. */
export function orderTeam<One extends Pick<MedicalAdmin, 'id' | 'medicalSpecialty'>>(team: One[]) {
  const pinned = PINNED_IDS.flatMap((id) => team.find((one) => one.id === id) ?? [])
  const firsts = SPECIALTIES.flatMap((name) => team.find((one) => one.medicalSpecialty === name) ?? [])
  return [...new Set([...pinned, ...firsts, ...team])]
}
