// What company administrators' web pages write: the pages show the new state as soon as the caller goes on.
import type { QueryKey } from '@tanstack/react-query'
import { isRefusal, mutation, type Tools } from '../../core'
import { normalizeKey } from '../../core/cache/keys'
import type { IfLost } from '../../core/mutation'

/** A write refreshes everything, or what `keysOf` names, before the caller hears of it, unless it is refused. */
export const refreshingWrite = <Variables = void>(
  ifLost: IfLost,
  send: (variables: Variables, tools: Tools) => Promise<unknown>,
  keysOf: (variables: Variables) => QueryKey[] = () => [[]],
) =>
  mutation<Variables>({
    ifLost,
    async send(variables, tools) {
      const refresh = () => {
        for (const key of keysOf(variables))
          void tools.cache.invalidateQueries({ queryKey: normalizeKey(key) })
      }
      const answer = await send(variables, tools).catch((error: unknown) => {
        if (!isRefusal(error) && !tools.hasSessionEnded()) refresh()
        throw error
      })
      refresh()
      return answer
    },
  })
