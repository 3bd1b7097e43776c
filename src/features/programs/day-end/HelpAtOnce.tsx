import { MedicalAdminSpecialty } from '@/api-sdk/clinic/enums'
import { EmergencySection } from '@/shared/clinic/booking/EmergencySection'
import type { HealthProgram } from '../program/HealthProgram'

interface Props {
  program: Pick<HealthProgram, 'clinicMedicalAdminSpecialty'>
  /** Opens "EmergencyResources". */
  onPress(): void
}

/** For whoever feels worse and writes to their coach, who may answer tomorrow. */
export const HelpAtOnce = ({ program, onPress }: Props) => (
  <EmergencySection
    psychologicalSupport={program.clinicMedicalAdminSpecialty === MedicalAdminSpecialty.Psychologist}
    onPress={onPress}
  />
)
