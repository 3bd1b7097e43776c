import { useState } from 'react'
import { BaseTextInput, type BaseTextInputProps } from './BaseTextInput'
import { keepCaret } from './keepCaret'
import { applyMask } from './mask'

export interface TextInputProps extends BaseTextInputProps {
  /**
   * "9" takes a digit, "A" a letter, "S" either, "*" anything but a space; the rest are separators.
   * `value` and `onChange` go without the separators.
   */
  mask?: string
}

export function TextInput({ mask, ...props }: TextInputProps) {
  const [typed, setTyped] = useState(props.defaultValue ?? '')
  if (!mask) return <BaseTextInput {...props} />

  const format = (text: string) => applyMask(text, mask).masked
  return (
    <BaseTextInput
      autoCorrect={false}
      {...props}
      defaultValue={undefined}
      value={format(props.value ?? ('value' in props ? '' : typed))}
      onChange={(text) => {
        const { unmasked } = applyMask(text, mask)
        keepCaret(format)
        setTyped(unmasked)
        props.onChange?.(unmasked)
      }}
    />
  )
}
