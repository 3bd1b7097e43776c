import { useState } from 'react'
import { formatDate, parseDate } from '@/foundation/dates'
import { useTextsIn } from '../texts/useT'
import { DateInput } from './DateInput'
import type { DateWheelsProps } from './DateWheels'

/** A browser has no wheels, and its own date field follows the browser's language: the day is typed instead. */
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
  const [typed, setTyped] = useState(date)
  const isAllowed = (day?: Date) => !!day && day >= (minimumDate ?? day) && day <= (maximumDate ?? day)
  return (
    <DateInput
      aria-label={label}
      locale={locale}
      defaultValue={formatDate(date, 'yyyy-mm-dd')}
      error={typed && !isAllowed(typed) ? t('ondrel:DateInput.INVALID_DATE') : undefined}
      onChange={(iso) => {
        const day = iso ? parseDate(iso) : undefined
        setTyped(day)
        onChange(isAllowed(day) ? day : undefined)
      }}
      onSubmitEditing={() => isAllowed(typed) && onSubmit()}
    />
  )
}
