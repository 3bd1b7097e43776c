import { useMemo, useState } from 'react'
import { useMedicalConversationsForListQuery } from '@/api-sdk/clinic/conversations'
import { MEDICAL_CHAT_CONVERSATIONS_LIST_STALE_TIME } from '@/api-sdk/clinic/keys'
import type { MedicalConversationData } from '@/api-sdk/clinic/records'
import type { HealthSpace } from '@/api-sdk/content/spaces'
import { Box, Screen, screenHorizontalPadding, VStack } from '@/design-system'
import { MedicalConversationCard } from '@/features/programs/cards/MedicalConversationCard'
import { Section } from '@/features/programs/cards/Section'
import { Logger } from '@/foundation/logger'
import { useNow } from '@/foundation/today'
import { ConversationsNotice } from '@/shared/clinic/conversation-list/ConversationsNotice'
import { MedicalChatDeleteConversationBottomSheet } from '@/shared/clinic/conversation-list/MedicalChatDeleteConversationBottomSheet'
import { prettyRelativeDate } from '@/shared/clinic/dates'
import { getConversationSpecialtyName } from '@/shared/clinic/team/names'
import { useT as useClinicT } from '@/shared/clinic/typed'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { SwipeRow } from '@/shared/common-mobile/journal/SwipeRow'
import { useSpacesContext } from '../SpacesContext'
import { useTrackContent } from '../trackContent'
import { useT } from '../typed'
import { openConversationsOf } from './openConversations'

/** The member's open conversations on the space's subjects. */
export function ConversationsSection({ space }: { space: HealthSpace }) {
  const t = useT()
  const clinicT = useClinicT()
  const now = useNow()
  const track = useTrackContent(space)
  const { goToMedicalConversation } = useSpacesContext().actions
  const query = useMedicalConversationsForListQuery({ staleTime: MEDICAL_CHAT_CONVERSATIONS_LIST_STALE_TIME })
  const conversations = useMemo(() => openConversationsOf(space, query.data), [space, query.data])
  const [idToDelete, setIdToDelete] = useState<string>()
  const isAllThere = !query.isError && !query.isIncomplete

  function open(conversation: MedicalConversationData) {
    track(conversation.id, 'medical_conversation')
    goToMedicalConversation(conversation)
  }

  function reportFailure(error: unknown) {
    Logger.warn('Failed to delete medical conversation', { error })
    tellFailure(error, t('spaces:space.conversations.deletion.failed'))
  }

  const nameDeletion = ({ specialty, lastMessageTime }: MedicalConversationData) =>
    clinicT('medicalChat:conversationList.deleteLabel', {
      specialty: getConversationSpecialtyName(specialty, clinicT),
      date: lastMessageTime ? prettyRelativeDate(lastMessageTime, now) : '',
    })

  return (
    <>
      {(conversations.length > 0 || !isAllThere) && (
        <Section title={t('spaces:space.conversations.title')}>
          <ConversationsNotice query={query} />
          <Screen.Wrapper unwrap>
            <VStack gap="$px8">
              {conversations.map((conversation) => (
                <SwipeRow
                  key={conversation.id}
                  isDestructive
                  icon="Trash"
                  label={clinicT('medicalChat:conversationList.delete')}
                  aria-label={nameDeletion(conversation)}
                  onAction={(close) => {
                    close()
                    setIdToDelete(conversation.id)
                  }}
                >
                  {() => (
                    <Box sx={{ paddingHorizontal: screenHorizontalPadding }}>
                      <MedicalConversationCard
                        medicalConversation={conversation}
                        onPress={() => open(conversation)}
                      />
                    </Box>
                  )}
                </SwipeRow>
              ))}
            </VStack>
          </Screen.Wrapper>
        </Section>
      )}
      {/* It outlives the last row, to slide away. */}
      <MedicalChatDeleteConversationBottomSheet
        medicalConversationToDeleteId={idToDelete}
        onClose={() => setIdToDelete(undefined)}
        onError={reportFailure}
      />
    </>
  )
}
