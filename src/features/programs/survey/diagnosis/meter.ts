// The line under the meter. Its places run from 0 to 100, its lengths are those of the drawing.
import type { SurveyDiagnosis } from '@/api-sdk/content/programJourney'

const CURSOR_GAP = 12
const SEGMENT_GAP = 4

interface Line {
  length: number
  cursor: number
  positionToPathOffset(position: number): number
}

/** One segment as a single dash, which keeps clear of its neighbours and of the cursor. */
export function strokePropsForPosition(
  from: number,
  to: number,
  { length: whole, cursor, positionToPathOffset }: Line,
) {
  const place = positionToPathOffset(cursor)
  const [gapStart, gapEnd] = [place - CURSOR_GAP, place + CURSOR_GAP]
  const isInGap = (offset: number) => offset > gapStart && offset < gapEnd

  const wantedStart = positionToPathOffset(from) + SEGMENT_GAP
  const wantedEnd = positionToPathOffset(to) - SEGMENT_GAP
  const start = isInGap(wantedStart) ? gapEnd : wantedStart
  const length = (isInGap(wantedEnd) ? gapStart : wantedEnd) - start
  return {
    strokeDashoffset: -start,
    strokeDasharray: `${Math.max(length, 0)} ${whole}`,
    opacity: length > 0 ? 1 : 0,
  }
}

/** Each level has the part of the line that is nearest to its own place. */
export function segmentsOf(levels: SurveyDiagnosis['levels']) {
  const places = levels.map(({ gradientTextPosition }) => gradientTextPosition).sort((a, b) => a - b)
  const borders = places.slice(1).map((place, index) => (place + (places[index] ?? place)) / 2)
  return [0, ...borders].map((from, index) => ({ from, to: borders[index] ?? 100 }))
}
