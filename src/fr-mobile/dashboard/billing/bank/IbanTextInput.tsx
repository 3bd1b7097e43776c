import { TextInput, type TextInputProps } from '@/design-system'
import { formatString, IBAN_FORMAT, LONGEST_IBAN_FORMAT } from '../../../identity/masks'

/** Shows groups of four, and reports capitals without blanks. */
export function IbanTextInput({ onChange, ...field }: TextInputProps) {
  return (
    <TextInput
      {...field}
      mask={LONGEST_IBAN_FORMAT}
      placeholder={formatString('FR76'.padEnd(27, 'X'), IBAN_FORMAT)}
      autoCapitalize="characters"
      clearButtonMode="while-editing"
      enterKeyHint="done"
      onChange={(text) => onChange?.(text.toUpperCase())}
    />
  )
}
