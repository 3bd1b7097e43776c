import type { StandaloneVideoRecord } from '@/api-sdk/content/exercises'
import type { HealthProgramExerciseRecord } from '@/api-sdk/content/programExercises'
import { writeMinutes } from '@/features/programs/program/descriptions'
import type { ProgramT } from '@/features/programs/texts/typed'

type Described = 'contentType' | 'duration' | 'extraInfo'
export type VideoToDescribe =
  Pick<StandaloneVideoRecord, Described | 'source'> | Pick<HealthProgramExerciseRecord, Described | 'video'>

/** "Vidéo • 5 min • Débutant", as far as the editors have filled it in. Their length may also be left empty on purpose. */
export function formatExerciseInfo(exercise: VideoToDescribe, t: ProgramT) {
  const { video } = 'source' in exercise ? exercise.source : exercise.video
  const duration = exercise.duration ?? writeMinutes(video.duration, t)
  return [exercise.contentType?.label, duration, exercise.extraInfo].filter(Boolean).join(' • ')
}
