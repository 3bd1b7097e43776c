/*
 * Draws one message and the cards that hang below it. The sender picks the layout: the member's
 * text sits at the right with its files above, the assistant's at the left behind a column for the
 * avatar. The navigation, chat and call-back cards each depend on a field of their own, so one
 * message may show several. Redrawing rests on memo's shallow comparison, so a changed message
 * must arrive as a new object, as Contact makes it.
 */
import { memo, type ReactNode } from 'react'
import { Avatar, Box, gradientStyle, HStack } from '@/design-system'
import type { AutomatedAnswerMessage } from '../conversation/messages'
import { AutomatedAnswerText } from './AutomatedAnswerText'
import { CallbackCTA } from './CallbackCTA'
import { ChatCTA } from './ChatCTA'
import { DocumentDisplay } from './DocumentDisplay'
import { NavigationCard } from './NavigationCard'
import { tileOf } from './tiles'

/**
 * Below adds GAP to it, so cards start at 32 + 8 = 40, flush with the left edge of the assistant's
 * bubble.
 */
const AVATAR_WIDTH = 32
const GAP = 8
/** What a bubble leaves free on the side that isn't its own. */
const FREE_WIDTH = 60

const botGround = gradientStyle('linear-gradient(135deg, #FFF8E8, #FFF3FC)')

const shape = { borderRadius: '$px16', paddingVertical: '$px8', paddingHorizontal: '$px12' } as const

const MemberBubble = ({ message }: { message: AutomatedAnswerMessage }) => {
  // Without files the list is empty and no row is drawn, so no gap opens above the text.
  const { files = [] } = message
  return (
    <Box sx={{ alignItems: 'flex-end', gap: '$px4', paddingLeft: FREE_WIDTH }}>
      {files.length > 0 && (
        <HStack gap="$px4" sx={{ flexWrap: 'wrap', justifyContent: 'flex-end' }}>
          {files.map((file, index) => (
            // Two files may share one address.
            <DocumentDisplay
              key={`${index} ${file.fileUri}`}
              file={file}
              style={tileOf(index, files.length)}
            />
          ))}
        </HStack>
      )}
      <Box sx={{ ...shape, maxWidth: '100%', backgroundColor: 'action500' }}>
        <AutomatedAnswerText message={message} />
      </Box>
    </Box>
  )
}

/**
 * The avatar's column keeps its width when the face is left out, so the bubbles of one run share a
 * left edge. Shrinking lets a long text wrap before the free space on the right.
 */
const BotBubble = ({ message, showAvatar }: { message: AutomatedAnswerMessage; showAvatar: boolean }) => (
  <HStack gap={GAP} sx={{ alignItems: 'flex-end', paddingRight: FREE_WIDTH }}>
    <Box sx={{ width: AVATAR_WIDTH }}>
      {showAvatar && <Avatar tumbit="happy" backgroundColor="positive100" size="size32" />}
    </Box>
    <Box sx={{ ...shape, flexShrink: 1, backgroundColor: '#FFF8E8' }} style={botGround}>
      <AutomatedAnswerText message={message} />
    </Box>
  </HStack>
)

const Below = ({ children }: { children: ReactNode }) => (
  <Box sx={{ paddingLeft: AVATAR_WIDTH + GAP, paddingRight: AVATAR_WIDTH, marginVertical: '$px8' }}>
    {children}
  </Box>
)

interface Props {
  message: AutomatedAnswerMessage
  /**
   * Sets the room above: $px12 where a run starts, $px4 within it.
   */
  startsRun: boolean
  showAvatar: boolean
}

/** While an answer grows, only its own bubble is drawn again. */
export const ChatBubble = memo(function ChatBubble({ message, startsRun, showAvatar }: Props) {
  const { isFromMember, navigationInfo, hasChatCTA, hasCallbackCTA } = message
  return (
    <Box sx={{ marginTop: startsRun ? '$px12' : '$px4' }}>
      {isFromMember ? <MemberBubble message={message} /> : <BotBubble {...{ message, showAvatar }} />}
      {navigationInfo && (
        <Below>
          <NavigationCard navInfo={navigationInfo} />
        </Below>
      )}
      {hasChatCTA && (
        <Below>
          <ChatCTA />
        </Below>
      )}
      {hasCallbackCTA && (
        <Below>
          <CallbackCTA />
        </Below>
      )}
    </Box>
  )
})
