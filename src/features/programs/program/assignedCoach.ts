import type { HealthProgramState } from '../state/HealthProgramState'
import type { HealthProgram } from './HealthProgram'

/** Whom the member already has at their side. Nobody once that coach has left the programme. */
export const findAssignedCoach = (
  { coaches }: Pick<HealthProgram, 'coaches'>,
  state: Pick<HealthProgramState, 'assignedCoachMedicalAdminId'> | undefined,
) => coaches.find(({ medicalAdminId }) => medicalAdminId === state?.assignedCoachMedicalAdminId)
