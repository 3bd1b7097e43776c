import type { HealthSurveyItem } from '@/api-sdk/content/surveys'
import { toFirstTask, toSpace, toTask, type ProgramStep } from '../destinations'
import type { FullHealthProgram } from '../program/HealthProgram'
import { openingOf } from './steps'

interface Page {
  name: string
  params: object | undefined
}

/** How the programme's pages go on. A screen hands it to `navigation.dispatch`. */
export type ProgramMove =
  { type: 'PUSH' | 'NAVIGATE'; payload: Page } | { type: 'RESET'; payload: { index: number; routes: Page[] } }

const pageOf = ([name, params]: ProgramStep): Page => ({ name, params })

export function toItem(
  { slug }: Pick<FullHealthProgram, 'slug'>,
  next: HealthSurveyItem,
  current?: HealthSurveyItem,
): ProgramMove {
  const { type, page } = openingOf(next, current)
  return { type, payload: pageOf([`HealthProgramSurvey${page}`, { programSlug: slug, itemId: next.id }]) }
}

export const toDiagnosis = ({ slug }: Pick<FullHealthProgram, 'slug'>): ProgramMove => ({
  type: 'PUSH',
  payload: pageOf(['HealthProgramSurveyDiagnosis', { programSlug: slug }]),
})

/** A page that follows the survey. Back leads to the space, since the answers have been sent. */
export const toPageAfterSurvey = (step: ProgramStep): ProgramMove => ({
  type: 'RESET',
  payload: { index: 0, routes: [pageOf(step)] },
})

/** For whoever joins a programme that they follow already. */
export const backToSpace = (program: Pick<FullHealthProgram, 'slug' | 'spaceSlug'>): ProgramMove => ({
  type: 'NAVIGATE',
  payload: pageOf(toSpace(program)),
})

/** The first day, with its session open. Back leads to the day and then to the space, not into the survey. */
export function toFirstDay(program: Pick<FullHealthProgram, 'slug' | 'spaceSlug' | 'tasks'>): ProgramMove {
  const [first] = program.tasks
  const step = toFirstTask(program, program.tasks)
  if (!first) return { type: 'NAVIGATE', payload: pageOf(step) }
  const day = toTask(program, first)
  const routes = (step[0] === day[0] ? [day] : [day, step]).map(pageOf)
  return { type: 'RESET', payload: { index: routes.length - 1, routes } }
}
