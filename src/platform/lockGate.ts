let isClosed = false
const listeners = new Set<() => void>()
let waiting = new Set<() => void>()

/** Closed while the app is locked. Whatever would open by itself asks here, and waits. */
export const lockGate = {
  isClosed: () => isClosed,

  setClosed(value: boolean) {
    if (value === isClosed) return
    isClosed = value
    for (const listener of listeners) listener()
    if (isClosed) return
    const actions = waiting
    waiting = new Set()
    for (const action of actions) action()
  },

  /** Returns the function that stops listening. */
  onChange(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },

  /** One function waits once, however often it is handed over. */
  whenOpen(action: () => void) {
    if (isClosed) waiting.add(action)
    else action()
  },

  /** Resolves at once, or when the member has unlocked the app. After a sign-out behind the lock it never does. */
  opened: () => new Promise<void>((resolve) => lockGate.whenOpen(resolve)),

  /** For a sign-out behind the lock: what waited there was the former member's. */
  forgetWaiting: () => waiting.clear(),
}
