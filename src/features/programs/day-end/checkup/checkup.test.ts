import type { CheckupQuestion } from '@/api-sdk/content/programJourney'
import { getCheckupPages, isPageAnswered, writeCheckup } from './checkup'

const question = (id: string, step: number, more: Partial<CheckupQuestion> = {}): CheckupQuestion => ({
  id,
  step,
  title: `${id}, {{ name }}?`,
  answers: [],
  freeTextAnswerPlaceholder: null,
  submitCta: null,
  isEffectivenessQuestion: null,
  ...more,
})
const pace = question('Pace', 2, {
  answers: [{ id: 'fast', title: 'Too fast', value: null }],
  freeTextAnswerPlaceholder: 'More?',
})
const back = question('Back', 1, { isEffectivenessQuestion: true })
const wish = question('Wish', 2, { freeTextAnswerPlaceholder: 'Yours' })

test('a page holds the questions of a step, and needs a level and a choice, but no words', () => {
  const [first, second] = getCheckupPages([pace, back, wish])
  expect([first, second]).toEqual([[back], [pace, wish]])
  expect(isPageAnswered(first!, {})).toBe(false)
  expect(isPageAnswered(first!, { Back: { rating: 0 } })).toBe(true)
  expect(isPageAnswered(second!, { Pace: { text: 'Slower' } })).toBe(false)
  expect(isPageAnswered(second!, { Pace: { answerId: 'fast' } })).toBe(true)
})

test('the coach reads the editors’ words as written for the member, and the member’s own as typed', () => {
  const answers = {
    Back: { rating: 4 },
    Pace: { answerId: 'fast', text: ' {{ name }} \n' },
    Wish: { text: ' ' },
  }
  const words = {
    title: 'Check-up',
    format: (template: string) => template.replace('{{ name }}', 'Zoe'),
    rate: (rating: number) => `${rating}/10`,
  }
  expect(writeCheckup([pace, back, wish], answers, words)).toBe(
    'Check-up\n\nBack, Zoe?\n4/10\n\nPace, Zoe?\nToo fast\n{{ name }}',
  )
})
