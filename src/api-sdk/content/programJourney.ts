// What surrounds a programme's tasks: the steps after its survey, after a day, and at its end.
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
  text,
  wholeList,
  type ValueOf,
} from './fields'
import { contentImage, contentVideo, reminder } from './values'

export const surveyDiagnosis = record({
  /** The meter: a picture of its text between two curves, along which the cursor moves. */
  gradientTextImage: contentImage,
  gradientTextUpperCurvePath: text,
  gradientTextLowerCurvePath: text,
  /** The first one whose condition holds is shown, else the first. */
  levels: wholeList(
    record({
      condition: text,
      title: text,
      description: text,
      tagText: nullable(text),
      tagColor: nullable(text),
      tumbitPicture: contentImage,
      gradientTextPosition: number,
      cursorPosition: number,
    }),
  ),
  buttonLabel: text,
})
export type SurveyDiagnosis = ValueOf<typeof surveyDiagnosis>

export const postSurveyVideo = record({
  id: text,
  condition: nullable(text),
  previewPicture: contentImage,
  video: contentVideo,
  videoTitle: nullable(text),
  videoSubtitle: nullable(text),
  buttonTitle: text,
})
export type PostSurveyVideo = ValueOf<typeof postSurveyVideo>

export const postSurveyFlow = record({
  title: text,
  introStepMessage: text,
  coachStepMessage: text,
  coachStepMedicalAdminId: nullable(text),
  rewardStepMessage: text,
  day1StepMessage: text,
})
export type PostSurveyFlow = ValueOf<typeof postSurveyFlow>

const days = integer(-2147483648, 2147483647)

export const bookingFlow = record({
  title: text,
  subtitle: nullable(text),
  bookingCta: nullable(text),
  /** A session is offered only when a coach is free within so many days. */
  maxDaysForEnrollmentBooking: days,
  maxDaysForPostExerciseBooking: days,
})
export type BookingFlow = ValueOf<typeof bookingFlow>

const event = {
  /** When it comes: "50%" of the programme, or "3d" for its third day. */
  progress: text,
  titleOnProgressPath: nullable(text),
  title: text,
  message: text,
  slug: text,
  reminders: list(reminder),
}

const checkupQuestion = record({
  id: text,
  title: text,
  step: number,
  freeTextAnswerPlaceholder: nullable(text),
  submitCta: nullable(text),
  answers: filledList(record({ id: text, title: text, value: nullable(text) })),
  isEffectivenessQuestion: nullable(flag),
})
export type CheckupQuestion = ValueOf<typeof checkupQuestion>

const postExerciseEvent = either(
  kind('HealthProgramPostExerciseVideoEventRecord', { ...event, video: standaloneVideo }),
  kind('HealthProgramPostExerciseCheckupEventRecord', { ...event, questions: filledList(checkupQuestion) }),
  kind('HealthProgramPostExerciseRewardEventRecord', event),
  kind('HealthProgramPostExerciseTeleconsultationEventRecord', event),
)
export type PostExerciseEvent = ValueOf<typeof postExerciseEvent>

/** Enough to know on which day each event comes, and whether it keeps the next one closed. */
const eventPlace = { progress: text, slug: text }
export const postExerciseEventPlaces = record({
  events: list(
    either(
      kind('HealthProgramPostExerciseVideoEventRecord', eventPlace),
      kind('HealthProgramPostExerciseCheckupEventRecord', eventPlace),
      kind('HealthProgramPostExerciseRewardEventRecord', eventPlace),
      kind('HealthProgramPostExerciseTeleconsultationEventRecord', eventPlace),
    ),
  ),
})

export const postExerciseFlow = record({
  effectivenessQuestion: text,
  talkToHpTeamName: text,
  talkToHpTitle: text,
  talkToHpSubtitle: text,
  talkToHpPlaceholder: text,
  reminderTimeTitle: text,
  reminderTimeSubtitle: text,
  enrollmentMessage: text,
  bookedEnrollmentMessage: text,
  events: list(postExerciseEvent),
})
export type PostExerciseFlow = ValueOf<typeof postExerciseFlow>

export const offBoardingFlow = record({
  slides: list(
    record({
      title: text,
      emoji: nullable(text),
      contentType: oneOf('total_days', 'time_spent', 'number_of_exercises'),
      metrics: text,
      funFacts: list(record({ emoji: nullable(text), text, condition: nullable(text) })),
    }),
  ),
  effectivenessBeforeTitle: nullable(text),
  effectivenessNowTitle: nullable(text),
  rewardType: text,
})
export type OffBoardingFlow = ValueOf<typeof offBoardingFlow>

export const reasonToQuit = record({ feedbackTitle: text, feedbackId: text })
export type ReasonToQuitFeedback = ValueOf<typeof reasonToQuit>
