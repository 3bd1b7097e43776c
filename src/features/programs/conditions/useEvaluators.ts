import { delay } from '@/foundation/delay'
import { Logger } from '@/foundation/logger'
import { useLoaded } from '@/foundation/useLoaded'

export type Evaluators = typeof import('./evaluators')

const LONGEST_WAIT_MS = 60_000

let known: Evaluators | undefined
let loading: Promise<Evaluators> | undefined

/** It tries until it has them: a failure would take down whatever shows a programme, such as the whole health tab. */
async function load(): Promise<Evaluators> {
  for (let wait = 1000; ; wait = Math.min(wait * 2, LONGEST_WAIT_MS)) {
    try {
      return (known = await import('./evaluators'))
    } catch (error) {
      Logger.warn('Could not load the evaluators', { error })
      await delay(wait)
    }
  }
}

/** Evaluates conditions and templates at once. Nothing while it loads: whoever needs it counts as loading too. */
export const useEvaluators = () => useLoaded(() => (loading ??= load()), known)
