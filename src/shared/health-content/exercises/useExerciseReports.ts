import { useEffect, useEffectEvent, useState } from 'react'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import type { OnExerciseEvent } from './BreathingCircleAnimation'
import type { ExerciseOpening } from './feature'

interface Exercise {
  id: string
  slug: string
  title: string
}

/** Leaves the member a breath before the screen closes. */
const CLOSES_AFTER_MS = 1000

const screenNames = { breathing: 'BreathingExerciseScreen', meditation: 'MeditationExerciseScreen' }

/**
 * What analytics and the opener learn of an exercise on a screen of its own: seen, begun, then done or left.
 * A moment after the end comes `onOver`, unless the screen is gone by then.
 */
export function useExerciseReports(
  exerciseType: 'breathing' | 'meditation',
  exercise: Exercise | undefined,
  { spaceId, spaceSlug, callbacks }: ExerciseOpening,
  onOver: () => void,
) {
  const { trackEvent } = useTracking()
  const [isDone, setIsDone] = useState(false)
  const { id, slug, title } = exercise ?? {}

  useEffect(() => {
    if (!id) return
    const item = { id, trackingName: slug, title, spaceId, spaceSlug }
    trackEvent({ name: 'screen_viewed', properties: { content: screenNames[exerciseType], item } })
  }, [trackEvent, exerciseType, id, slug, title, spaceId, spaceSlug])

  const close = useEffectEvent(onOver)
  useEffect(() => {
    if (!isDone) return
    const timer = setTimeout(() => close(), CLOSES_AFTER_MS)
    return () => clearTimeout(timer)
  }, [isDone])

  const track = (change: 'started' | 'done' | 'skipped', percentCompleted?: number) =>
    trackEvent({
      name: `meditation_breathing_exercise_${change}`,
      properties: { exercise: title, exerciseType, percentCompleted, spaceId, spaceSlug },
    })

  const onEvent: OnExerciseEvent = (name, timePassed, totalTime) => {
    const part = totalTime > 0 ? timePassed / totalTime : undefined
    if (name === 'started') track('started', part)
    if (name !== 'completed') return
    setIsDone(true)
    track('done', part)
  }

  function onMaxProgress(part: number) {
    if (!isDone) track('skipped', part)
    callbacksOf(callbacks)?.onMaxProgress(part)
  }

  return { onEvent, onMaxProgress }
}
