// What a member sees between the survey and their first day.
import type { FullHealthProgram } from '../program/HealthProgram'
import { toFirstDay, toPageAfterSurvey, type ProgramMove } from '../survey/programSteps'

type Program = Pick<FullHealthProgram, 'slug' | 'spaceSlug' | 'tasks' | 'postSurveyVideos' | 'postSurveyFlow'>

export const afterWelcomeFilm = (program: Program): ProgramMove =>
  program.postSurveyFlow
    ? toPageAfterSurvey(['HealthProgramPostSurveyFlow', { programSlug: program.slug }])
    : toFirstDay(program)

export const afterSurvey = (program: Program): ProgramMove =>
  program.postSurveyVideos.length > 0
    ? toPageAfterSurvey(['HealthProgramPostSurveyVideo', { programSlug: program.slug }])
    : afterWelcomeFilm(program)
