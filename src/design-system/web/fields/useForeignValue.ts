import { useState } from 'react'

type Value = string | null | undefined

/**
 * For a field that reports a value made from its text, or none while the text makes none. Calls `follow` when the caller
 * gives another value than the field has just reported: following its own would wipe or rewrite what is being typed.
 */
export function useForeignValue(value: Value, defaultValue: Value, follow: (value: Value) => void) {
  const [known, setKnown] = useState({ value, defaultValue, reported: value })

  if (value !== known.value || defaultValue !== known.defaultValue) {
    const isOwnReport = value !== known.value && (value || undefined) === (known.reported || undefined)
    setKnown({ value, defaultValue, reported: value })
    if (!isOwnReport) follow(value || defaultValue)
  }
  return {
    noteReport: (reported: Value) => setKnown((before) => ({ ...before, reported })),
  }
}
