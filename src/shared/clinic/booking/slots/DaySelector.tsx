import { useEffect, useRef, useState } from 'react'
import { Platform, ScrollView, View } from 'react-native'
import { BaseText, Box, Card, IconButton, Loader, useReducedMotion, VStack } from '@/design-system'
import { formatDate } from '@/foundation/dates'
import { useLatest } from '@/foundation/hooks'
import { useT } from '../../typed'
import { getSlotDayKey, parseSlotDayKey } from './slots'

// A mouse can't swipe.
const HAS_ARROWS = Platform.OS === 'web'
/** Scrolling may stop a fraction of a point before either end. */
const SLACK = 2
const REVEAL_MARGIN = 96

const arrow = { variant: 'secondary', size: 'sm', sx: { marginBottom: 26 } } as const
const content = {
  flexDirection: 'row',
  alignItems: 'flex-end',
  gap: 8,
  paddingHorizontal: HAS_ARROWS ? 0 : 16,
  paddingBottom: 12,
} as const

export interface DaySelectorProps {
  selectedDay: Date
  onDayChange(day: Date): void
  /** Day keys, in rising order. */
  availableDays: readonly string[]
  isLoadingMoreDays?: boolean
  onScrollToEndOfDays?(): void
}

export function DaySelector(props: DaySelectorProps) {
  const { selectedDay, onDayChange, availableDays, isLoadingMoreDays, onScrollToEndOfDays } = props
  const t = useT()
  const animated = !useReducedMotion()
  const row = useRef<ScrollView>(null)
  const [offset, setOffset] = useState(0)
  const [width, setWidth] = useState(0)
  const [contentWidth, setContentWidth] = useState(0)
  const isAtEnd = contentWidth > 0 && width > 0 && offset + width >= contentWidth - SLACK
  const turnPage = (direction: 1 | -1) =>
    row.current?.scrollTo({ x: offset + direction * width * 0.8, animated })

  // A few days fit without scrolling: their end is reached at once, and again when more have come.
  const reachEnd = useLatest(onScrollToEndOfDays)
  useEffect(() => {
    if (isAtEnd) reachEnd.current?.()
  }, [isAtEnd, availableDays.length, reachEnd])

  // The row is drawn anew after each loader, and the chosen day may lie far along it.
  const reveal = (x: number) => row.current?.scrollTo({ x: Math.max(0, x - REVEAL_MARGIN), animated: false })

  const days = availableDays.map(parseSlotDayKey)
  return (
    <Box
      sx={{
        flexDirection: 'row',
        alignItems: 'flex-end',
        gap: '$px8',
        paddingHorizontal: HAS_ARROWS ? '$px16' : 0,
      }}
    >
      {HAS_ARROWS && (
        <IconButton
          {...arrow}
          visual="ArrowLeft"
          accessibilityLabel={t('commonMobile:dateSelector.earlierDays')}
          disabled={offset <= SLACK}
          onPress={() => turnPage(-1)}
        />
      )}
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.x)}
      >
        <View style={content} onLayout={({ nativeEvent }) => setContentWidth(nativeEvent.layout.width)}>
          {days.map((day, index) => (
            <Day
              key={day.getTime()}
              day={day}
              opensMonth={day.getMonth() !== days[index - 1]?.getMonth()}
              selected={getSlotDayKey(day) === getSlotDayKey(selectedDay)}
              onPress={() => onDayChange(day)}
              onPlaced={reveal}
            />
          ))}
        </View>
        {isLoadingMoreDays && <Loader color="brand" sx={{ marginHorizontal: '$px16' }} />}
      </ScrollView>
      {HAS_ARROWS && (
        <IconButton
          {...arrow}
          visual="ArrowRight"
          accessibilityLabel={t('commonMobile:dateSelector.laterDays')}
          disabled={isAtEnd}
          onPress={() => turnPage(1)}
        />
      )}
    </Box>
  )
}

interface DayProps {
  day: Date
  opensMonth: boolean
  selected: boolean
  onPress(): void
  /** Called for the selected day only. */
  onPlaced(x: number): void
}

function Day({ day, opensMonth, selected, onPress, onPlaced }: DayProps) {
  const color = selected ? 'action700' : 'grey800'
  return (
    <VStack gap="$px4" onLayout={({ nativeEvent }) => selected && onPlaced(nativeEvent.layout.x)}>
      {opensMonth && (
        <BaseText aria-hidden size="size14" weight="medium" color="grey700">
          {formatDate(day, 'mmm')}
        </BaseText>
      )}
      <Card
        aria-label={formatDate(day, 'ddd d mmmm')}
        selected={selected}
        shadow="none"
        paddingHorizontal={8}
        paddingVertical={8}
        sx={{ minWidth: 56 }}
        onPress={onPress}
      >
        <BaseText size="size14" align="center" color={color}>
          {`${formatDate(day, 'ddd')}\n`}
          <BaseText size="size16" weight="medium" color={color}>
            {formatDate(day, 'd')}
          </BaseText>
        </BaseText>
      </Card>
    </VStack>
  )
}
