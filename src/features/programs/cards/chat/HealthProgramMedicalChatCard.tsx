import { toPresentation } from '../../destinations'
import { useProgramStatus } from '../../program/useProgramStatus'
import { useProgramTracking } from '../../tracking/useProgramTracking'
import { useT } from '../../typed'
import { StartCover } from '../covers'
import { InvitationCard } from '../InvitationCard'
import { PersonalizedText } from '../PersonalizedText'
import type { ProgramProps } from '../props'

/** Leads to a programme's presentation, as long as the member hasn't begun it. */
export function HealthProgramMedicalChatCard({ program, onOpen }: ProgramProps) {
  const t = useT()
  const { trackProgramEvent } = useProgramTracking(program)
  const isStarted = useProgramStatus().getProgramStatus(program) !== 'not-started'
  const { startCardTitle: title, startCardSubtitle: subtitle } = program
  return (
    <InvitationCard
      shadow="none"
      cover={<StartCover program={program} />}
      title={<PersonalizedText program={program}>{title}</PersonalizedText>}
      subtitle={subtitle && <PersonalizedText program={program}>{subtitle}</PersonalizedText>}
      isQuiet
      isDisabled={isStarted}
      ctaCopy={t(`healthProgram:programMedicalChatCard.${isStarted ? 'disabled' : 'cta'}`)}
      onPress={() => {
        const properties = { name: 'health_program_medical_chat' }
        trackProgramEvent({ name: 'button_clicked', properties })
        onOpen(toPresentation(program))
      }}
    />
  )
}
