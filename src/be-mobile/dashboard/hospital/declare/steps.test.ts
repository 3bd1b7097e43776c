/*
 * Checks the rules behind the flow without rendering a screen: which step comes next, which days
 * are refused, what survives a changed answer, and what is finally sent. The answers are cut down
 * to the fields that each rule reads, hence the casts.
 */
import type { BeDependent } from '@/api-sdk/be/records/family'
import type { BeT } from '../../../typed'
import { isTooLongAgo } from '../../../member/stays'
import { stepAfter, toDeclaration, withAnswer, type Answers, type Step } from './steps'

// prettier-ignore
test.each<[Step, Answers['hospitalizationDeclarationType'], isAlone: boolean, Step]>([
  ['HospitalHome', 'disease', false, 'HospitalDependentChoice'],
  ['HospitalHome', 'disease', true, 'HospitalStayDuration'],
  ['HospitalHome', 'child_birth', true, 'HospitalChildbirthComplicationChoice'],
  ['HospitalDependentChoice', 'child_birth', false, 'HospitalChildbirthComplicationChoice'],
  ['HospitalDependentChoice', 'accident', false, 'HospitalStayDuration'],
  ['HospitalSummary', 'accident', false, 'HospitalFinish'],
])('after %s, for %s and alone: %s, comes %s', (step, hospitalizationDeclarationType, isAlone, next) => {
  // Someone alone with a disease skips both the question of who goes and the one about
  // complications, so the stay's length comes next. The summary is last in the order, so nothing
  // is found after it and the finish follows.
  expect(stepAfter(step, { hospitalizationDeclarationType }, isAlone)).toBe(next)
})

// The limit is ten days: the 10th is ten days before the 20th and passes, the 9th is eleven days
// before and is refused. A day to come is never too long ago.
test.each([
  ['2025-12-10', false],
  ['2025-12-09', true],
  ['2027-01-01', false],
])('on 20 December, a stay on %s is too long ago: %s', (day, isRefused) => {
  expect(isTooLongAgo(day, '2025-12-20')).toBe(isRefused)
})

// Each answer is partial, as one step gives it. The person is compared by id, so a new object with
// 2304 keeps the text, while 2302 drops it.
test.each<[string, Answers, string | undefined]>([
  ['another person', { dependent: { id: 2302 } as BeDependent }, undefined],
  ['another reason', { hospitalizationDeclarationType: 'disease' }, undefined],
  ['the same person', { dependent: { id: 2304 } as BeDependent }, 'Val'],
  ['another day', { plannedDate: '2026-01-05' }, 'Val'],
])('after going back for %s, only what still fits is kept', (_, answer, description) => {
  const answers: Answers = {
    hospitalizationDeclarationType: 'accident',
    dependent: { id: 2304 } as BeDependent,
    description: 'Val',
  }
  expect(withAnswer(answers, answer).description).toBe(description)
})

test('a circumstance is sent only with an accident, the length in words, and nothing while an answer is missing', () => {
  // Gives back the last part of the key, so the choice of "day" reads "day" and the description
  // becomes "day. Val".
  const t = ((key: string) => key.split('.').at(-1)) as BeT
  // The dependent and their user have different ids, as do the hit and its hospital, so the test
  // shows which is sent: 2104 and 71.
  const answers: Answers = {
    hospitalizationDeclarationType: 'accident',
    dependent: { id: 2304, user: { id: 2104 } } as BeDependent,
    stayDuration: 'day',
    description: 'Val',
    accidentCircumstance: 'school',
    plannedDate: '2026-01-05',
    roomType: 'multi',
    hospital: { id: 'h1', hospitalId: 71, siteName: 'De Linde', postalCode: null, city: null },
  }
  expect(toDeclaration(answers, t)).toMatchObject({
    description: 'day. Val',
    dependentId: 2104,
    hospitalId: 71,
    accidentCircumstance: 'school',
  })
  // "school" is still among the answers here, as after a change of reason, and must not be sent
  // with a disease.
  expect(
    toDeclaration({ ...answers, hospitalizationDeclarationType: 'disease' }, t)?.accidentCircumstance,
  ).toBeUndefined()
  expect(toDeclaration({ ...answers, hospital: undefined }, t)).toBeUndefined()
})
