// Which page of a survey follows which.
import {
  isHealthSurveyItemQuestion,
  isHealthSurveyItemTransition,
  type HealthSurveyItem,
  type HealthSurveyQuestion,
} from '@/api-sdk/content/surveys'
import type { MedicalAnswers } from '../conditions/medicalProfile'

type Items = readonly HealthSurveyItem[]
type IsMet = (condition: string | null, answers: MedicalAnswers) => boolean

/** An item that the member has passed, with what it recorded. A transition records nothing. */
interface Passed {
  itemId: string
  answers: MedicalAnswers
}

/** The newest item is the last. */
export type Way = readonly Passed[]

const placeOf = (items: Items, itemId: string) => items.findIndex(({ id }) => id === itemId)

/** What led to an item. Whoever has gone back to it answers anew from there on. */
export function wayTo(items: Items, way: Way, itemId: string): Way {
  const before = items.slice(0, Math.max(placeOf(items, itemId), 0))
  return way.filter((passed) => before.some(({ id }) => id === passed.itemId))
}

/** A trait that was asked for twice has its later answer. */
export const answersOf = (way: Way): MedicalAnswers => Object.assign({}, ...way.map(({ answers }) => answers))

/** The next item whose condition holds over the answers. Nothing at the end. */
export const itemAfter = (items: Items, itemId: string, answers: MedicalAnswers, isMet: IsMet) =>
  items.slice(placeOf(items, itemId) + 1).find(({ condition }) => isMet(condition, answers))

/** Question after question shares one page, so Back shows the former one there. Otherwise it closes the page. */
export function questionBefore(items: Items, way: Way, itemId: string): HealthSurveyQuestion | undefined {
  const last = wayTo(items, way, itemId).at(-1)
  const item = items.find(({ id }) => id === last?.itemId)
  return item && isHealthSurveyItemQuestion(item) ? item : undefined
}

/** How an item's page opens. After a transition, "navigate" would fall back to the question below it. */
export function openingOf(next: HealthSurveyItem, current?: HealthSurveyItem) {
  if (isHealthSurveyItemTransition(next)) return { type: 'PUSH', page: 'Transition' } as const
  const isSamePage = current !== undefined && isHealthSurveyItemQuestion(current)
  return { type: isSamePage ? 'NAVIGATE' : 'PUSH', page: 'Question' } as const
}

/** False when the answers before it are gone, as after a reload. */
export const isReached = (items: Items, way: Way, itemId: string) =>
  placeOf(items, itemId) === 0 || wayTo(items, way, itemId).length > 0

/** From 0 to 1. Transitions don't count, and the last question fills the bar. */
export function surveyProgressAt(items: Items, itemId: string) {
  const upTo = items.slice(0, placeOf(items, itemId) + 1)
  return upTo.filter(isHealthSurveyItemQuestion).length / items.filter(isHealthSurveyItemQuestion).length
}
