/** The code between its two entries. As a route's parameter it would reach the screen history and monitoring. */
export const firstEntry: { firstCode?: string } = {}
