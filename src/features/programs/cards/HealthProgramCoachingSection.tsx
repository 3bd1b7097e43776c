import { ServiceButton, VStack } from '@/design-system'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { toCoach } from '../destinations'
import { useAssignedCoach } from '../program/useAssignedCoach'
import { useFormatProgramString } from '../program/useFormatProgramString'
import { useProgramConversations } from '../program/useProgramConversations'
import { useProgramTracking } from '../tracking/useProgramTracking'
import { useT } from '../typed'
import { HealthProgramCoachAvatar } from './HealthProgramCoachAvatar'
import { MedicalConversationCard } from './MedicalConversationCard'
import type { ProgramProps } from './props'
import { Section } from './Section'

/** What the member and their coach have written, or the way to a first message. */
export function HealthProgramCoachingSection({ program, onOpen }: ProgramProps) {
  const t = useT()
  const format = useFormatProgramString(program)
  const { trackProgramEvent } = useProgramTracking(program)
  const conversations = useProgramConversations(program)
  const coach = useAssignedCoach(program)
  const { coachCardTitle, coachCardSubtitle } = program

  function open(properties: { name: string; content?: string }) {
    trackProgramEvent({ name: 'button_clicked', properties })
    onOpen(toCoach(program, properties.content))
  }

  if (conversations.data?.length)
    return (
      <Section title={t('healthProgram:spaceHome.section.coaching')}>
        <VStack gap="$px8">
          {conversations.data.map((conversation) => (
            <MedicalConversationCard
              key={conversation.id}
              medicalConversation={conversation}
              numberOfLinesForBody={2}
              onPress={() =>
                open({ name: 'coaching_section_existing_clinic_conversation', content: conversation.id })
              }
            />
          ))}
        </VStack>
      </Section>
    )
  if (!coach || !coachCardTitle) return null
  return (
    <Section title={t('healthProgram:spaceHome.section.coaching')}>
      {conversations.data ? (
        <ServiceButton
          avatarSize="size48"
          customVisual={<HealthProgramCoachAvatar coach={coach} size="size48" />}
          title={format(coachCardTitle)}
          subtitle={coachCardSubtitle}
          onPress={() => open({ name: 'coaching_section_new_clinic_conversation' })}
        />
      ) : (
        <PendingSection queries={[conversations]} />
      )}
    </Section>
  )
}
