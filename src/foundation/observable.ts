/** A record that plain code reads at the moment of acting and that `useSyncExternalStore` can follow. */
export function observable<State>(state: State) {
  const listeners = new Set<(state: State) => void>()
  return {
    get: () => state,
    set(next: State) {
      state = next
      for (const listener of listeners) listener(state)
    },
    subscribe(listener: (state: State) => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
  }
}
