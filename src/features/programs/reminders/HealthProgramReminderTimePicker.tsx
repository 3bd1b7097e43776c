import { useEffect } from 'react'
import { Box, HStack, Pill, Text, VStack } from '@/design-system'
import { formatDate } from '@/foundation/dates'
import { useLatest } from '@/foundation/hooks'
import { useLanguage } from '@/foundation/texts'
import { LabeledDatePicker } from '@/shared/common-mobile/forms/LabeledDatePicker'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useT } from '../typed'
import { EVERY_DAY } from './planReminders'
import { usePreferredReminderTime } from './usePreferredReminderTime'

interface Props {
  program: Pick<FullHealthProgram, 'slug' | 'notifications'>
  /** From 1 for Monday. */
  daysOfWeek?: readonly number[]
  time?: Date
  /** Also tells at once what is proposed in place of a missing choice. */
  onChange(daysOfWeek: readonly number[], time: Date): void
}

/** On which weekdays, and at what time, a programme reminds the member. */
export function HealthProgramReminderTimePicker({ program, daysOfWeek, time, onChange }: Props) {
  const t = useT()
  const language = useLanguage()
  const { defaultReminderDaysOfWeek, defaultReminderTime } = usePreferredReminderTime(program)
  const days = daysOfWeek ?? defaultReminderDaysOfWeek
  const chosenTime = time ?? defaultReminderTime

  const propose = useLatest(() => {
    if (!daysOfWeek || !time) onChange(days, chosenTime)
  })
  useEffect(() => propose.current(), [propose])

  const toggle = (day: number) =>
    onChange(days.includes(day) ? days.filter((one) => one !== day) : [...days, day], chosenTime)

  return (
    <VStack gap="$px24">
      <VStack gap="$px8">
        <Text weight="medium">{t('healthProgram:notificationTime.daysOfWeek')}</Text>
        <HStack gap="$px4" role="group" aria-label={t('healthProgram:notificationTime.daysOfWeek')}>
          {EVERY_DAY.map((day) => {
            const name = formatDate(mondayPlus(day - 1), 'dddd', language)
            return (
              <Box key={day} sx={{ flex: 1 }}>
                <Pill
                  size="md"
                  padding={0}
                  label={name.charAt(0).toUpperCase()}
                  aria-label={name}
                  selected={days.includes(day)}
                  onPress={() => toggle(day)}
                />
              </Box>
            )
          })}
        </HStack>
      </VStack>
      <LabeledDatePicker
        mode="time"
        label={t('healthProgram:notificationTime.time')}
        date={chosenTime}
        minuteInterval={15}
        dateFormatter={(date) => formatDate(date, 'HH:MM')}
        onChange={(changed) => onChange(days, changed)}
      />
    </VStack>
  )
}

/** Of any week: only the names of its days are wanted. */
const mondayPlus = (days: number) => new Date(2024, 0, 1 + days)
