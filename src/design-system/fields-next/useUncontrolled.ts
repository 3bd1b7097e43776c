import { useState } from 'react'

interface Options<Value, More extends unknown[]> {
  value?: Value
  defaultValue?: Value
  /** Where it starts without a `defaultValue`. */
  finalValue: Value
  onChange?: (value: Value, ...more: More) => void
}

/** The caller's value if there is one, else one that the control keeps. */
export function useUncontrolled<Value, More extends unknown[] = []>(options: Options<Value, More>) {
  const { value, defaultValue, finalValue, onChange } = options
  const [kept, setKept] = useState(defaultValue ?? finalValue)

  function change(next: Value, ...more: More) {
    if (value === undefined) setKept(next)
    onChange?.(next, ...more)
  }
  return [value === undefined ? kept : value, change] as const
}
