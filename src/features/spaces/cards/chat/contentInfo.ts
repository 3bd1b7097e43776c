import type { StandaloneVideoRecord } from '@/api-sdk/content/exercises'
import type { PreventionArticleRecord } from '@/api-sdk/content/prevention'
import type { HealthProgramExerciseRecord } from '@/api-sdk/content/programExercises'
import type { Translate } from '@/foundation/texts'
import { writeMinutes } from '@/features/programs/program/descriptions'
import type { ProgramT } from '@/features/programs/program/typed'

const join = (parts: (string | null | undefined)[]) => parts.filter(Boolean).join(' • ')

type Described = 'contentType' | 'duration' | 'extraInfo'
export type VideoToDescribe =
  Pick<StandaloneVideoRecord, Described | 'source'> | Pick<HealthProgramExerciseRecord, Described | 'video'>

/** "Vidéo • 5 min • Débutant", as far as the editors have filled it in. Their length may also be left empty on purpose. */
export function formatExerciseInfo(exercise: VideoToDescribe, t: ProgramT) {
  const { video } = 'source' in exercise ? exercise.source : exercise.video
  const duration = exercise.duration ?? writeMinutes(video.duration, t)
  return join([exercise.contentType?.label, duration, exercise.extraInfo])
}

export type ArticleKind = 'contentArticle' | 'contentVideoGroup'
type SpacesT = Translate<keyof typeof import('../../texts/fr.json')>

/** "Article • 4 min" or "3 leçons en vidéo". Lessons further down belong to the article's text. */
export function formatArticleInfo(
  { content, duration }: Pick<PreventionArticleRecord, 'content' | 'duration'>,
  kind: ArticleKind,
  t: SpacesT,
) {
  const group = content.blocks?.find((block) => block.__typename === 'PreventionArticleVideoLessonListRecord')
  const count = group?.lessons.length ?? 0
  return join([t(`medicalChat:conversation.hpSuggestion.${kind}.contentType`, { count }), duration])
}
