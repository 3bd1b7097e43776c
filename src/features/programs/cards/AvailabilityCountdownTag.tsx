import { addDays } from 'date-fns/addDays'
import { startOfDay } from 'date-fns/startOfDay'
import { useState } from 'react'
import { BaseText, Box } from '@/design-system'
import { useT } from '../typed'
import { useCountdownBefore } from './useCountdownBefore'

interface Props {
  day: number
  /** Without the day's number. */
  isShort?: boolean
  isAvailableNow?: boolean
}

/** Counts down to the next midnight, when a day of a programme opens. */
export function AvailabilityCountdownTag({ day, isShort = false, isAvailableNow = false }: Props) {
  const t = useT()
  // The midnight after it first showed: once that has passed, the day stays open.
  const [midnight] = useState(() => startOfDay(addDays(new Date(), 1)))
  const remainingTime = useCountdownBefore(midnight)
  const isOpen = isAvailableNow || !remainingTime

  function write() {
    if (isOpen)
      return isShort
        ? t('healthProgram:postExercise.nextDayAvailableNow')
        : t('healthProgram:entryPoint.activeTaskCardAvailableNow', { day })
    return isShort
      ? t('healthProgram:postExercise.nextDayAvailableSoon', { remainingTime })
      : t('healthProgram:entryPoint.activeTaskCardAvailableSoon', { day, remainingTime })
  }
  return (
    <Box sx={{ ...pill, backgroundColor: isOpen ? '$indigo500' : 'grey700' }}>
      <BaseText size="size12" color="white" sx={{ fontVariant: ['tabular-nums'] }}>
        {write()}
      </BaseText>
    </Box>
  )
}

const pill = {
  alignSelf: 'flex-start',
  justifyContent: 'center',
  minHeight: 20,
  paddingHorizontal: '$px8',
  borderRadius: '$px20',
} as const
