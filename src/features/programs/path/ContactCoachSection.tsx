import type { MedicalAdminSpecialty } from '@/api-sdk/clinic/enums'
import type { HealthProgramCoach } from '@/api-sdk/content/programs'
import { ServiceButton } from '@/design-system'
import { getMedicalAdminSpecialty } from '@/shared/clinic/team/names'
import { useT as useClinicT } from '@/shared/clinic/typed'
import { formatDatoImageUrl } from '@/shared/health-content/DatoImage'
import type { HealthProgram } from '../program/HealthProgram'
import { useProgramTracking } from '../tracking/useProgramTracking'
import { useT } from '../typed'

interface Props {
  program: HealthProgram
  coach: HealthProgramCoach
  onOpen(): void
}

/** Leads to the conversation with who accompanies the member. */
export function ContactCoachSection({ program, coach, onOpen }: Props) {
  const t = useT()
  const clinicT = useClinicT()
  const { trackProgramEvent } = useProgramTracking(program)
  const medicalSpecialty = program.clinicMedicalAdminSpecialty as MedicalAdminSpecialty
  const coachSpecialty = getMedicalAdminSpecialty({ medicalSpecialty, gender: coach.gender }, clinicT)
  return (
    <ServiceButton
      avatar={{ imageURL: formatDatoImageUrl(coach.picture, { width: 84, height: 84 }) }}
      title={t('healthProgram:programSummary.clinicCta')}
      subtitle={t('healthProgram:programSummary.clinicCtaSubtitle', {
        coachName: coach.firstName,
        coachSpecialty: coachSpecialty.toLowerCase(),
      })}
      onPress={() => {
        const properties = { name: 'program_summary_contact_coach' }
        trackProgramEvent({ name: 'button_clicked', properties })
        onOpen()
      }}
    />
  )
}
