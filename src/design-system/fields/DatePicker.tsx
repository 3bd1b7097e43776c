import { useEffect, useId, useState, type RefCallback } from 'react'
import { Keyboard } from 'react-native'
import { startOfDay } from 'date-fns/startOfDay'
import { useLanguage, type Language } from '@/foundation/texts'
import { formatDay } from '@/foundation/dates'
import { Button } from '../buttons/Button'
import { BottomSheet } from '../overlay/BottomSheet'
import { PressArea } from '../press/PressArea'
import { useTextsIn } from '../texts/useT'
import { BaseInput, type InputFrameProps } from './BaseInput'
import { DateWheels } from './DateWheels'
import { describeField } from './fieldAccessibility'
import { FieldValue } from './FieldValue'
import type { Focusable } from './TextField'

export interface DatePickerProps extends Pick<
  InputFrameProps,
  'error' | 'readOnly' | 'shakeOnError' | 'style'
> {
  label: string
  /** The app's language, unless given. */
  locale?: Language
  /** Gets the day's local midnight: write it with `formatDate`, never with `toISOString`. */
  onChange: (day: Date) => void
  placeholder?: string
  defaultValue?: Date
  minimumDate?: Date
  maximumDate?: Date
  ref?: RefCallback<Focusable>
}

/** So long the wheels may turn after the last touch. An iPhone tells nothing before the day on which they stop. */
const TURNING_MS = 1000

const dayOf = (date?: Date) => (date && !Number.isNaN(date.getTime()) ? startOfDay(date) : undefined)

/** A day that is picked in a sheet, and reported when it is confirmed. */
export function DatePicker({ ref, ...props }: DatePickerProps) {
  const { label, error, readOnly, shakeOnError, style, onChange, maximumDate } = props
  const language = useLanguage()
  const locale = props.locale ?? language
  const t = useTextsIn(locale)
  const fieldId = useId()
  const [confirmed, setConfirmed] = useState(dayOf(props.defaultValue))
  // The field never shows a day that its form wasn't told of.
  const [day, setDay] = useState(confirmed)
  const [isOpen, setOpen] = useState(false)
  const [isPressed, setPressed] = useState(false)
  const [canConfirm, setCanConfirm] = useState(true)
  const [touchedAt, setTouchedAt] = useState<number>()
  useEffect(() => {
    if (!touchedAt) return undefined
    const timer = setTimeout(() => setTouchedAt(undefined), TURNING_MS)
    return () => clearTimeout(timer)
  }, [touchedAt])

  // The month is spelled out, since some read 3/12 as March.
  const text = confirmed && formatDay(confirmed, 'date', locale)
  const placeholder = props.placeholder ?? t('ondrel:DatePicker.ISO_DATE_FORMAT')

  function open() {
    Keyboard.dismiss()
    setDay(confirmed)
    setCanConfirm(true)
    setOpen(true)
  }

  function confirm() {
    setConfirmed(day)
    if (day) onChange(day)
    setOpen(false)
  }

  return (
    <BaseInput {...{ fieldId, label, error, shakeOnError, style }} focused={isPressed || isOpen}>
      <PressArea
        ref={ref}
        {...describeField(fieldId, { error })}
        aria-label={`${label}, ${text ?? placeholder}`}
        aria-invalid={undefined}
        aria-haspopup="dialog"
        disabled={readOnly}
        sx={{ flex: 1, justifyContent: 'center', borderRadius: 15 }}
        onPressIn={() => setPressed(true)}
        onPressOut={() => setPressed(false)}
        onPress={open}
      >
        <FieldValue text={text} placeholder={placeholder} />
      </PressArea>
      <BottomSheet.Modal visible={isOpen} title={label} closeButton="close" onClose={() => setOpen(false)}>
        <DateWheels
          {...{ label, locale, maximumDate }}
          minimumDate={dayOf(props.minimumDate)}
          date={day}
          onChange={(date) => {
            setCanConfirm(!!date)
            if (date) setDay(date)
          }}
          onTouchEnd={() => setTouchedAt(Date.now())}
          onSubmit={confirm}
        />
        <BottomSheet.Actions>
          <Button disabled={!canConfirm || Boolean(touchedAt)} onPress={confirm}>
            {t('ondrel:DatePicker.CONFIRM')}
          </Button>
        </BottomSheet.Actions>
      </BottomSheet.Modal>
    </BaseInput>
  )
}
