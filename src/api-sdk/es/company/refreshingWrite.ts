// What company administrators' web pages write: the pages show the new state as soon as the caller goes on.
import type { QueryKey } from '@tanstack/react-query'
import { mutation, type Tools } from '../../core'
import { normalizeKey } from '../../core/cache/keys'

/** A write that succeeds refreshes everything, or what `keysOf` names, before the caller's `onSuccess`. */
export const refreshingWrite = <Variables = void>(
  send: (variables: Variables, tools: Tools) => Promise<unknown>,
  keysOf: (variables: Variables) => QueryKey[] = () => [[]],
) =>
  mutation<Variables>({
    async send(variables, tools) {
      const answer = await send(variables, tools)
      for (const key of keysOf(variables)) void tools.cache.invalidateQueries({ queryKey: normalizeKey(key) })
      return answer
    },
  })
