import type { QuickActions } from './quickActions'

/** A page has no icon on a home screen. */
export const quickActions: QuickActions = { set: async () => {}, listen: () => () => {} }
