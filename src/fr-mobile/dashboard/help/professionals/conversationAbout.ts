import type { FrRoutes } from '../../../typed'
import type { FrTriageItem } from './topics'

/** A new conversation opens on the topic's goals, or else on the paragraph, if there is one. */
export function conversationAbout(
  { specialty, topic, suggestedGoals, visual, title }: FrTriageItem,
  paragraph: string | undefined,
  defaultMessage?: string,
): FrRoutes['MedicalConversation'] {
  const conversation = { specialty, topic, defaultMessage }
  if (suggestedGoals?.length) return { ...conversation, suggestedGoals }
  return paragraph
    ? { ...conversation, customIntro: { visual, title, content: { paragraph } } }
    : conversation
}
