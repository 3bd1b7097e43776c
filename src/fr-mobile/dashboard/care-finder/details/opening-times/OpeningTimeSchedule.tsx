import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { OpenTimes } from '@/api-sdk/fr/records/healthProfessional'
import { Box, colors, fade, HStack, Text, type Color } from '@/design-system'
import { useT } from '../../../../typed'
import {
  getOpenTimesUIConstraints,
  getPixelOffset,
  GRID_WIDTH,
  HOUR_UNIT,
  INITIAL_COLUMN,
  type OpenTimesUIConstraints,
} from './geometry'
import { AVAILABILITIES, getTypesOfAvailability, slotsOn, type Slot } from './openingTimes'

const DRAWN_DAYS = [1, 2, 3, 4, 5, 6] as const
const ROW_HEIGHT = 26
// The grid keeps its size, so its letters can't grow much.
const small = { size: 'size12', color: 'grey700', maxFontSizeMultiplier: 1.3 } as const

/** A screen reader gets each day that is open in words. */
export function OpeningTimeSchedule({ openTimes }: { openTimes: OpenTimes }) {
  const t = useT()
  const constraints = getOpenTimesUIConstraints(openTimes)
  const { fromHours } = getPixelOffset(constraints)
  const nameOf = (type: Slot['availabilityType']) =>
    t(`app:healthProfessionalOpeningTime.grid.${AVAILABILITIES[type].text}`)
  const spoken = ({ day, startTime, endTime, availabilityType }: Slot) =>
    t('app:healthProfessionalOpeningTime.grid.slot', {
      dayName: t(`app:dayOfWeek.fullName.${day}`),
      startTime,
      endTime,
      type: nameOf(availabilityType),
    })

  return (
    <Box sx={{ alignItems: 'center', gap: '$px12', marginBottom: '$px12' }}>
      <HStack aria-hidden sx={{ flexWrap: 'wrap', justifyContent: 'center', columnGap: 12, rowGap: 4 }}>
        {getTypesOfAvailability(openTimes).map((type) => (
          <ColorLabel key={type} color={AVAILABILITIES[type].color}>
            {nameOf(type)}
          </ColorLabel>
        ))}
      </HStack>
      <View style={styles.grid}>
        {constraints.hourLabels.map((hour) => (
          <View key={hour} aria-hidden style={[styles.hour, { left: fromHours(hour) }]}>
            <Text {...small} style={styles.hourLabel}>{`${hour}h`}</Text>
            <View style={styles.hourLine} />
          </View>
        ))}
        {DRAWN_DAYS.map((day) => {
          const slots = slotsOn(openTimes, day)
          const label = slots.map(spoken).join(' ')
          return (
            <View
              key={day}
              style={styles.row}
              {...(label ? { accessible: true, role: 'img', 'aria-label': label } : { 'aria-hidden': true })}
            >
              <View style={[styles.band, day % 2 === 1 && styles.tinted]}>
                <Text {...small}>{t(`app:dayOfWeek.firstInitial.${day}`)}</Text>
              </View>
              {slots.map((slot, index) => (
                <Bar key={index} {...{ slot, constraints }} />
              ))}
            </View>
          )
        })}
      </View>
    </Box>
  )
}

function Bar({ slot, constraints }: { slot: Slot; constraints: OpenTimesUIConstraints }) {
  const { fromTime } = getPixelOffset(constraints)
  const left = Math.max(0, fromTime(slot.startTime))
  const width = Math.min(constraints.furthestOffset, fromTime(slot.endTime)) - left
  if (width <= 0) return null
  return (
    <Box
      style={[styles.bar, { left, width }]}
      sx={{ backgroundColor: AVAILABILITIES[slot.availabilityType].color }}
    />
  )
}

function ColorLabel({ color, children }: { color: Color; children: ReactNode }) {
  return (
    <HStack sx={{ alignItems: 'flex-start', gap: 5 }}>
      <Box sx={{ width: 10, height: 10, marginTop: 3, borderRadius: 8, backgroundColor: color }} />
      <Text size="size12" sx={{ flexShrink: 1, textTransform: 'uppercase' }}>
        {children}
      </Text>
    </HStack>
  )
}

const styles = StyleSheet.create({
  grid: { width: GRID_WIDTH, paddingTop: ROW_HEIGHT },
  hour: { position: 'absolute', top: 0 },
  hourLabel: { position: 'absolute', left: -10, width: 36, maxWidth: 36 },
  hourLine: {
    marginTop: ROW_HEIGHT,
    height: DRAWN_DAYS.length * ROW_HEIGHT,
    borderWidth: 0.5,
    borderRadius: 1,
    borderStyle: 'dotted',
    borderColor: colors.grey300,
  },
  row: { height: ROW_HEIGHT },
  band: {
    position: 'absolute',
    left: -INITIAL_COLUMN,
    width: GRID_WIDTH + INITIAL_COLUMN + HOUR_UNIT,
    height: ROW_HEIGHT,
    justifyContent: 'center',
    paddingLeft: INITIAL_COLUMN / 2 - 4,
  },
  tinted: { backgroundColor: fade(colors.grey600, 0.9) },
  bar: { position: 'absolute', top: 9, height: 8, borderRadius: 4 },
})
