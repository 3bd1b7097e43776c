import { secondsInMinute } from 'date-fns/constants'
import { format } from 'date-fns/format'
import { parseISO } from 'date-fns/parseISO'
import type { FormEvent } from 'react'
import { colors } from '@/design-system'
import { regularFont } from '@/design-system/tokens/fonts'
import type { DateSpinnerProps } from './DateSpinner'

const DAY = 'yyyy-MM-dd'
const look = {
  padding: 16,
  border: `1px solid ${colors.grey500}`,
  borderRadius: 16,
  font: `18px ${regularFont}`,
  textAlign: 'center',
} as const

/** A browser has no wheels: this is its own field. */
export function DateSpinner({
  label,
  mode,
  date,
  minDate,
  maxDate,
  minuteInterval,
  onChange,
}: DateSpinnerProps) {
  const isTime = mode === 'time'
  const held = format(date, isTime ? 'HH:mm' : DAY)

  function report({ currentTarget: { value, validity } }: FormEvent<HTMLInputElement>) {
    if (value && validity.valid) onChange(parseISO(isTime ? `${format(date, DAY)}T${value}` : value))
  }

  return (
    <input
      type={mode}
      aria-label={label}
      defaultValue={held}
      step={isTime && minuteInterval ? minuteInterval * secondsInMinute : undefined}
      {...(!isTime && { min: format(minDate, DAY), max: format(maxDate, DAY) })}
      onChange={report}
      // What is half typed or out of bounds was never reported, so the field goes back to what the form holds.
      onBlur={({ currentTarget }) => (currentTarget.value = held)}
      style={look}
    />
  )
}
