// Health programmes: whole for the one that is followed, light for the catalogue.
import { contentQuery, makeValidateArrayFunc, makeValidateFunc } from './contentQuery'
import { standaloneVideo } from './exercises'
import {
  either,
  filledList,
  flag,
  integer,
  kind,
  list,
  nullable,
  number,
  oneOf,
  record,
  single,
  text,
  wholeList,
  type ValueOf,
} from './fields'
import { exercise, exerciseTitle, programVideoExercise } from './programExercises'
import {
  bookingFlow,
  offBoardingFlow,
  postExerciseEventPlaces,
  postExerciseFlow,
  postSurveyFlow,
  postSurveyVideo,
  reasonToQuit,
  surveyDiagnosis,
} from './programJourney'
import { surveyItem } from './surveys'
import { contentColor, contentFile, contentImage, reminder } from './values'

const themeAnimation = record({
  id: text,
  animation: contentFile,
  artboardName: text,
  stateMachineName: text,
  fit: oneOf('cover', 'contain', 'fill', 'fitWidth', 'fitHeight', 'none', 'scaleDown'),
  alignment: oneOf(
    'topLeft',
    'topCenter',
    'topRight',
    'centerLeft',
    'center',
    'centerRight',
    'bottomLeft',
    'bottomCenter',
    'bottomRight',
  ),
  isForegroundLayer: flag,
})
export type HealthProgramThemeAnimation = ValueOf<typeof themeAnimation>

const theme = record({
  isDarkTheme: flag,
  backgroundColor: nullable(contentColor),
  backgroundImage: nullable(contentImage),
  /** Separated by commas. */
  supportedInputs: text,
  animations: list(themeAnimation),
  breathingAnimation: nullable(themeAnimation),
  meditationAnimation: nullable(themeAnimation),
})
export type HealthProgramTheme = ValueOf<typeof theme>

const coach = record({
  picture: contentImage,
  firstName: text,
  lastName: text,
  gender: oneOf('male', 'female'),
  medicalAdminId: text,
  availability: number,
})
export type HealthProgramCoach = ValueOf<typeof coach>

const presentation = record({
  id: text,
  title: text,
  video: nullable(standaloneVideo),
  videoPreviewPicture: nullable(contentImage),
  testimonial: nullable(record({ content: text, author: text })),
})
export type ProgramPresentation = ValueOf<typeof presentation>

const conditionAlias = record({ name: text, condition: text })
export type ConditionAlias = ValueOf<typeof conditionAlias>

const message = record({ message: text })

const condition = nullable(text)

const taskSummary = kind('HealthProgramTaskRecord', {
  id: text,
  title: text,
  condition,
  exercises: list(record({ condition, exercise: exerciseTitle })),
})
export type HealthProgramTaskSummary = ValueOf<typeof taskSummary>

const segmentSummary = kind('HealthProgramTaskSegmentRecord', {
  title: text,
  slug: text,
  condition,
  tasks: list(taskSummary),
})

const taskFeedback = record({
  id: text,
  question: text,
  answers: filledList(record({ id: text, title: text })),
})
export type TaskFeedback = ValueOf<typeof taskFeedback>

const completion = record({
  instructions: nullable(text),
  description: nullable(text),
  startCta: nullable(text),
  continueCta: nullable(text),
  doneCta: text,
  restartCta: nullable(text),
  skipCta: nullable(text),
  encouragementMessage: nullable(text),
})

const task = kind('HealthProgramTaskRecord', {
  id: text,
  title: text,
  condition,
  authorPrefix: nullable(text),
  showFilterTags: flag,
  exercises: list(record({ condition, exercise })),
  completion: single(completion),
  feedback: nullable(taskFeedback),
  reminders: list(reminder),
})
export type HealthProgramTaskRecord = ValueOf<typeof task>

/** A run of tasks for one sort of member. */
const segment = kind('HealthProgramTaskSegmentRecord', {
  title: text,
  slug: text,
  condition,
  tasks: list(task),
})
export type HealthProgramTaskSegmentRecord = ValueOf<typeof segment>

const lightFields = {
  id: text,
  fullTitle: text,
  title: text,
  /** Names the programme in the store, in requests and in its flag. */
  slug: text,
  spaceSlug: text,
  icon: contentImage,
  theme: nullable(theme),
  enrollmentCardCover: nullable(contentImage),
  recommendationConditions: list(record({ level: oneOf('high', 'medium', 'low'), condition: text })),
  presentation: nullable(presentation),
  coaches: list(coach),
  bookingConfirmationMessages: list(message),
  programReadyMessages: list(message),
  promotionalCardTitle: text,
  promotionalCardSubtitle: nullable(text),
  startCardCoverPicture: nullable(contentImage),
  startCardTitle: text,
  startCardSubtitle: nullable(text),
  coachCardTitle: nullable(text),
  coachCardSubtitle: nullable(text),
  clinicMedicalAdminSpecialty: text,
  clinicConversationSpecialty: text,
  clinicConversationTopic: nullable(text),
  clinicBookingSessionType: nullable(text),
  surveyMedicalProfileSourceType: text,
  conditionAliases: list(conditionAlias),
  startSurveyCta: nullable(text),
  hasSurveyProgressBar: flag,
  shouldHideSummaryScreen: flag,
  /** Without it, a task that was first worked on today keeps the next one locked until tomorrow. */
  allowBingeing: flag,
  iconCode: nullable(text),
  iconName: nullable(text),
  achievementCode: nullable(text),
  surveySteps: list(record({ title: nullable(text), subtitle: nullable(text) })),
}

const lightProgram = record({
  ...lightFields,
  tasks: list(either(taskSummary, segmentSummary)),
  postExerciseFlow: nullable(postExerciseEventPlaces),
})
export type LightHealthProgramRecord = ValueOf<typeof lightProgram>

const notifications = record({
  /** The first day for which reminders are planned. */
  startsOnDay: integer(0, 4294967295),
  schedule: list(
    record({
      daysOfInactivity: number,
      usesRemindersFromActiveTask: flag,
      /** Separated by commas. */
      notificationTags: text,
    }),
  ),
  reminders: list(reminder),
})
export type HealthProgramNotifications = ValueOf<typeof notifications>

const program = record({
  ...lightFields,
  /** Without one of them, exercises would come that its answer keeps away. */
  surveyItems: wholeList(surveyItem),
  surveyDiagnosis: nullable(surveyDiagnosis),
  postSurveyVideos: list(postSurveyVideo),
  postSurveyFlow: nullable(postSurveyFlow),
  bookingFlow: nullable(bookingFlow),
  tasks: list(either(task, segment)),
  notifications: nullable(notifications),
  postExerciseFlow: nullable(postExerciseFlow),
  offBoardingFlow: nullable(offBoardingFlow),
  reasonToQuitGenericFeedbacks: list(reasonToQuit),
})
export type HealthProgramRecord = ValueOf<typeof program>

const lightCustomProgram = record({ id: text, title: text, programSlug: text, tasks: list(taskSummary) })
export type LightCustomHealthProgramRecord = ValueOf<typeof lightCustomProgram>

/** Takes the place of a programme's tasks for one member. */
const customProgram = record({ id: text, programSlug: text, tasks: list(task) })
export type CustomHealthProgramRecord = ValueOf<typeof customProgram>

export const validateLightHealthPrograms = makeValidateArrayFunc(lightProgram, 'allLightHealthPrograms')
export const validateHealthProgram = makeValidateFunc(program, 'healthProgram')
export const validateLightCustomHealthPrograms = makeValidateArrayFunc(
  lightCustomProgram,
  'lightCustomHealthPrograms',
)
export const validateCustomHealthProgram = makeValidateFunc(customProgram, 'customHealthProgram')
export const validateCustomHealthPrograms = makeValidateArrayFunc(customProgram, 'customHealthPrograms')
export const validateHealthProgramVideoExercise = makeValidateFunc(
  programVideoExercise,
  'healthProgramVideoExercise',
)
export const validateHealthProgramTaskSegments = makeValidateArrayFunc(segment, 'healthProgramTaskSegments')
export const validateHealthProgramExercises = makeValidateArrayFunc(exercise, 'allHealthProgramExercises')

export const useAllLightHealthPrograms = contentQuery({
  operation: 'getAllLightHealthPrograms',
  key: 'healthPrograms',
  variables: {},
  root: 'allHealthPrograms',
  field: lightProgram,
  validate: validateLightHealthPrograms,
})

export const useHealthProgram = contentQuery({
  operation: 'getHealthProgram',
  key: 'healthProgram',
  variables: { programSlug: 'slug' },
  root: 'healthProgram',
  field: program,
  validate: validateHealthProgram,
  runsWhen: 'defined',
})

export const useCustomHealthProgram = contentQuery({
  operation: 'getCustomHealthProgram',
  key: 'healthProgramCustom',
  variables: { id: 'id' },
  root: 'customHealthProgram',
  field: customProgram,
  validate: validateCustomHealthProgram,
})

export const useLightCustomHealthPrograms = contentQuery({
  operation: 'getLightCustomHealthPrograms',
  key: 'healthProgramCustoms',
  variables: { ids: 'ids' },
  root: 'allCustomHealthPrograms',
  field: customProgram,
  validate: validateCustomHealthPrograms,
})

export const useHealthProgramVideoExercise = contentQuery({
  operation: 'getHealthProgramVideoExercise',
  key: 'healthProgramExercise',
  variables: { id: 'id' },
  root: 'healthProgramExercise',
  field: programVideoExercise,
  validate: validateHealthProgramVideoExercise,
  runsWhen: 'defined',
})

export const useAllHealthProgramExercises = contentQuery({
  operation: 'getAllHealthProgramExercises',
  key: 'healthProgramExercisesByIds',
  variables: { ids: 'ids' },
  root: 'allHealthProgramExercises',
  field: programVideoExercise,
  validate: validateHealthProgramExercises,
})
