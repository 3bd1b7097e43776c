// The exercises of a programme's tasks. Four kinds also exist on their own, with fewer fields.
import { audioFile, breathingStep } from './exercises'
import {
  either,
  filledList,
  flag,
  kind,
  list,
  maybe,
  nullable,
  number,
  optional,
  record,
  text,
  wholeList,
  type Field,
  type ValueOf,
} from './fields'
import { articleAuthor } from './prevention'
import { spaceRef } from './articleSummary'
import { structuredText } from './structuredText'
import {
  contentColor,
  contentFile,
  contentImage,
  contentVideo,
  filterTag,
  reminder,
  subtitleFile,
  subtitleLocale,
  typeLabel,
} from './values'

/** What every kind has. The editors may leave most of it out. */
const common = {
  id: text,
  title: text,
  /** What ends in "InProgram" beats its namesake inside a programme. */
  titleInProgram: maybe(text),
  description: maybe(text),
  excerpt: maybe(text),
  duration: maybe(text),
  durationInProgram: maybe(text),
  equipment: maybe(text),
  contentType: maybe(typeLabel),
  content: maybe(structuredText),
  contentInProgram: maybe(structuredText),
  reminders: optional(list(reminder)),
}
const filterTags = list(filterTag)
const gradient = { backgroundGradientColorTop: contentColor, backgroundGradientColorBottom: contentColor }

const videoExercise = kind('StandaloneVideoRecord', {
  ...common,
  duration: nullable(text),
  contentType: nullable(typeLabel),
  filterTags,
  extraInfo: nullable(text),
  coverPicture: contentImage,
  source: contentVideo,
  subtitles: nullable(subtitleFile),
  _allSubtitlesLocales: list(subtitleLocale),
})

const articleExercise = kind('PreventionArticleRecord', {
  ...common,
  duration: optional(text),
  filterTags,
  content: structuredText,
  space: nullable(spaceRef),
  coverPicture: contentImage,
  author: nullable(articleAuthor),
  trackingName: text,
  clinicMedicalTopic: optional(text),
  coverageCategory: optional(text),
})

const infographicExercise = kind('StandaloneInfographicRecord', {
  ...common,
  thumbnail: contentImage,
  duration: nullable(text),
  contentType: nullable(typeLabel),
  filterTags: optional(filterTags),
  slides: filledList(contentImage),
})

const breathingExercise = kind('StandaloneBreathingExerciseRecord', {
  ...common,
  thumbnail: contentImage,
  filterTags,
  content: nullable(structuredText),
  slug: text,
  iconName: text,
  breathingSequence: wholeList(breathingStep),
  ...gradient,
})

const meditationExercise = kind('StandaloneMeditationExerciseRecord', {
  ...common,
  thumbnail: contentImage,
  duration: text,
  durationInProgram: nullable(text),
  filterTags,
  content: nullable(structuredText),
  slug: text,
  iconName: text,
  ...gradient,
  audio: audioFile,
  audioInProgram: nullable(audioFile),
})

const aiExercise = kind('StandaloneAiExerciseRecord', {
  ...common,
  thumbnail: contentImage,
  description: nullable(text),
  duration: nullable(text),
  contentType: nullable(typeLabel),
  filterTags,
  extraInfo: nullable(text),
  /** Names the exercise to the assistant's service. */
  exerciseType: number,
  debugPrompt: nullable(text),
  initialMessage: text,
})

const videoSection = record({ title: text, /** In seconds. */ start: number })
const demo = record({ title: text, video: contentVideo })

export const programVideoExercise = kind('HealthProgramExerciseRecord', {
  ...common,
  thumbnail: contentImage,
  contentType: nullable(typeLabel),
  filterTags,
  subtitle: nullable(text),
  extraInfo: nullable(text),
  countdownText: nullable(text),
  video: contentVideo,
  musicTrack: nullable(contentFile),
  musicTrackVolume: number,
  /** "0:03" stands still for three seconds. */
  freezeDuration: text,
  showCountdown: nullable(flag),
  showTime: nullable(flag),
  sections: list(videoSection),
  /** Shown before the exercise begins. */
  demo: nullable(demo),
})
export type HealthProgramExerciseRecord = ValueOf<typeof programVideoExercise>

const educationExercise = kind('HealthProgramEducationExerciseRecord', {
  ...common,
  thumbnail: contentImage,
  duration: text,
  filterTags: optional(filterTags),
  educationalContent: structuredText,
  completeCta: nullable(text),
  author: record({ name: text, specialty: text, avatar: contentImage }),
})
export type HealthProgramEducationExerciseRecord = ValueOf<typeof educationExercise>

const questionRef = nullable(record({ id: text }))

const writtenQuestion = record({
  id: text,
  title: text,
  subtitle: nullable(text),
  emoji: nullable(text),
  submitCta: nullable(text),
  freeTextAnswerPlaceholder: nullable(text),
  acknowledgementParagraph: nullable(text),
  answers: list(record({ title: text, followUpQuestion: questionRef })),
  preFilledFreeTextAnswers: list(record({ title: text })),
  /** The question that follows a free answer. */
  followUpQuestion: questionRef,
})
export type WrittenExerciseQuestion = ValueOf<typeof writtenQuestion>

const writtenExercise = kind('HealthProgramWrittenExerciseRecord', {
  ...common,
  thumbnail: contentImage,
  duration: text,
  filterTags: optional(filterTags),
  numberSteps: number,
  // One may lead to another.
  questions: wholeList(writtenQuestion),
})
export type HealthProgramWrittenExerciseRecord = ValueOf<typeof writtenExercise>

const kinds = [
  videoExercise,
  articleExercise,
  infographicExercise,
  breathingExercise,
  meditationExercise,
  aiExercise,
  programVideoExercise,
  educationExercise,
  writtenExercise,
] as const
export const exercise = either(...kinds)
export type ExerciseRecord = ValueOf<typeof exercise>

/** The service gives even a title only kind by kind. */
export const exerciseTitle: Field<{ title: string }> = {
  ...record({ title: text }),
  selection: () => `{ ${kinds.map(({ kind }) => `... on ${kind} { title }`).join(' ')} }`,
}
