import { addDays } from 'date-fns/addDays'
import { startOfDay } from 'date-fns/startOfDay'
import { useState } from 'react'
import { BaseText, Box } from '@/design-system'
import { useCountdownBefore } from '../../cards/useCountdownBefore'
import { useT } from '../../typed'

/** Counts down to the midnight after it first showed, when the next day of the programme opens. */
export function AvailabilityCountdown({ isAvailableNow }: { isAvailableNow: boolean }) {
  const t = useT()
  const [today] = useState(() => startOfDay(new Date()))
  const remainingTime = useCountdownBefore(isAvailableNow ? today : addDays(today, 1))
  return (
    <Box sx={pill}>
      <BaseText size="size12" color="white" align="center" sx={{ fontVariant: ['tabular-nums'] }}>
        {remainingTime
          ? t('healthProgram:taskCompleted.dayCompleted.availableSoon', { remainingTime })
          : t('healthProgram:taskCompleted.dayCompleted.availableNow')}
      </BaseText>
    </Box>
  )
}

const pill = {
  justifyContent: 'center',
  minHeight: 24,
  padding: '$px4',
  borderRadius: '$px12',
  backgroundColor: '$indigo500',
} as const
