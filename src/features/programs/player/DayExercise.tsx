import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import type { HealthProgramThemeAnimation } from '@/api-sdk/content/programs'
import { BreathingExercise } from '@/shared/health-content/exercises/BreathingExercise'
import type { OnExerciseEvent } from '@/shared/health-content/exercises/BreathingCircleAnimation'
import { MeditationExercise } from '@/shared/health-content/exercises/MeditationExercise'
import { getExerciseSubtitle } from '../program/descriptions'
import type { HealthProgram, HealthProgramTask } from '../program/HealthProgram'
import { useT } from '../program/typed'
import { HealthProgramVideoPlayer } from './HealthProgramVideoPlayer'
import { HealthProgramExercisePlayer } from './session/HealthProgramExercisePlayer'
import { useLiveContentTrackingEvents } from './useLiveContentTrackingEvents'

interface Props {
  program: HealthProgram
  task: HealthProgramTask
  exercise: ExerciseRecord
  onComplete(): void
  onClose(): void
}

const toSource = (animation: HealthProgramThemeAnimation | null | undefined) =>
  animation ? { ...animation, url: animation.animation.url } : undefined

/** Plays an exercise of a day, in the player of its kind. Only a film that stands alone doesn't end the day. */
export function DayExercise({ program, task, exercise, onComplete, onClose }: Props) {
  const t = useT()
  const trackLiveContent = useLiveContentTrackingEvents(program, task)
  const complete: OnExerciseEvent = (name) => name === 'completed' && onComplete()

  switch (exercise.__typename) {
    case 'StandaloneVideoRecord':
      return (
        <HealthProgramVideoPlayer
          program={program}
          video={exercise}
          subtitle={getExerciseSubtitle(exercise, t)}
          onVideoPlayerEvent={trackLiveContent}
          onClose={onClose}
        />
      )
    case 'HealthProgramExerciseRecord':
      return (
        <HealthProgramExercisePlayer
          program={program}
          task={task}
          exercises={task.exercises.flatMap(({ exercise: one }) =>
            one.__typename === 'HealthProgramExerciseRecord' ? [one] : [],
          )}
          trackingData={{
            taskId: task.id,
            day: task.day,
            type: 'HealthProgramVideo',
            programSlug: program.slug,
            spaceSlug: program.spaceSlug,
          }}
          onComplete={onComplete}
        />
      )
    case 'StandaloneBreathingExerciseRecord':
      return (
        <BreathingExercise
          exercise={exercise}
          animation={toSource(program.theme?.breathingAnimation)}
          autoPlay
          showBack
          onBreathingExerciseEvent={complete}
        />
      )
    case 'StandaloneMeditationExerciseRecord':
      return (
        <MeditationExercise
          exercise={{ ...exercise, audio: exercise.audioInProgram ?? exercise.audio }}
          animation={toSource(program.theme?.meditationAnimation)}
          autoPlay
          showBack
          onMeditationExerciseEvent={complete}
        />
      )
    default:
      return null
  }
}
