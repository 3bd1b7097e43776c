import { useEffect, useState } from 'react'

/** The value. Once it is empty or false, still the last one, for as long as that takes to leave the screen. */
export function useLingering<Value extends string | boolean>(value: Value, milliseconds: number) {
  const [kept, setKept] = useState(value)
  if (value && value !== kept) setKept(value)
  useEffect(() => {
    if (value || !kept) return
    const timer = setTimeout(() => setKept(value), milliseconds)
    return () => clearTimeout(timer)
  }, [value, kept, milliseconds])
  return kept
}
