// What members play on its own: videos, breathing exercises and meditations.
import { contentQuery, makeValidateArrayFunc, makeValidateFunc } from './contentQuery'
import {
  either,
  filledList,
  kind,
  list,
  nullable,
  number,
  record,
  text,
  textLike,
  wholeList,
  type ValueOf,
} from './fields'
import { articleSummary } from './articleSummary'
import { structuredText } from './structuredText'
import {
  contentColor,
  contentImage,
  contentVideo,
  filterTag,
  subtitleFile,
  subtitleLocale,
  typeLabel,
} from './values'

const NAME = '[a-z\\d\\u00a1-\\uffff]+'
const LABEL = `${NAME}(?:-${NAME})*`
const HOST = `(?:${LABEL}\\.)+[a-z\\u00a1-\\uffff]{2,}`
const PRIVATE = '(?:10|127)\\.|169\\.254\\.|192\\.168\\.|172\\.(?:1[6-9]|2\\d|3[01])\\.'
const BYTE = '(?:1?\\d{1,2}|2[0-4]\\d|25[0-5])'
const IP = `(?!${PRIVATE})(?:[1-9]\\d?|1\\d\\d|2[01]\\d|22[0-3])(?:\\.${BYTE}){2}\\.(?:[1-9]\\d?|1\\d\\d|2[0-4]\\d|25[0-4])`

/** A track on a public host. Its address may not lead into the phone's own network. */
export const audioFile = record({
  url: textLike(
    new RegExp(`^(?:https?|ftp)://(?:\\S+(?::\\S*)?@)?(?:${IP}|${HOST})(?::\\d{2,5})?(?:/\\S*)?$`, 'i'),
  ),
})

/** One rhythm. The phases are in seconds, and 0 leaves one out. */
export const breathingStep = record({
  repetitions: number,
  inhale: number,
  inhaleHold: number,
  exhale: number,
  exhaleHold: number,
})
export type BreathingSequenceStep = ValueOf<typeof breathingStep>

export const standaloneVideo = kind('StandaloneVideoRecord', {
  id: text,
  title: text,
  /** Shown as it is. Without it, the length of the source counts. */
  duration: nullable(text),
  extraInfo: nullable(text),
  contentType: nullable(typeLabel),
  filterTags: list(filterTag),
  coverPicture: contentImage,
  source: contentVideo,
  subtitles: nullable(subtitleFile),
  _allSubtitlesLocales: list(subtitleLocale),
})
export type StandaloneVideoRecord = ValueOf<typeof standaloneVideo>

const listed = {
  id: text,
  title: text,
  slug: text,
  iconName: text,
  thumbnail: contentImage,
  filterTags: list(filterTag),
}
const gradient = { backgroundGradientColorTop: contentColor, backgroundGradientColorBottom: contentColor }

/** What a space's library gives of a breathing exercise: enough to list it, too little to play it. */
export const breathingSummary = kind('StandaloneBreathingExerciseRecord', {
  ...listed,
  breathingSequence: wholeList(breathingStep),
})

export const standaloneBreathingExercise = kind('StandaloneBreathingExerciseRecord', {
  ...listed,
  breathingSequence: wholeList(breathingStep),
  content: nullable(structuredText),
  ...gradient,
})
export type StandaloneBreathingExerciseRecord = ValueOf<typeof standaloneBreathingExercise>

/** "12:30" is twelve and a half minutes. */
const lengths = { duration: text, durationInProgram: nullable(text) }

export const meditationSummary = kind('StandaloneMeditationExerciseRecord', { ...listed, ...lengths })

export const standaloneMeditationExercise = kind('StandaloneMeditationExerciseRecord', {
  ...listed,
  ...lengths,
  audio: audioFile,
  audioInProgram: nullable(audioFile),
  content: nullable(structuredText),
  ...gradient,
})
export type StandaloneMeditationExerciseRecord = ValueOf<typeof standaloneMeditationExercise>

const exerciseCategory = record({
  id: text,
  title: text,
  exercises: filledList(either(standaloneBreathingExercise, standaloneMeditationExercise, articleSummary)),
})
export type StandaloneExerciseCategory = ValueOf<typeof exerciseCategory>

export const validateStandaloneVideo = makeValidateFunc(standaloneVideo, 'standaloneVideo')
export const validateStandaloneExerciseCategories = makeValidateArrayFunc(
  exerciseCategory,
  'allStandaloneExerciseCategories',
)
export const validateStandaloneBreathingExercise = makeValidateFunc(
  standaloneBreathingExercise,
  'standaloneBreathingExercise',
)
export const validateStandaloneMeditationExercise = makeValidateFunc(
  standaloneMeditationExercise,
  'standaloneMeditationExercise',
)

export const useAllStandaloneExerciseCategories = contentQuery({
  operation: 'getAllStandaloneExerciseCategories',
  key: 'getAllStandaloneExerciseCategories',
  variables: {},
  root: 'allStandaloneExerciseCategories',
  field: exerciseCategory,
  validate: validateStandaloneExerciseCategories,
})

export const useStandaloneBreathingExercise = contentQuery({
  operation: 'getBreathingExercise',
  key: 'breathingExercise',
  variables: { breathingExerciseId: 'id' },
  root: 'standaloneBreathingExercise',
  field: standaloneBreathingExercise,
  validate: validateStandaloneBreathingExercise,
})

export const useStandaloneMeditationExercise = contentQuery({
  operation: 'getMeditationExercise',
  key: 'meditationExercise',
  variables: { meditationExerciseId: 'id' },
  root: 'standaloneMeditationExercise',
  field: standaloneMeditationExercise,
  validate: validateStandaloneMeditationExercise,
})

export const useStandaloneVideo = contentQuery({
  operation: 'findStandaloneVideoById',
  key: 'findStandaloneVideoLessonById',
  variables: { id: 'id' },
  root: 'standaloneVideo',
  field: standaloneVideo,
  validate: validateStandaloneVideo,
  runsWhen: 'defined',
})
