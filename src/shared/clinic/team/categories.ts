import { MedicalAdminSpecialty } from '@/api-sdk/clinic/enums'
import type { MedicalAdmin } from '@/api-sdk/clinic/records'

export type Category = MedicalAdminSpecialty | 'all'

const specialties = Object.values(MedicalAdminSpecialty)

/** The team's tabs: everybody, then each specialty that somebody has. */
export function categoriesOf(team: readonly MedicalAdmin[]): { name: Category; members: MedicalAdmin[] }[] {
  const groups = specialties
    .map((name) => ({ name, members: team.filter(({ medicalSpecialty }) => medicalSpecialty === name) }))
    .filter(({ members }) => members.length > 0)
  // One of each specialty in turn, so that the first rows show how varied the team is.
  const mixed = team.flatMap((_, turn) => groups.flatMap(({ members }) => members[turn] ?? []))
  const others = team.filter(({ medicalSpecialty }) => !specialties.includes(medicalSpecialty))
  return [{ name: 'all', members: [...mixed, ...others] }, ...groups]
}
