import { useMedicalProfile } from '../conditions/useMedicalProfile'
import { toSummary } from '../destinations'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useProgramSurvey } from '../survey/useProgramSurvey'
import { useProgramTracking } from '../tracking/useProgramTracking'
import { useT } from '../typed'
import { PictureCover } from './covers'
import { InvitationCard } from './InvitationCard'
import type { ProgramCardProps } from './props'
import { useEnroll } from './useEnroll'

/** The clinic has prepared the programme, and it can begin. */
export function HealthProgramEnrollmentCard({
  program,
  shadow,
  onOpen,
}: ProgramCardProps<FullHealthProgram>) {
  const t = useT()
  const { member } = useMedicalProfile()
  const { trackProgramEvent } = useProgramTracking(program)
  const enroll = useEnroll(program)
  const { hasCompletedSurvey } = useProgramSurvey()
  const { enrollmentCardCover: cover, title: programTitle, tasks } = program
  return (
    <InvitationCard
      shadow={shadow}
      cover={cover && <PictureCover image={cover} height={160} />}
      title={t('healthProgram:enrollmentCard.title', { programTitle, firstName: member?.firstName })}
      // Before the survey, the days of all variants would count.
      subtitle={
        hasCompletedSurvey(program) && t('healthProgram:enrollmentCard.subtitle', { count: tasks.length })
      }
      ctaCopy={t('healthProgram:enrollmentCard.cta')}
      onPress={() => {
        const properties = { name: 'health_program_enrollment_enroll' }
        trackProgramEvent({ name: 'button_clicked', properties })
        void enroll()
        onOpen(toSummary(program, { hasJustEnrolled: true }))
      }}
    />
  )
}
