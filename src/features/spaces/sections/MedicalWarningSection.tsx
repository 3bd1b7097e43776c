import type { HealthSpace } from '@/api-sdk/content/spaces'
import { Text } from '@/design-system'
import { Section } from '@/features/programs/cards/Section'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useSpacesContext } from '../SpacesContext'
import { useTrackContent } from '../trackContent'

export function MedicalWarningSection({ space }: { space: HealthSpace }) {
  const track = useTrackContent(space)
  const { startClinicConversation } = useSpacesContext().actions

  function ask() {
    track('n/a', 'medical_warning_link')
    startClinicConversation({ specialty: space.medicalWarningConversationSpecialty ?? undefined })
  }

  return (
    <Section>
      <Text color="grey700">
        {space.medicalWarningMessage} <InlineLink onPress={ask}>{space.medicalWarningLink}</InlineLink>
      </Text>
    </Section>
  )
}
