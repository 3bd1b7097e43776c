import type { Ref } from 'react'
import { TextArea, type TextAreaProps, type TextFieldHandle } from '@/design-system'

export interface ComposerProps extends Pick<TextAreaProps, 'readOnly' | 'onFocus'> {
  text: string
  placeholder: string
  onTextChanged(text: string): void
  ref?: Ref<TextFieldHandle>
}

/** One line high at first, and five at most. */
export function Composer({ text, placeholder, onTextChanged, ...rest }: ComposerProps) {
  return (
    <TextArea
      {...rest}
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
