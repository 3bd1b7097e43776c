import type { KeyboardEvent } from 'react'

// What react-native-web understands and React Native's types leave out. Phones ignore these.
declare module 'react-native' {
  interface AccessibilityProps {
    'aria-activedescendant'?: string
    'aria-atomic'?: boolean
    'aria-autocomplete'?: 'none' | 'list'
    'aria-controls'?: string
    'aria-current'?: boolean | 'page' | 'step'
    'aria-describedby'?: string
    'aria-haspopup'?: boolean | 'dialog' | 'listbox' | 'menu'
    'aria-invalid'?: boolean
    'aria-level'?: number
    'aria-multiselectable'?: boolean
    'aria-orientation'?: 'horizontal' | 'vertical'
    'aria-pressed'?: boolean
    'aria-readonly'?: boolean
    'aria-required'?: boolean
    dataSet?: Record<string, string | boolean | undefined>
    onKeyDown?: (event: KeyboardEvent) => void
  }
}
