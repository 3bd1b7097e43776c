/** A text is at once its value and its label. */
export type SelectNextOption<Value extends string = string> =
  Value | { value: Value; label?: string; disabled?: boolean }

export interface Option<Value extends string = string> {
  value: Value
  label: string
  disabled: boolean
}

/**
 * Brings both forms to one shape, so that code using an option needs no type check: 'Ontario'
 * becomes the value 'Ontario' with the same label, not disabled.
 */
export function readOption<Value extends string>(option: SelectNextOption<Value>): Option<Value> {
  if (typeof option === 'string') return { value: option, label: option, disabled: false }
  return { value: option.value, label: option.label ?? '', disabled: option.disabled ?? false }
}
