import { useEffect, useState } from 'react'
import { Box, Text, VStack } from '@/design-system'
import { addYears, createDate, parseDate } from '@/foundation/dates'
import { useLatest } from '@/foundation/hooks'
import { useLanguage, type Language } from '@/foundation/texts'
import { useToday } from '@/foundation/today'
import { DateSpinner, type DateSpinnerProps } from './DateSpinner'

interface Props extends Partial<
  Pick<DateSpinnerProps, 'label' | 'mode' | 'minDate' | 'maxDate' | 'minuteInterval' | 'dateFormatter'>
> {
  date?: Date | string
  locale?: Language
  error?: string
  /** Without a `date` it gets today before any touch, so that the form holds what the field shows. */
  onChange(date: Date): void
}

/** The touch that opened the screen must not turn the wheels. */
const SHIELD_MS = 100

export function LabeledDatePicker({ date, mode = 'date', error, ...props }: Props) {
  const language = useLanguage()
  const today = parseDate(useToday())
  const [isShielded, setIsShielded] = useState(true)
  const fillIn = useLatest(() => !date && props.onChange(today))
  useEffect(() => {
    fillIn.current()
    const timer = setTimeout(() => setIsShielded(false), SHIELD_MS)
    return () => clearTimeout(timer)
  }, [fillIn])

  return (
    <VStack gap="$px4">
      {props.label ? <Text weight="medium">{props.label}</Text> : null}
      <DateSpinner
        {...props}
        mode={mode}
        date={date ? createDate(date) : today}
        locale={props.locale ?? language}
        minDate={props.minDate ?? parseDate('1910-01-01')}
        maxDate={props.maxDate ?? (mode === 'time' ? addYears(today, 1) : today)}
      />
      {error ? (
        <Text role="alert" size="size14" color="negative700">
          {error}
        </Text>
      ) : null}
      {isShielded && <Box style={{ position: 'absolute', inset: 0 }} />}
    </VStack>
  )
}
