import { startTransition, useMemo, useState, type ReactNode } from 'react'
import { Platform, View, type ViewStyle } from 'react-native'
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { Box, Loader } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { ChatScroll } from '@/shared/common-mobile/chat/ChatScroll'
import { Announcer } from './Announcer'
import type { ChatMessage } from './ChatMessage'
import type { MessageActions, SuggestionCards } from './listProps'
import { MessageRow } from './MessageRow'
import { toRows } from './rows'
import { TypingIndicator, useTypingAuthor } from './TypingIndicator'

interface Props extends MessageActions {
  /** Newest first. */
  messages: ChatMessage[]
  clinicUserId?: string
  medicalAdmins?: MedicalAdmin[]
  localeForConversation: string
  typingRemoteUserId?: string | null
  availableSuggestionCards?: SuggestionCards
  /** Above the oldest message. */
  header?: ReactNode
  /** Below the newest one. */
  footer?: ReactNode
}

const FIRST_ROWS = 40
/** Few enough to be added within a frame. */
const MORE_ROWS = 6
/** A browser would otherwise go through every earlier row at each key that is typed. */
const paintedInViewOnly = Platform.select({
  web: { contentVisibility: 'auto', containIntrinsicSize: 'auto 80px' } as ViewStyle,
})

/** The same functions at every render, so that a row is drawn again only when its message changes. */
function useSteadyActions(actions: MessageActions) {
  const latest = useLatest(actions)
  const opensRedirections = Boolean(actions.onPressOpenedRedirection)
  return useMemo(
    (): MessageActions => ({
      onPressMessage: (message) => latest.current.onPressMessage(message),
      onSurveyChoiceClick: (rating, partId) => latest.current.onSurveyChoiceClick(rating, partId),
      onPressOpenedRedirection: opensRedirections
        ? (id) => latest.current.onPressOpenedRedirection?.(id)
        : undefined,
      onOpenProfile: (id) => latest.current.onOpenProfile?.(id),
      onOpenNuo: () => latest.current.onOpenNuo(),
    }),
    [latest, opensRedirections],
  )
}

/**
 * Draws the newest messages, and earlier ones as the member scrolls up. It is no inverted list, which screen
 * readers and the keyboard would go through backwards.
 */
export function MedicalChatQuestionChatList(props: Props) {
  const { messages, clinicUserId, medicalAdmins, availableSuggestionCards, header, footer } = props
  const actions = useSteadyActions(props)
  const typist = useTypingAuthor(props.typingRemoteUserId, messages)
  const rows = useMemo(() => toRows(messages, clinicUserId), [messages, clinicUserId])
  const [count, setCount] = useState(FIRST_ROWS)
  const hasEarlier = rows.length > count
  const hasProfile = (id: string) =>
    Boolean(props.onOpenProfile && medicalAdmins?.some((admin) => admin.id === id))

  return (
    <Box sx={{ flex: 1 }}>
      <ChatScroll
        sendingId={messages[0]?.pending ? messages[0]._id : undefined}
        onNearStart={() => hasEarlier && startTransition(() => setCount(count + MORE_ROWS))}
      >
        <Box collapsable={false}>{hasEarlier ? <Loader size="sm" sx={{ padding: '$px16' }} /> : header}</Box>
        {rows.slice(-count).map((row, index, drawn) => (
          <View key={row.message._id} style={index < drawn.length - FIRST_ROWS && paintedInViewOnly}>
            <MessageRow
              row={row}
              actions={actions}
              hasProfile={hasProfile(row.message.user._id)}
              drawCard={availableSuggestionCards?.[row.message.suggestionType ?? '']}
              localeForConversation={props.localeForConversation}
            />
          </View>
        ))}
        <Box sx={{ paddingHorizontal: '$px16', paddingBottom: '$px16' }}>
          {typist && (
            <TypingIndicator author={typist} actions={actions} hasProfile={hasProfile(typist._id)} />
          )}
          {footer}
        </Box>
      </ChatScroll>
      <Announcer newest={rows.at(-1)} typist={typist} />
    </Box>
  )
}
