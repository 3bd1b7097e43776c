import type { SuggestionCardProps } from '@/shared/clinic/messages/listProps'
import { readLink } from '@/shared/clinic/messages/readLink'
import { toPresentation, type ProgramStep } from '../../destinations'
import { useProgramStatus } from '../../program/useProgramStatus'
import { HealthProgramEnrollmentCard } from '../HealthProgramEnrollmentCard'
import { LinkedProgram } from './LinkedProgram'

interface Props extends Pick<SuggestionCardProps, 'suggestionMetadata'> {
  onOpen(step: ProgramStep): void
}

/** A programme that a professional has prepared for the member, under their message. */
export function MedicalConversationSuggestionCardProgramEnrollment({ suggestionMetadata, onOpen }: Props) {
  const { program: slug, space } = readLink(suggestionMetadata)
  const { getProgramStatus } = useProgramStatus()
  return (
    <LinkedProgram slug={slug ?? space}>
      {(program) => (
        <HealthProgramEnrollmentCard
          program={program}
          shadow="none"
          // The link may also name a programme that nobody has prepared, or that lacks the member's consent.
          onOpen={(step) =>
            onOpen(
              ['not-started', 'paused'].includes(getProgramStatus(program)) ? toPresentation(program) : step,
            )
          }
        />
      )}
    </LinkedProgram>
  )
}
