import type { Attempt } from './attempts'

/** Not in the store: after a restart, an entry that says "uploading" has no request any more. */
const running = new Set<string>()

/** From the start of its request to the end of the check that follows a failure. */
export const isRunning = ({ id }: Pick<Attempt, 'id'>) => running.has(id)

/** Gives the function that ends it. */
export function markAsRunning({ id }: Attempt) {
  running.add(id)
  return () => running.delete(id)
}
