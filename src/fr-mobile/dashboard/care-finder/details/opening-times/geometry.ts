import type { OpenTimes } from '@/api-sdk/fr/records/healthProfessional'
import { isSmallScreen } from '@/design-system'
import { isTime } from './openingTimes'

export const HOUR_UNIT = isSmallScreen ? 28 : 38
export const INITIAL_COLUMN = isSmallScreen ? 26 : 32
export const GRID_WIDTH = 7 * HOUR_UNIT

const SHORTEST_MINUTES = 30
const FEWEST_HOURS = 10

const minutesOf = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3))

/** The hours that the grid spans: whole ones, around every slot of half an hour or more. */
export function getOpenTimesUIConstraints(openTimes: OpenTimes) {
  let [first, last] = [10, 14]
  for (const { availabilityType, startTime, endTime } of Object.values(openTimes).flat()) {
    if (availabilityType === 'unknown' || !isTime(startTime) || !isTime(endTime)) continue
    const [start, end] = [minutesOf(startTime), minutesOf(endTime)]
    if (end - start < SHORTEST_MINUTES) continue
    first = Math.min(first, Math.floor(start / 60))
    last = Math.max(last, Math.ceil(end / 60))
  }
  first -= first % 2
  last += last % 2
  const margin = Math.max(0, FEWEST_HOURS - (last - first)) / 2
  const [startHour, endHour] = [first - margin, last + margin]
  const hours = endHour - startHour
  const pixelsPerMinute = GRID_WIDTH / (hours * 60)
  return {
    startHour,
    endHour,
    hourLabels: Array.from({ length: hours / 2 + 1 }, (_, index) => String(startHour + 2 * index)),
    pixelsPerMinute,
    furthestOffset: (hours + 1) * 60 * pixelsPerMinute,
  }
}

export type OpenTimesUIConstraints = ReturnType<typeof getOpenTimesUIConstraints>

/** From the grid's left edge. */
export function getPixelOffset({ startHour, pixelsPerMinute }: OpenTimesUIConstraints) {
  const offset = (minutes: number) => (minutes - startHour * 60) * pixelsPerMinute
  return {
    fromHours: (hour: string | number) => offset(Number(hour) * 60),
    fromTime(time: string) {
      if (!isTime(time)) throw new Error(`Could not parse time: ${time} `)
      return offset(minutesOf(time))
    },
  }
}
