/** Stands for functions in a route's parameters, which are plain data. */
export interface CallbacksKey<Callbacks> {
  /** Never there: it only tells the compiler what the key stands for. */
  readonly standsFor?: Callbacks
}

// An entry goes with its key, and so with the route that holds it.
const callbacks = new WeakMap<object, unknown>()

/** `navigation.navigate('Name', { callbacks: keepCallbacks({ onDone }) })` */
export function keepCallbacks<Callbacks>(kept: Callbacks): CallbacksKey<Callbacks> {
  const key = {}
  callbacks.set(key, kept)
  return key
}

/** None when the screen was opened without, such as by a link, whatever that carries. */
export const callbacksOf = <Callbacks>(key: CallbacksKey<Callbacks> | undefined) =>
  callbacks.get(key as object) as Callbacks | undefined
