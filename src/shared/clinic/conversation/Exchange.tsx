import { useRef, useState, type ReactNode, type RefObject } from 'react'
import { View } from 'react-native'
import { Text } from '@/design-system'
import { moveFocus } from '@/platform/focus'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { ContinueWithNuoButtons } from '../assistant/ContinueWithNuoButtons'
import { toMessagesForAi, useEncryptMessagesForAi } from '../assistant/encryptForAi'
import { isByNuo } from '../assistant/nuo'
import { isClosedUnanswered } from '../conversation-list/conversationRules'
import type { ChatMessage } from '../messages/ChatMessage'
import { MedicalChatQuestionChatList } from '../messages/MedicalChatQuestionChatList'
import { useT } from '../typed'
import type { ConversationHost } from './ConversationHost'
import { markOf } from './outbox'
import { hasActions, MedicalChatMessageActionBottomSheet } from './sheets/MedicalChatMessageActionBottomSheet'
import type { LoadedConversation } from './useConversation'

interface Props {
  loaded: LoadedConversation
  host: ConversationHost
  intro: ReactNode
  typingRemoteUserId?: string
  /** What the member is typing. */
  unsentRef: RefObject<string>
  onRetry(message: ChatMessage): void
}

/** What the server holds last, unless anything follows it, even a message that is still on its way. */
function newestOf({ conversation, messages }: LoadedConversation) {
  const newest = conversation?.medicalConversationParts.at(-1)
  return newest?.id === messages[0]?._id ? newest : undefined
}

/** The messages, and what a press on each of them does. */
export function Exchange({ loaded, host, intro, typingRemoteUserId, unsentRef, onRetry }: Props) {
  const t = useT()
  const { conversation, storedMessages = [], localeForConversation } = loaded
  const newest = newestOf(loaded)
  // Any word of the assistant may be its question whether to go on or to wait for a doctor.
  const isNuoAsking = newest && isByNuo(newest)
  const encryptMessagesForAi = useEncryptMessagesForAi()
  const [chosen, setChosen] = useState<ChatMessage>()
  // The server gives a message with a file an id of its own, and only that one deletes it.
  const stored = chosen?.file && storedMessages.find((one) => markOf(one) === markOf(chosen))
  // It outlasts the assistant's buttons, and keeps the keyboard's place when they go.
  const end = useRef<View>(null)

  function press(message: ChatMessage) {
    if (message.error) onRetry(message)
    else if (hasActions(message)) setChosen(message)
  }

  function rate(rating: number, medicalConversationPartId: string) {
    if (!conversation) return
    const { id: medicalConversationId, specialty } = conversation
    host.onRate({ medicalConversationId, medicalConversationPartId, rating, specialty })
  }

  async function getEncryptedMessagesForAi(continueWithNuo: boolean) {
    if (!(await host.mayWrite({ isFirst: false }))) return undefined
    const messages = encryptMessagesForAi(toMessagesForAi(storedMessages))
    // Whoever would rather have a doctor gets one also while the assistant's key can't be loaded.
    return continueWithNuo ? messages : messages.catch(() => [])
  }

  const footer = (
    <View ref={end} tabIndex={-1} style={{ outlineStyle: 'solid', outlineWidth: 0 }}>
      {conversation && host.isDoctorAIEnabled && isNuoAsking && (
        <ContinueWithNuoButtons
          medicalConversationId={conversation.id}
          getEncryptedMessagesForAi={getEncryptedMessagesForAi}
          localeForConversation={localeForConversation}
          unsentRef={unsentRef}
          onChosen={() => moveFocus(end.current)}
        />
      )}
      {conversation && newest && isClosedUnanswered(conversation) && (
        <Text color="grey700" textAlign="center" sx={{ padding: '$px16' }}>
          {t('medicalChat:conversation.closedUnanswered')}
        </Text>
      )}
      {(loaded.isIncomplete || loaded.hasLoadFailed) && (
        <IncompleteNotice
          message={loaded.hasLoadFailed ? t('medicalChat:conversation.outdated') : undefined}
          onRetry={loaded.reload}
        />
      )}
    </View>
  )

  return (
    <>
      <MedicalChatQuestionChatList
        messages={loaded.messages}
        clinicUserId={loaded.clinicUser?.id}
        medicalAdmins={loaded.medicalAdmins}
        localeForConversation={localeForConversation}
        typingRemoteUserId={typingRemoteUserId}
        availableSuggestionCards={host.availableSuggestionCards}
        header={intro}
        footer={footer}
        onPressMessage={press}
        onSurveyChoiceClick={rate}
        onPressOpenedRedirection={host.onPressOpenedRedirection}
        onOpenProfile={host.onOpenProfile}
        onOpenNuo={() => host.onOpenNuo(localeForConversation)}
      />
      <MedicalChatMessageActionBottomSheet message={stored ?? chosen} onClose={() => setChosen(undefined)} />
    </>
  )
}
