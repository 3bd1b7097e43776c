import { TextInput, type TextInputProps } from '@/design-system'
import { formatString, IBAN_FORMAT } from '@/fr-mobile/identity/masks'
import { useT } from '@/fr-mobile/typed'
import { ibanError } from './iban'

interface Props extends Omit<TextInputProps, 'value' | 'error' | 'onChange'> {
  iban: string
  /** The one on file, which can't be entered again. */
  currentIban?: string | null
  displayLabel?: boolean
  displayError?: boolean
  /** Gets the IBAN in capitals and without blanks. */
  onChange(value: string, hasError: boolean): void
}

const PLACEHOLDER = formatString('FR76XXXXXXXXXXXXXXXXXXXXX97', IBAN_FORMAT)

export function IbanTextInput({ iban, currentIban, displayLabel, displayError, onChange, ...field }: Props) {
  const t = useT()
  const label = t('app:formIban.inputLabel')
  const error = displayError ? ibanError(iban, currentIban) : undefined

  function change(text: string) {
    const value = text.toUpperCase()
    if (!field.disabled) onChange(value, Boolean(ibanError(value, currentIban)))
  }

  return (
    <TextInput
      {...(displayLabel ? { label } : { 'aria-label': label })}
      mask={IBAN_FORMAT}
      placeholder={PLACEHOLDER}
      autoCapitalize="characters"
      enterKeyHint="next"
      {...field}
      value={iban}
      error={error && t(error)}
      onChange={change}
    />
  )
}
