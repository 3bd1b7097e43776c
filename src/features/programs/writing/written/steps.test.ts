/*
 * Plays lists of acts through a small branching exercise and checks both the questions met and
 * what is stored at the end. The stored record is read back through `readStoredAnswers`, so the
 * writing and the reading of answers are tested together.
 */
import type { WrittenExerciseQuestion } from '@/api-sdk/content/programExercises'
import type { ProgramT } from '../../program/typed'
import { answer, begin, collectAnswers, currentAnswer, currentQuestion, stepBack, stepOn } from './steps'
import { readStoredAnswers } from './storedAnswers'

const link = (id?: string) => (id ? { id } : null)
/**
 * `ready` maps the title of a ready-made answer to the id it leads to. Without `next`, as for '5',
 * the follow-up is null and the way ends there.
 */
const question = (id: string, next?: string, ready: Record<string, string> = {}) =>
  ({
    id,
    title: `${id}?`,
    followUpQuestion: link(next),
    answers: Object.entries(ready).map(([title, to]) => ({ title, followUpQuestion: link(to) })),
  }) as WrittenExerciseQuestion

// A record lists such ids from the smallest to the largest.
const exercise = {
  numberSteps: 3,
  questions: [
    question('30', '10', { 'For {{ name }}, work': '20', Home: '10' }),
    question('20', '5'),
    question('10', '5'),
    question('5'),
  ],
}
const format = (template: string) => template.replace('{{ name }}', 'Karim')
const t = ((_: string, { prefilledAnswers }: { prefilledAnswers: string }) =>
  `Chosen: ${prefilledAnswers}`) as unknown as ProgramT

const WORK = 'For Karim, work'

/** Answers as a member does: "<" goes back, "=" sends what stands there, "+" chooses a ready-made text. */
function play(acts: string[]) {
  let progress = begin(exercise)
  const seen = ['30']
  for (const act of acts) {
    // Read before the act, so "=" and "+" build on what was already given at this question.
    const there = currentAnswer(progress)
    if (act === '<') progress = stepBack(progress)!
    else if (act.startsWith('+')) progress = answer(progress, { ...there, suggestions: [act.slice(1)] })
    else {
      progress = answer(progress, act === '=' ? there : { ...there, typed: act })
      const next = stepOn(exercise, progress, format)
      // The last answer is already in `progress` here, so leaving the loop loses nothing.
      if (!next) break
      progress = next
    }
    if (!act.startsWith('+')) seen.push(currentQuestion(exercise, progress)!.id)
  }
  // Keys that look like integers come out ascending, 5, 20, 30, so the expected order rests on
  // `step`.
  const stored = readStoredAnswers(collectAnswers(exercise, progress, format, t))
  return [seen.join(' '), stored.map((one) => `${one.question} ${one.answer}`).join(', ')]
}

// In the second row 'own {{ name }}' equals no formatted title, so the follow-up of question 30
// itself, 10, is taken, and the text is stored unformatted.
test.each([
  [[WORK, 'sitting', 'walk'], '30 20 5', `30? ${WORK}, 20? sitting, 5? walk`],
  [['own {{ name }}', 'x', ''], '30 10 5', '30? own {{ name }}, 10? x, 5? '],
  [[WORK, 'sitting', '<', '<', 'Home', 'x', 'walk'], '30 20 5 20 30 10 5', '30? Home, 10? x, 5? walk'],
  // What was written or chosen before is still there, and leads the same way.
  [[WORK, 'sitting', '<', '<', '=', '=', 'walk'], '30 20 5 20 30 20 5', `30? ${WORK}, 20? sitting, 5? walk`],
  [['Home', '+{{ name }}', 'x', ''], '30 10 5', '30? Home, 10? x\nChosen: Karim, 5? '],
])('%j leads through %s', (acts, questions, stored) => {
  expect(play(acts)).toEqual([questions, stored])
})
