import { assistant } from '../assistant/feature'
import { chatAttachments } from '../attachments/feature'
import { conversation } from '../conversation/feature'
import { conversationList } from '../conversation-list/feature'
import { chatMessages } from '../messages/feature'
import { conversationRating } from '../rating/feature'

/** What a country with the medical chat mounts beside `clinicFeatures`. */
export const chatFeatures = [
  conversation,
  chatMessages,
  chatAttachments,
  assistant,
  conversationRating,
  conversationList,
] as const
