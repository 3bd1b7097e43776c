/*
 * Holds what programmes have in common: default values for the fields they may leave out, and a
 * writer for tasks, reminders, the coach and reasons to quit. A programme spreads the defaults
 * into its record first and then sets its own fields. The defaults are checked as a partial
 * record, so a programme still has to supply the remaining required fields itself. Spreading
 * copies only the top level, so the empty lists are shared between programmes and mustn't be
 * changed in place.
 */
import type { HealthProgramRecord, HealthProgramTaskRecord } from '../../../../src/api-sdk/content/programs'
import type { HealthProgramReminder } from '../../../../src/api-sdk/content/values'
import type { Pen, Texts } from '../write'
import { programExercises } from './exercises'

/**
 * Texts of one task in both languages; task passes them through say, and an optional one left out
 * becomes null in the record.
 */
interface TaskTexts {
  title: Texts
  instructions?: Texts
  /** Without it, the day can't be skipped. */
  skip?: Texts
  encouragement?: Texts
}

/** What a programme leaves out unless it says otherwise. */
export const bare = {
  theme: null,
  enrollmentCardCover: null,
  recommendationConditions: [],
  presentation: null,
  coaches: [],
  bookingConfirmationMessages: [],
  programReadyMessages: [],
  promotionalCardSubtitle: null,
  startCardCoverPicture: null,
  startCardSubtitle: null,
  coachCardTitle: null,
  coachCardSubtitle: null,
  clinicConversationTopic: null,
  clinicBookingSessionType: null,
  conditionAliases: [],
  startSurveyCta: null,
  hasSurveyProgressBar: true,
  shouldHideSummaryScreen: false,
  allowBingeing: false,
  iconCode: null,
  iconName: null,
  achievementCode: null,
  surveySteps: [],
  surveyDiagnosis: null,
  postSurveyVideos: [],
  postSurveyFlow: null,
  bookingFlow: null,
  notifications: null,
  postExerciseFlow: null,
  offBoardingFlow: null,
  reasonToQuitGenericFeedbacks: [],
} satisfies Partial<HealthProgramRecord>

/**
 * moveBetter imports this under the name skip, which lets it pass the text to task by shorthand.
 */
export const skipDay: Texts = { fr: 'Passer cette journée', en: 'Skip this day' }

/** Writes the parts that several programmes share. */
export function programWriter(pen: Pen) {
  const { say, picture } = pen
  // Built once per programWriter call and kept for every task made with it, so tasks that name the
  // same id share one exercise object.
  const exercises = programExercises(pen)

  // A null title is allowed and stays null; only a real one goes through say.
  const reminder = (
    id: string,
    title: Texts | null,
    message: Texts,
    tags: string,
  ): HealthProgramReminder => ({
    id,
    title: title && say(title),
    message: say(message),
    tags,
    showsCoachPicture: false,
  })

  return {
    reminder,

    // Exercises follow the order of exerciseIds, not that of the full list: ['px-1', 'px-2'] gives
    // those two in turn. more is spread last and replaces whole fields, so passing completion
    // would drop the entry built here along with its skip and encouragement texts.
    task: (
      id: string,
      { title, instructions, skip, encouragement }: TaskTexts,
      exerciseIds: string[],
      more: Partial<HealthProgramTaskRecord> = {},
    ): HealthProgramTaskRecord => ({
      __typename: 'HealthProgramTaskRecord',
      id,
      title: say(title),
      condition: null,
      authorPrefix: null,
      showFilterTags: false,
      exercises: exerciseIds.flatMap((wanted) =>
        exercises.filter((one) => one.id === wanted).map((exercise) => ({ condition: null, exercise })),
      ),
      completion: [
        {
          instructions: instructions ? say(instructions) : null,
          description: null,
          startCta: null,
          continueCta: null,
          doneCta: say({ fr: 'J’ai terminé', en: 'I’m done' }),
          restartCta: null,
          skipCta: skip ? say(skip) : null,
          encouragementMessage: encouragement ? say(encouragement) : null,
        },
      ],
      feedback: null,
      reminders: [],
      ...more,
    }),

    noe: {
      picture: picture('ma-2', 288, 288),
      firstName: 'Noé',
      lastName: 'Garnier',
      gender: 'male' as const,
      medicalAdminId: 'ma-2',
      availability: 1,
    },

    reasonsToQuit: [
      {
        feedbackTitle: say({ fr: 'Je n’ai pas le temps', en: 'I don’t have the time' }),
        feedbackId: 'no_time',
      },
    ],
  }
}
