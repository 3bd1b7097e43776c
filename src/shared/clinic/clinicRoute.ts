import type { LoadScreen, RouteDefinition } from '@/shared/common-mobile/app/feature'

/**
 * A country's "Clinic" route. Each way in gets a stack of its own: a profile can start a conversation, and that
 * conversation would be closed if its avatars and its rating card returned to the stack below it.
 */
export const clinicRoute = (load: LoadScreen): RouteDefinition => ({
  load,
  getId: (opening) => JSON.stringify(opening),
})
