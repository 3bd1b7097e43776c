import { generateStringIdentifier } from '@/foundation/identifiers'
import { speakNow } from '@/platform/speaksNow'

/** Stands for functions in a route's parameters, which are plain data. */
export interface CallbacksKey<Callbacks> {
  /** Never there: it only tells the compiler what the key stands for. */
  readonly standsFor?: Callbacks
  /** For the `getId` of a page that serves one caller: another caller must not be led back to it. */
  readonly id?: string
}

// An entry goes with its key, and so with the route that holds it.
const callbacks = new WeakMap<object, unknown>()

/** `navigation.navigate('Name', { callbacks: keepCallbacks({ onDone }) })` */
export function keepCallbacks<Callbacks>(kept: Callbacks): CallbacksKey<Callbacks> {
  const key = { id: generateStringIdentifier() }
  callbacks.set(key, kept)
  return key
}

type Functions = Record<string, (...args: never[]) => unknown>

/**
 * None when the screen was opened without, such as by a link, whatever that carries. The opener lies below while it is
 * called, and may lead on from there all the same; after a request only if the `caller` is still in front.
 */
export function callbacksOf<Callbacks>(
  key: CallbacksKey<Callbacks> | undefined,
  caller?: { isFocused(): boolean },
) {
  const kept = callbacks.get(key as object) as Functions | undefined
  if (!kept) return undefined
  const called = Object.entries(kept).map(([name, call]) => [
    name,
    call &&
      ((...args: never[]) => (caller && !caller.isFocused() ? call(...args) : speakNow(() => call(...args)))),
  ])
  return Object.fromEntries(called) as Callbacks
}
