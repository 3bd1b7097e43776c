import { createContext, use } from 'react'

/** A context that its readers can't do without, and the hook that reads it. Outside the context it throws `message`. */
export function neededContext<Value extends object>(message: string) {
  const Context = createContext<Value | null>(null)
  function useNeeded() {
    const value = use(Context)
    if (!value) throw new Error(message)
    return value
  }
  return [Context, useNeeded] as const
}
