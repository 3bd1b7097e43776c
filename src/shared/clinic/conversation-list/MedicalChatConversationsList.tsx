import { useMemo, useState, type ComponentType, type ReactElement, type ReactNode } from 'react'
import { useMedicalConversationsForListQuery } from '@/api-sdk/clinic/conversations'
import { MEDICAL_CHAT_CONVERSATIONS_LIST_STALE_TIME } from '@/api-sdk/clinic/keys'
import type { MedicalConversationData } from '@/api-sdk/clinic/records'
import { useNow } from '@/foundation/today'
import { SwipeableListView } from '@/shared/common-mobile/journal/SwipeableListView'
import { useRefetchOnFocus } from '@/shared/common-mobile/screens/useRefetchOnFocus'
import { useRefresh } from '@/shared/common-mobile/screens/useRefresh'
import { prettyRelativeDate } from '../dates'
import { getConversationSpecialtyName } from '../team/names'
import type { ConversationTarget } from '../routes'
import { useT } from '../typed'
import { ConversationRow } from './ConversationRow'
import { sortConversations } from './conversationRules'
import { ConversationsNotice } from './ConversationsNotice'
import { MedicalChatDeleteConversationBottomSheet } from './MedicalChatDeleteConversationBottomSheet'
import { UnsentNotice } from './UnsentNotice'

interface Props {
  /** What scrolls with the list: above it within its margins, and below it from edge to edge. */
  header?: ReactNode
  footer?: ReactElement
  /** Other queries that a pull fetches again. */
  refreshesToo?: { refetch(): Promise<unknown> }[]
  LoadingComponent: ComponentType
  renderEmpty(): ReactNode
  onOpen(conversation: ConversationTarget): void
  onErrorDeleted(error: unknown): void
}

/** All the member's conversations. It is the scroll view of a `Screen.Container`. */
export function MedicalChatConversationsList(props: Props) {
  const { header, footer, refreshesToo = [], LoadingComponent, renderEmpty, onOpen, onErrorDeleted } = props
  const t = useT()
  const now = useNow()
  const query = useMedicalConversationsForListQuery({ staleTime: MEDICAL_CHAT_CONVERSATIONS_LIST_STALE_TIME })
  useRefetchOnFocus(query)
  const conversations = useMemo(() => sortConversations(query.data), [query.data])
  const refresh = useRefresh('medical_conversations', [query, ...refreshesToo])
  const [idToDelete, setIdToDelete] = useState<string>()

  const nameDeletion = ({ specialty, lastMessageTime }: MedicalConversationData) =>
    t('medicalChat:conversationList.deleteLabel', {
      specialty: getConversationSpecialtyName(specialty, t),
      date: lastMessageTime ? prettyRelativeDate(lastMessageTime, now) : '',
    })

  return (
    <>
      <SwipeableListView
        {...refresh}
        data={conversations}
        renderItem={(conversation, uncover) => (
          <ConversationRow
            conversation={conversation}
            onPress={() => onOpen({ medicalConversationId: conversation.id })}
            onLongPress={uncover}
          />
        )}
        actionLabel={t('medicalChat:conversationList.delete')}
        nameAction={nameDeletion}
        onActionPress={({ id }) => setIdToDelete(id)}
        ListFooterComponent={footer}
        ListHeaderComponent={
          <>
            {header}
            <UnsentNotice onOpen={onOpen} />
            <ConversationsNotice query={query} />
            {query.isPending && <LoadingComponent />}
            {query.data?.length === 0 && !query.isIncomplete && renderEmpty()}
          </>
        }
      />
      <MedicalChatDeleteConversationBottomSheet
        medicalConversationToDeleteId={idToDelete}
        onClose={() => setIdToDelete(undefined)}
        onError={onErrorDeleted}
      />
    </>
  )
}
