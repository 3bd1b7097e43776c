let isClosed = false
const listeners = new Set<() => void>()

/** Closed while the app is locked. Whatever would open by itself asks here, and waits. */
export const lockGate = {
  isClosed: () => isClosed,

  setClosed(value: boolean) {
    if (value === isClosed) return
    isClosed = value
    for (const listener of listeners) listener()
  },

  /** Returns the function that stops listening. */
  onChange(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },

  whenOpen(action: () => void) {
    if (!isClosed) return action()
    const stop = lockGate.onChange(() => {
      stop()
      action()
    })
  },
}
