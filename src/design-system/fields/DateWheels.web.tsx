import { useId, useState, type CSSProperties } from 'react'
import { formatDate, parseDate } from '@/shared/foundation/dates'
import { useTextsIn } from '../texts/useT'
import { colors } from '../tokens/colors'
import { fontStyleOf } from '../tokens/fonts'
import { BaseInput } from './BaseInput'
import type { DateWheelsProps } from './DateWheels'
import { descriptionIdOf } from './fieldAccessibility'

const dayOf = (date?: Date) => formatDate(date, 'yyyy-mm-dd')

const style: CSSProperties = {
  flex: 1,
  minWidth: 0,
  padding: '11px 16px',
  border: 0,
  outline: 0,
  background: 'none',
  color: colors.grey800,
  fontFamily: fontStyleOf('regular').fontFamily,
  fontSize: 16,
}

/** A browser has no wheels: its own date field takes their place. */
export function DateWheels({
  label,
  locale,
  date,
  minimumDate,
  maximumDate,
  onChange,
  onSubmit,
}: DateWheelsProps) {
  const t = useTextsIn(locale)
  const fieldId = useId()
  const [focused, setFocused] = useState(false)
  const [isWrong, setWrong] = useState(false)
  return (
    <BaseInput fieldId={fieldId} focused={focused} error={isWrong && t('ondrel:DateInput.INVALID_DATE')}>
      <input
        type="date"
        required
        lang={locale}
        aria-label={label}
        aria-invalid={isWrong}
        aria-describedby={isWrong ? descriptionIdOf(fieldId) : undefined}
        defaultValue={dayOf(date)}
        min={dayOf(minimumDate) || '1000-01-01'}
        max={dayOf(maximumDate) || '9999-12-31'}
        style={style}
        onChange={({ target }) => {
          const { valid } = target.validity
          // A year passes through 0001, 0019 and 0198 while it is typed.
          setWrong(!valid && /^[1-9]/.test(target.value))
          onChange(valid ? parseDate(target.value) : undefined)
        }}
        onKeyDown={(event) => {
          if (event.key !== 'Enter' || !event.currentTarget.validity.valid) return
          event.preventDefault()
          onSubmit()
        }}
        onFocus={() => setFocused(true)}
        onBlur={({ target }) => {
          setFocused(false)
          setWrong(target.validity.badInput || (!!target.value && !target.validity.valid))
        }}
      />
    </BaseInput>
  )
}
