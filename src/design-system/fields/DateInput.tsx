import { useState } from 'react'
import type { Language } from '@/foundation/texts'
import { useTextsIn } from '../texts/useT'
import { BaseTextInput, type BaseTextInputProps } from './BaseTextInput'
import { editDateText, errorMessageFromDate, formatIsoToLocal, formatLocalToIso } from './dateText'

export interface DateInputProps extends Omit<BaseTextInputProps, 'onChange' | 'keyboardType'> {
  /** Gets "yyyy-mm-dd", as `value` and `defaultValue` are written, or nothing while the text is no date. */
  onChange: (day: string | undefined) => void
  /** Follows `onChange` when there is a text but no date, which an optional field must tell from none. */
  onIncomplete?: () => void
  /** The app's language, unless given. */
  locale?: Language
}

/** A day, typed day first on the number pad. */
export function DateInput({
  value,
  defaultValue,
  locale,
  error,
  onChange,
  onIncomplete,
  onBlur,
  ...rest
}: DateInputProps) {
  const t = useTextsIn(locale)
  const [text, setText] = useState(formatIsoToLocal(value || defaultValue) ?? '')
  const [problem, setProblem] = useState<ReturnType<typeof errorMessageFromDate>>()

  const [knownValue, setKnownValue] = useState(value)
  if (value !== knownValue) {
    setKnownValue(value)
    // An empty value is what a half-typed date reports: it must not wipe the text.
    if (value) {
      setText(formatIsoToLocal(value) ?? '')
      setProblem(undefined)
    }
  }

  return (
    <BaseTextInput
      {...rest}
      placeholder={rest.placeholder ?? t('ondrel:DateInput.PLACEHOLDER')}
      keyboardType="number-pad"
      value={text}
      error={error || (problem && t(`ondrel:DateInput.${problem}`))}
      onChange={(typed) => {
        const edited = editDateText(text, typed)
        setText(edited)
        const day = formatLocalToIso(edited)
        onChange(day)
        if (edited && !day) onIncomplete?.()
        if (edited.length === 10) setProblem(errorMessageFromDate(edited))
      }}
      onBlur={(event) => {
        setProblem(errorMessageFromDate(text))
        onBlur?.(event)
      }}
    />
  )
}
