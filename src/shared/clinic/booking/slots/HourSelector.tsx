import { Box, Button, HeadingNext, VStack } from '@/design-system'
import { formatDate } from '@/foundation/dates'
import { useT } from '../../typed'
import type { Slot } from './slots'

const LAST_MORNING_HOUR = 12

interface Props<Item> {
  slots: readonly Item[]
  onPress(slot: Item): void
  disabled?: boolean
}

export function HourSelector<Item extends Slot>({ slots, onPress, disabled }: Props<Item>) {
  const t = useT()
  const halves = [
    {
      title: t('commonMobile:dateSelector.morning'),
      hours: slots.filter(({ start }) => start.getHours() <= LAST_MORNING_HOUR),
    },
    {
      title: t('commonMobile:dateSelector.afternoon'),
      hours: slots.filter(({ start }) => start.getHours() > LAST_MORNING_HOUR),
    },
  ].filter(({ hours }) => hours.length > 0)

  return (
    <VStack gap="$px24">
      {halves.map(({ title, hours }) => (
        <VStack key={title} gap="$px8">
          <HeadingNext level="h2" size="xs">
            {title}
          </HeadingNext>
          <Box sx={{ flexDirection: 'row', flexWrap: 'wrap', margin: -4 }}>
            {hours.map((slot, index) => (
              <Box key={`${slot.start.getTime()} ${index}`} sx={{ minWidth: '33.33%', padding: '$px4' }}>
                <Button variant="secondary" disabled={disabled} onPress={() => onPress(slot)}>
                  {formatDate(slot.start, 'HH:MM')}
                </Button>
              </Box>
            ))}
          </Box>
        </VStack>
      ))}
    </VStack>
  )
}
