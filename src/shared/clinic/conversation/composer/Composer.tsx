import type { Ref } from 'react'
import { TextArea, type TextFieldHandle } from '@/design-system'

export interface ComposerProps {
  text: string
  placeholder: string
  onTextChanged(text: string): void
  ref?: Ref<TextFieldHandle>
}

/** One line high at first, and five at most. */
export function Composer({ text, placeholder, onTextChanged, ref }: ComposerProps) {
  return (
    <TextArea
      ref={ref}
      aria-label={placeholder}
      placeholder={placeholder}
      placeholderTextColor="grey700"
      value={text}
      onChange={onTextChanged}
      minHeight={46}
      maxHeight={142}
      inputStyle={{ lineHeight: 24 }}
      style={{ flex: 1 }}
    />
  )
}
