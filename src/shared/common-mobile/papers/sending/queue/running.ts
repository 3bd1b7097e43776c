import type { RequestError } from '@/api-sdk/core'
import type { Attempt } from './attempts'

export interface Ending {
  error: RequestError | null
  answer?: unknown
}

/** Not in the store: after a restart, an entry that says "uploading" has no request any more. */
const running = new Map<string, Promise<Ending>>()

/** From the member's press to the end of the check that follows a failure. */
export const isRunning = ({ id }: Pick<Attempt, 'id'>) => running.has(id)

export const endingOf = ({ id }: Pick<Attempt, 'id'>) => running.get(id)

/** The attempt counts as running before `work` begins, since each of its steps redraws what shows it. */
export function run({ id }: Attempt, work: () => Promise<unknown>) {
  const ending = Promise.resolve()
    .then(work)
    .then<Ending, Ending>(
      (answer) => ({ answer, error: null }),
      (error: RequestError) => ({ error }),
    )
    .finally(() => running.delete(id))
  running.set(id, ending)
  return ending
}
