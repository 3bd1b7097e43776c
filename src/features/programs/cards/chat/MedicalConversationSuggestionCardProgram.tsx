import type { SuggestionCardProps } from '@/shared/clinic/messages/listProps'
import { readLink } from '@/shared/clinic/messages/readLink'
import type { ProgramStep } from '../../destinations'
import { HealthProgramMedicalChatCard } from './HealthProgramMedicalChatCard'
import { LinkedProgram } from './LinkedProgram'

interface Props extends Pick<SuggestionCardProps, 'suggestionMetadata'> {
  onOpen(step: ProgramStep): void
}

/** A programme that a professional recommends, under their message. */
export const MedicalConversationSuggestionCardProgram = ({ suggestionMetadata, onOpen }: Props) => (
  <LinkedProgram slug={readLink(suggestionMetadata).programSlug}>
    {(program) => <HealthProgramMedicalChatCard program={program} onOpen={onOpen} />}
  </LinkedProgram>
)
