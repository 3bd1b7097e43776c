/*
 * Gives example parameters for the routes of the programme features, one sampleRoutes call for
 * each feature. The results are spread into a single object, so if two features shared a route
 * name, the later one would replace the earlier. The parameter objects at the top are shared
 * between features: a change to one reaches all the routes that use it.
 */
import { sampleRoutes } from '@test/routes/samples'
import { programPlayer } from './player/feature'
import { programReminders } from './reminders/feature'
import { programPath } from './path/feature'
import { programCoach } from './coach/feature'
import { programDayEnd } from './day-end/feature'
import { programReward } from './reward/feature'
import { programWriting } from './writing/feature'
import { programSurvey } from './survey/feature'
import { healthSurvey } from './survey/stand-alone/feature'
import { programTask } from './task/feature'

/**
 * Also spread into the samples that need an itemId or an eventSlug besides the slug.
 */
const program = { programSlug: 'back-pain' }
/**
 * The stand-alone survey belongs to no programme, so its routes take this slug in place of a
 * programSlug.
 */
const surveySlug = 'health-survey'
/**
 * Serves the player and the end of the day as well as the task screens, so its task must suit all
 * of them.
 */
const task = { programSlug: 'back-pain', taskId: 't-1' }
/**
 * Used for both the exercise and its completed screen, which therefore show the same one.
 */
const written = { programSlug: 'back-pain', taskId: 't-6', exerciseId: 'w-1' }
const guided = { programSlug: 'move-better', taskId: 'mb-7', exerciseId: 'ai-1' }

/**
 * Most samples use back-pain; move-better and better-sleep stand in where a route is shown with
 * another programme. The exercise player of a space takes a spaceSlug and no programSlug.
 */
export const samples = {
  ...sampleRoutes(programSurvey, {
    HealthProgramPresentation: program,
    HealthProgramSurveyQuestion: { ...program, itemId: 'q-1' },
    HealthProgramSurveyTransition: { ...program, itemId: 'q-3' },
    HealthProgramSurveyDiagnosis: { programSlug: 'move-better' },
  }),
  ...sampleRoutes(healthSurvey, {
    HealthSurveyQuestion: { surveySlug, itemId: 'hs-1-age' },
    HealthSurveyTransition: { surveySlug, itemId: 'hs-1-start' },
    HealthSurveyCalculation: { surveySlug },
    HealthSurveyDebugModal: { surveySlug },
  }),
  ...sampleRoutes(programTask, {
    HealthProgramTask: task,
    HealthProgramTaskSkipModal: task,
    HealthProgramTaskFeedbackModal: task,
    HealthProgramTaskCompleted: task,
    HealthProgramEducationExercise: { programSlug: 'move-better', taskId: 'mb-8', exerciseId: 'e-1' },
    HealthProgramDebugModal: program,
  }),
  ...sampleRoutes(programPlayer, {
    HealthProgramLiveExercisePlayer: task,
    HealthProgramVideo: program,
    SpaceProgramExercisePlayer: { exerciseId: 'px-1', spaceSlug: 'back-pain' },
  }),
  ...sampleRoutes(programReminders, {
    HealthProgramSettingsModal: program,
    HealthProgramQuitModal: program,
    HealthProgramReminderTimeModal: program,
  }),
  ...sampleRoutes(programPath, { HealthProgramSummary: program }),
  ...sampleRoutes(programCoach, {
    HealthProgramBookingIntro: program,
    HealthProgramBookingSkipModal: program,
    HealthProgramPostSurveyVideo: { programSlug: 'better-sleep' },
    HealthProgramPostSurveyFlow: { programSlug: 'move-better' },
  }),
  ...sampleRoutes(programDayEnd, {
    HealthProgramPostExercise: task,
    HealthProgramPostExerciseAppointment: { ...program, eventSlug: 'talk' },
    HealthProgramPostExerciseCheckup: { ...program, eventSlug: 'halfway' },
    HealthProgramPostExerciseVideo: { programSlug: 'move-better', eventSlug: 'video' },
  }),
  ...sampleRoutes(programReward, {
    HealthProgramReward: program,
    HealthProgramOffBoarding: { programSlug: 'move-better' },
    HealthProgramOffBoardingEffectiveness: { programSlug: 'move-better' },
  }),
  ...sampleRoutes(programWriting, {
    HealthProgramWrittenExercise: written,
    HealthProgramWrittenExerciseCompleted: written,
    HealthProgramAIExercise: guided,
    HealthProgramAIExerciseCompleted: guided,
  }),
}
