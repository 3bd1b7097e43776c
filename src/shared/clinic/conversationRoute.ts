import type { LoadScreen, RouteDefinition } from '@/shared/common-mobile/app/feature'
import type { HostRoutes } from './routes'

/**
 * A country's "MedicalConversation" route. Each conversation has a page of its own, so that another one, which a
 * notification or a redirection opens, never takes the place of what the member is writing.
 */
export const conversationRoute = (load: LoadScreen): RouteDefinition<HostRoutes['MedicalConversation']> => ({
  load,
  getId: ({ medicalConversationId, specialty, topic }) =>
    medicalConversationId ?? `new ${specialty} ${topic}`,
})
