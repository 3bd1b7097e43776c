import { useState, type ChangeEvent } from 'react'
import { useLanguage, type Language } from '@/foundation/texts'
import { keepCaret } from '../../fields/keepCaret'
import { useTextsIn } from '../../texts/useT'
import { BaseInput, type BaseInputProps } from './BaseInput'
import {
  cleanDate,
  completeDate,
  DATE_LENGTH,
  errorMessageFromDate,
  formatIsoToLocal,
  formatLocalToIso,
  placeholders,
  translateDate,
} from './dateText'
import { useForeignValue } from './useForeignValue'

export interface DateInputProps extends Omit<
  BaseInputProps,
  'value' | 'defaultValue' | 'onChange' | 'type' | 'multiline'
> {
  /** "yyyy-mm-dd", as `onChange` reports it. */
  value?: string | null
  defaultValue?: string | null
  /** The page's language, unless given. English writes the year first. */
  locale?: Language
  /** Gets nothing when the text is no date. */
  onChange: (day: string | undefined) => void
  /** The last character has been deleted. */
  onCleared?: () => void
}

/** A day, typed as digits alone: the slashes and zeros come by themselves. */
export function DateInput(props: DateInputProps) {
  const { value, defaultValue, locale, error, onChange, onCleared, onBlur, ...rest } = props
  const pageLanguage = useLanguage()
  const language = locale ?? pageLanguage
  const t = useTextsIn(language)
  const [problem, setProblem] = useState<ReturnType<typeof errorMessageFromDate>>()

  // Kept in the language that it was typed in.
  const [written, setWritten] = useState({
    text: formatIsoToLocal(value || defaultValue, language),
    language,
  })
  const text = translateDate(written.text, written.language, language)
  const { noteReport } = useForeignValue(value, defaultValue, (given) => {
    setWritten({ text: formatIsoToLocal(given, language), language })
    setProblem(undefined)
  })

  function edit({ target }: ChangeEvent<HTMLInputElement>) {
    const typed = target.value
    const isShorter = typed.length < text.length
    // What has just been deleted at the end may not come back.
    const isAddedAtEnd = target.selectionStart === typed.length && !text.startsWith(typed)
    const edited = isAddedAtEnd ? completeDate(typed, language) : cleanDate(typed)
    keepCaret(cleanDate)
    setWritten({ text: edited, language })

    // Nobody needs to hear of a date that is still being typed, unless there was one before.
    const wasDay = formatLocalToIso(text, language) !== undefined
    if (edited.length !== DATE_LENGTH && !isShorter && !wasDay) return
    const day = formatLocalToIso(edited, language)
    noteReport(day)
    onChange(day)
    setProblem(errorMessageFromDate(edited, language))
    if (!edited) onCleared?.()
  }

  return (
    <BaseInput
      placeholder={placeholders[language]}
      inputMode="numeric"
      {...rest}
      value={text}
      error={error || (problem && t(`ondrel:DateInput.${problem}`))}
      onChange={edit}
      onBlur={(event) => {
        setProblem(errorMessageFromDate(text, language))
        onBlur?.(event)
      }}
    />
  )
}
