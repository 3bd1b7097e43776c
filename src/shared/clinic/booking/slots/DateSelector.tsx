import { useEffect, useMemo, type ReactNode } from 'react'
import { Divider, EmptyPlaceholder, Screen, VStack } from '@/design-system'
import { useLatest } from '@/foundation/hooks'
import { useT } from '../../typed'
import { DaySelector, type DaySelectorProps } from './DaySelector'
import { HourSelector } from './HourSelector'
import { getSlotDayKey, groupByDay, parseSlotDayKey, type Slot } from './slots'

interface Props<Item> extends Omit<DaySelectorProps, 'selectedDay' | 'availableDays'> {
  slots: readonly Item[]
  onSelectSlot?(slot: Item): void
  /** With `null`, the first free day is chosen. */
  selectedDay: Date | null
  /** Stands above the hours. */
  children?: ReactNode
}

/** The free days, and the hours of the chosen one. It stands below the bar of a `Screen.Container`. */
export function DateSelector<Item extends Slot>(props: Props<Item>) {
  const { slots, onSelectSlot, selectedDay, children, ...days } = props
  const t = useT()
  const slotsByDay = useMemo(() => groupByDay(slots), [slots])
  const availableDays = Object.keys(slotsByDay).sort()
  const firstDay = availableDays[0]

  const changeDay = useLatest(days.onDayChange)
  useEffect(() => {
    if (!selectedDay && firstDay) changeDay.current(parseSlotDayKey(firstDay))
  }, [selectedDay, firstDay, changeDay])

  if (!firstDay) {
    return (
      <EmptyPlaceholder
        icon={{ visual: 'Calendar' }}
        title={t('commonMobile:dateSelector.error.title')}
        subtitle={t('commonMobile:dateSelector.error.message')}
      />
    )
  }
  const day = selectedDay ?? parseSlotDayKey(firstDay)
  return (
    <>
      <DaySelector {...days} selectedDay={day} availableDays={availableDays} />
      <Divider />
      <Screen.ScrollView>
        <VStack gap="$px16" sx={{ paddingHorizontal: '$px16', paddingTop: '$px16', paddingBottom: '$px24' }}>
          {children}
          <HourSelector
            slots={slotsByDay[getSlotDayKey(day)] ?? []}
            onPress={(slot) => onSelectSlot?.(slot)}
          />
        </VStack>
      </Screen.ScrollView>
    </>
  )
}
