import { useState } from 'react'
import { Platform } from 'react-native'
import { TextInput, type TextInputProps } from '@/design-system'
import { keepNumber, readNumber } from './numbers'

interface Props extends Omit<TextInputProps, 'value' | 'mask' | 'defaultValue'> {
  /** A number as a text with a point, or empty. `onChange` gets the same. */
  value: string
  /** Writes the number until it is changed. */
  formatter(value: string): string
  withDecimals?: boolean
  withNegativeSign?: boolean
}

// An iPhone's number pads have no minus.
const signedKeyboard = Platform.OS === 'ios' ? 'numbers-and-punctuation' : 'numeric'

export function NumberInput({ value, formatter, withDecimals, withNegativeSign, ...field }: Props) {
  // What is being typed may not be a number yet. The field keeps its text when it gets the focus: a browser selects
  // that, and would lose the selection with a new one.
  const [typed, setTyped] = useState<string>()
  return (
    <TextInput
      keyboardType={withNegativeSign ? signedKeyboard : withDecimals ? 'decimal-pad' : 'number-pad'}
      {...field}
      value={typed ?? (value && formatter(value))}
      onChange={(text) => {
        const kept = keepNumber(text, { withDecimals, withNegativeSign })
        setTyped(kept)
        field.onChange?.(readNumber(kept))
      }}
      onBlur={(event) => {
        setTyped(undefined)
        field.onBlur?.(event)
      }}
    />
  )
}
