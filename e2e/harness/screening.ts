import { expect, type Page } from '@playwright/test'
import { button, heading } from './find'
import type { Texts } from './index'

const PLACES = ['first', 'second', 'third', 'fourth', 'fifth', 'sixth'] as const
type Place = (typeof PLACES)[number]
type Category = 'prevention' | 'physicalActivity' | 'diet' | 'sleep' | 'mentalHealth' | 'baby' | 'woman'

/** The questions of the lifestyle screening, by their numbers from 1, and their choices, as the texts call them. */
export function screeningQuestions(page: Page, t: Texts) {
  const words = (category: Category, path: string) => t(`app:lifestyleScreening.${category}Category.${path}`)
  const path = (number: number) => `questions.${PLACES[number - 1]}`
  // Its end may agree with the member's gender: "dépassé(e)".
  const question = (category: Category, number: number) =>
    heading(page, words(category, `${path(number)}.question`).replace(/\(.*/, ''), { level: 1 })
  // An explanation may follow the choice.
  const choice = (category: Category, number: number, place: Place) =>
    button(page, new RegExp(`^${words(category, `${path(number)}.choices.${place}.text`)}`))

  return {
    question,
    choice,
    /** Answers the first questions of a category, from its introduction on: `answer('sleep', 'first', 'third')`. */
    async answer(category: Category, ...places: Place[]) {
      if (category !== 'prevention') await button(page, words(category, 'intro.cta'), { exact: true }).click()
      for (const [index, place] of places.entries()) {
        await expect(question(category, index + 1)).toBeVisible()
        await choice(category, index + 1, place).click()
      }
    },
  }
}
