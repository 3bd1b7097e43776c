import type { MedicalConversationData } from '@/api-sdk/clinic/records'
import { Card, Text } from '@/design-system'
import { ConversationRow } from '@/shared/clinic/conversation-list/ConversationRow'
import { useOpen, useT } from '../../../../typed'

/** The conversation that the member already has on the matter. */
export function OpenTalk({ talk }: { talk: MedicalConversationData }) {
  const t = useT()
  const open = useOpen()
  return (
    <>
      <Text color="grey800">{t('app:lifestyleScreeningActionPlanScreen.openTalk')}</Text>
      <Card paddingVertical={4}>
        <ConversationRow
          conversation={talk}
          onPress={open('MedicalConversation', { medicalConversationId: talk.id })}
        />
      </Card>
    </>
  )
}
