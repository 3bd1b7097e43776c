import type { AutomatedAnswerMessage } from '../conversation/messages'
import { ChatBubble } from './ChatBubble'

/** The bubbles of one side that follow each other stand close, and the last of the assistant's has its face. */
export const ChatBubbles = ({ messages }: { messages: readonly AutomatedAnswerMessage[] }) =>
  messages.map((message, index) => {
    const isSameSide = (other?: AutomatedAnswerMessage) => other?.isFromMember === message.isFromMember
    return (
      <ChatBubble
        key={index}
        message={message}
        startsRun={!isSameSide(messages[index - 1])}
        showAvatar={!isSameSide(messages[index + 1])}
      />
    )
  })
