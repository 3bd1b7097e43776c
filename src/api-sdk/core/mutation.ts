import { useMutation, type QueryKey, type UseMutationOptions } from '@tanstack/react-query'
import { useRef } from 'react'
import { checkedData } from './cache/checks'
import { normalizeKey } from './cache/keys'
import { useApiSdk } from './CommonApiSdkProvider'
import { isLost, NetworkError, UnconfirmedError, type RequestError } from './errors'
import { sendAndCompare, type LastTry } from './sendAndCheck'
import { createTools, type Tools } from './tools'

export interface Edit {
  key: QueryKey
  /** Write the type on the parameter. It isn't called when nothing is cached, or only a saved copy that nobody has read. */
  to: (cached: never) => unknown
  /**
   * When the write fails: puts the former value back, or what the function makes of the value of that moment and
   * the former one. A list that several writes shorten at once needs the function.
   */
  restore?: true | ((now: never, before: never) => unknown)
}

/**
 * What a write means whose answer is lost (`isLost`): it may have been made all the same.
 * again: the same twice is the same once, so it is sent once more by itself.
 * settled: `send` asks the server what became of it, by `sendAndCheck`, `sendOrFind` or `deleteOnce`.
 * callerAsks: whoever sends it does, since only they can tell its record from others.
 * unknown: the server's records can't tell. It fails as an `UnconfirmedError`, and the member reads just that.
 */
export type IfLost = 'again' | 'settled' | 'callerAsks' | 'unknown'

/** For a write whose record has nothing to know it by. Name it after `send`, which gives `variables` their type. */
interface Comparison<Variables> {
  /** What the server lists of its kind: after a lost answer, only an entry that is new since the try counts. */
  compare: (variables: Variables, tools: Tools) => Promise<readonly unknown[]>
  /**
   * As long as its page is open, the same isn't sent again once it turns up there, however late. Not for papers: any
   * other that was added meanwhile would pass for the one that is missing.
   */
  remembers?: true
}

export interface MutationDeclaration<Variables, Result> {
  send: (variables: Variables, tools: Tools) => Promise<Result>
  /** What is found by comparing has no answer to give. */
  ifLost: IfLost | (undefined extends Result ? Comparison<Variables> : never)
  /**
   * What several writes set, one in the other's place, such as an address or a cart. Those of one name go one after the
   * other, so the last counts, however often an earlier one is sent again.
   */
  inTurn?: string
  /** Cached values that are rewritten before the request leaves. */
  edits?: (variables: Variables, tools: Tools) => Edit[]
  /** What is refreshed after success and failure alike: everything, or key prefixes (a tag is a prefix of one). */
  refresh?: 'all' | ((variables: Variables, tools: Tools, error: RequestError | null) => QueryKey[])
  /** The mutation completes only after the refresh. */
  waits?: true
  /** A caller's `onSettled` takes the place of the refresh. */
  yields?: true
}

/** The cache hands one context object to all the callbacks of a run. */
const runs = new WeakMap<object, { tools: Tools; undo: (() => void)[] }>()

/** Also for what is sent outside a mutation. */
export async function sendBy<Result>(ifLost: IfLost, send: () => Promise<Result>) {
  try {
    return await send()
  } catch (failure) {
    if (!isLost(failure) || ifLost === 'settled' || ifLost === 'callerAsks') throw failure
    if (ifLost === 'unknown') throw new UnconfirmedError()
    // Whoever has waited that long decides for themselves.
    if (failure instanceof NetworkError && failure.timedOut) throw failure
    return send()
  }
}

/** The hook of one write. The caller's `onError` and `onSettled` run after its own undo and refresh. */
export function mutation<Variables = void, Result = unknown>(
  declaration: MutationDeclaration<Variables, Result>,
) {
  const { send, ifLost, inTurn, edits, refresh, waits, yields } = declaration

  return function useWrite(
    options?: Omit<UseMutationOptions<Result, RequestError, Variables>, 'mutationFn' | 'onMutate' | 'scope'>,
  ) {
    const sdk = useApiSdk()
    const cache = sdk.queryClient
    const lastTry = useRef<LastTry>({})
    const runOf = (context: object) => {
      const run = runs.get(context) ?? { tools: createTools(sdk), undo: [] }
      runs.set(context, run)
      return run
    }

    return useMutation<Result, RequestError, Variables>({
      ...options,
      scope: inTurn ? { id: inTurn } : undefined,
      mutationFn: (variables, context) => {
        const { tools } = runOf(context)
        const make = () => send(variables, tools)
        if (typeof ifLost === 'string') return sendBy(ifLost, make)
        const readListed = () => ifLost.compare(variables, tools)
        const remembered = ifLost.remembers && lastTry.current
        const made = sendAndCompare(make, readListed, remembered, JSON.stringify(variables))
        return made as Promise<Result> // `ifLost` is only an object where `Result` may be undefined
      },
      onMutate: async (variables, context) => {
        const { tools, undo } = runOf(context)
        const wanted = edits?.(variables, tools) ?? []
        // An older answer that is still on its way would overwrite the edit.
        await Promise.all(wanted.map(({ key }) => cache.cancelQueries({ queryKey: key, exact: true })))
        for (const { key, to, restore } of wanted) {
          const before = checkedData(cache, key)
          if (before === undefined || tools.hasSessionEnded()) continue
          const after = cache.setQueryData(key, to(before as never))
          // What another write has already taken out is for that one to put back.
          if (restore && after !== before)
            undo.unshift(() =>
              cache.setQueryData(key, (now: unknown) =>
                typeof restore === 'function' ? restore(now as never, before as never) : before,
              ),
            )
        }
      },
      onError: (error, variables, result, context) => {
        const { tools, undo } = runOf(context)
        if (!tools.hasSessionEnded()) for (const putBack of undo) putBack()
        return options?.onError?.(error, variables, result, context)
      },
      onSettled: async (data, error, variables, result, context) => {
        const { tools } = runOf(context)
        if (!tools.hasSessionEnded() && !(yields && options?.onSettled)) {
          const keys = refresh === 'all' ? [[]] : (refresh?.(variables, tools, error) ?? [])
          const refreshed = Promise.all(
            keys.map((key) => cache.invalidateQueries({ queryKey: normalizeKey(key) })),
          )
          if (waits) await refreshed
        }
        await options?.onSettled?.(data, error, variables, result, context)
      },
    })
  }
}
