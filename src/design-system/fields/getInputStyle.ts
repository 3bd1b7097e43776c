import type { ReactNode } from 'react'

export interface InputState {
  error?: ReactNode
  disabled?: boolean
  readOnly?: boolean
}

const looks = {
  default: { color: 'grey800', borderColor: 'grey200', placeholderColor: 'grey500' },
  disabled: { color: 'grey600', borderColor: 'grey100', placeholderColor: 'grey400' },
  error: { color: 'grey800', borderColor: 'negative300', placeholderColor: 'grey500' },
} as const

export function getInputStyle({ error, disabled, readOnly }: InputState) {
  if (disabled) return looks.disabled
  return error && !readOnly ? looks.error : looks.default
}
