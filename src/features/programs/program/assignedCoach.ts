import type { HealthProgramCoach } from '@/api-sdk/content/programs'
import type { HealthProgramState } from '../state/HealthProgramState'
import type { HealthProgram } from './HealthProgram'

/** Whom the member already has at their side. Nobody once that coach has left the programme. */
export const findAssignedCoach = (
  { coaches }: Pick<HealthProgram, 'coaches'>,
  state: Pick<HealthProgramState, 'assignedCoachMedicalAdminId'> | undefined,
) => coaches.find(({ medicalAdminId }) => medicalAdminId === state?.assignedCoachMedicalAdminId)

/** A number from 0 to 1 that is always the same for this member. */
const fractionOf = (memberId: number) => (Math.imul(memberId, 2654435761) >>> 0) / 2 ** 32

/** Each phone of a member draws the same one. Who has more time draws more members, and who has none draws nobody. */
export function drawCoach(coaches: readonly HealthProgramCoach[], memberId: number) {
  const total = coaches.reduce((sum, { availability }) => sum + availability, 0)
  let left = fractionOf(memberId) * total
  return coaches.find(({ availability }) => (left -= availability) < 0)
}
