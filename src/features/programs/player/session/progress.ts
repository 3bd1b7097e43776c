// Where a session of several films stands, and what follows from it. Times are in milliseconds.
import type { HealthProgramExerciseRecord } from '@/api-sdk/content/programExercises'
import { msToTimeString } from '@/foundation/durations'

export interface ExerciseProgress {
  exerciseIndex: number
  currentTime: number
  /** Of the film, once it has loaded. Until then the editors' word counts. */
  duration: number
}

const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0)

/** "0:03" and "3" are three seconds. */
export function parseTimeAsMillis(time: string) {
  const seconds = time.split(':').reduce((total, part) => total * 60 + Number(part), 0)
  return Number.isFinite(seconds) ? seconds * 1000 : 0
}

export const getExerciseDuration = ({ video }: Pick<HealthProgramExerciseRecord, 'video'>) =>
  video.video.duration * 1000

/** -1 before the first one. A section lasts until the next. */
export const findSectionAtTime = (
  { sections }: Pick<HealthProgramExerciseRecord, 'sections'>,
  currentTime: number,
) => ({ sectionIndex: sections.findLastIndex(({ start }) => start * 1000 <= currentTime) })

/** From the start of the session. */
export const getTotalTime = (
  durations: readonly number[],
  { exerciseIndex, currentTime }: ExerciseProgress,
) => sum(durations.slice(0, exerciseIndex)) + currentTime

export const formatRemainingTime = (totalTime: number, totalDuration: number) =>
  `-${msToTimeString(totalDuration - totalTime)}`

/** The part that lies at a distance, and how far into it. A gap belongs to the part before it. */
function placeIn(parts: readonly number[], distance: number, gap = 0) {
  let rest = Math.max(distance, 0)
  let index = 0
  while (index < parts.length - 1 && rest >= parts[index]! + gap) rest -= parts[index++]! + gap
  const part = parts[index]
  return { exerciseIndex: index, fraction: part ? Math.min(rest / part, 1) : 0 }
}

export const startOf = (durations: readonly number[], exerciseIndex: number): ExerciseProgress => ({
  exerciseIndex,
  currentTime: 0,
  duration: durations[exerciseIndex] ?? 0,
})

export function progressAtTime(durations: readonly number[], totalTime: number): ExerciseProgress {
  const { exerciseIndex, fraction } = placeIn(durations, totalTime)
  const start = startOf(durations, exerciseIndex)
  return { ...start, currentTime: fraction * start.duration }
}

interface Bar {
  width: number
  gap: number
  /** How the segments share the width. */
  shares: readonly number[]
}

/** What a touch on the bar means. */
export function progressAtPoint(
  x: number,
  { width, gap, shares }: Bar,
  durations: readonly number[],
): ExerciseProgress {
  const unit = (width - gap * (shares.length - 1)) / sum(shares)
  const segments = shares.map((share) => share * unit)
  const { exerciseIndex, fraction } = placeIn(segments, x, gap)
  const start = startOf(durations, exerciseIndex)
  return { ...start, currentTime: fraction * start.duration }
}
