import type { LoadScreen, RouteDefinition } from '@/shared/common-mobile/app/feature'
import type { ConversationTarget, HostRoutes } from './routes'

/** Names a conversation or, before there is one, what it is to be about. */
export const subjectOf = ({ medicalConversationId, specialty, topic }: ConversationTarget) =>
  medicalConversationId ?? `new ${specialty} ${topic}`

/**
 * A country's "MedicalConversation" route. Each conversation has a page of its own, so that another one, which a
 * notification or a redirection opens, never takes the place of what the member is writing.
 */
export const conversationRoute = (load: LoadScreen): RouteDefinition<HostRoutes['MedicalConversation']> => ({
  load,
  getId: subjectOf,
})
