/*
 * Works out where a breathing sequence stands from the time passed alone, without any state. Phase
 * lengths are turned from seconds into whole milliseconds first, so the total and the current step
 * agree on where each rhythm ends.
 */
import type { BreathingSequenceStep } from '@/api-sdk/content/exercises'

const PHASES = ['inhale', 'inhaleHold', 'exhale', 'exhaleHold'] as const

export interface CurrentBreathingStep {
  type: (typeof PHASES)[number]
  /** In milliseconds. */
  remainingTime: number
}

const toMs = (seconds: number) => Math.round(seconds * 1000)
const lengthOfOne = (rhythm: BreathingSequenceStep) =>
  PHASES.reduce((sum, phase) => sum + toMs(rhythm[phase]), 0)

/** In milliseconds. */
export const getTotalTime = (sequence: readonly BreathingSequenceStep[]) =>
  sequence.reduce((sum, rhythm) => sum + rhythm.repetitions * lengthOfOne(rhythm), 0)

/** Gives nothing before the start and after the end. */
export function getCurrentStep(
  sequence: readonly BreathingSequenceStep[],
  timePassed: number,
  started: boolean,
): CurrentBreathingStep | undefined {
  if (!started) return undefined
  let time = timePassed
  for (const rhythm of sequence) {
    const length = lengthOfOne(rhythm)
    // An exact end belongs to the next rhythm. A rhythm without length or repetitions is also
    // passed over here, so the remainder below never divides by zero.
    if (time >= length * rhythm.repetitions) {
      time -= length * rhythm.repetitions
      continue
    }
    time %= length
    for (const type of PHASES) {
      // At 13,000 ms into a 16 s round of four equal phases, `time` falls to 9000, 5000 and 1000,
      // and the last phase has 3000 left. A phase of zero length leaves `time` as it was.
      const remainingTime = toMs(rhythm[type]) - time
      if (remainingTime > 0) return { type, remainingTime }
      time = -remainingTime
    }
  }
  return undefined
}

export function getMillisecondsToHoursMinutesSeconds(ms: number) {
  const seconds = Math.floor(Math.max(0, ms) / 1000)
  return {
    hours: Math.floor(seconds / 3600),
    minutes: Math.floor(seconds / 60) % 60,
    seconds: seconds % 60,
  }
}
