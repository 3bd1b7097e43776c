import type { MedicalConversationData } from '@/api-sdk/clinic/records'
import { Card } from '@/design-system'
import { ConversationRow } from '@/shared/clinic/conversation-list/ConversationRow'

interface Props {
  medicalConversation: MedicalConversationData
  numberOfLinesForBody?: number
  onPress(): void
}

export const MedicalConversationCard = ({ medicalConversation, numberOfLinesForBody, onPress }: Props) => (
  <Card paddingVertical={4}>
    <ConversationRow
      conversation={medicalConversation}
      previewLines={numberOfLinesForBody}
      onPress={onPress}
    />
  </Card>
)
