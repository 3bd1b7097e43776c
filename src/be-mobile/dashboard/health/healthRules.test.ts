import type { MedicalAdminSpecialty } from '@/api-sdk/clinic/enums'
import { firstExperiment, secondExperiment } from '../../services/experiments'
import { areEnough, joinNumbers, splitNumbers } from './booking/childNumbers'
import { orderTeam, PINNED_IDS } from './tab/teamOrder'
import { offeredTopics } from './triage/topics'

const [first, second] = PINNED_IDS
const SPECIALTIES: Record<string, MedicalAdminSpecialty> = {
  gp: 'general_practitioner',
  gp2: 'general_practitioner',
  diet: 'dietitian',
  psy: 'psychologist',
  [first]: 'optician',
  [second]: 'general_practitioner',
}

// prettier-ignore
test.each([
  [['psy', 'gp', 'diet'], ['gp', 'diet', 'psy']],
  [['gp', 'gp2', 'psy'], ['gp', 'psy', 'gp2']],
  [['psy', 'gp', second, first], [first, second, 'gp', 'psy']],
  [[second, 'gp', 'psy'], [second, 'psy', 'gp']],
])('the team %j is shown as %j', (listed, shown) => {
  const team = listed.map((id) => ({ id, medicalSpecialty: SPECIALTIES[id]! }))
  expect(orderTeam(team).map(({ id }) => id)).toEqual(shown)
})

test('wellbeing topics need the specialists, and nothing is offered before the rights are known', () => {
  expect(offeredTopics(undefined)).toEqual([])
  expect(offeredTopics({ wellbeingSpecialists: true })).toHaveLength(12)
  expect(offeredTopics({ wellbeingSpecialists: false }).join()).toBe(
    'general,skin,child,woman,pain,sport,travel',
  )
})

// prettier-ignore
test.each([
  [[], [false, 'Home', 'control'], [false, 'treatment2']],
  [['1', '1HealthTabDefaulted', '2', '2Cohort2'], [true, 'Health', 'treatment'], [true, 'treatment']],
  [['1', '2Cohort1', '2Cohort2'], [true, 'Home', 'control'], [false, 'control']],
])('the experiment flags %j', (flags: string[], one, two) => {
  const isOn = (flag: string) => flags.includes(flag.replace('healthServicesExperiment', ''))
  expect(Object.values(firstExperiment(isOn))).toEqual(one)
  expect(Object.values(secondExperiment(isOn))).toEqual(two)
})

test('a child’s numbers come back from their text, and from no other', () => {
  const numbers = { eid: '610123456789', nrn: '15062112345' }
  expect(joinNumbers(numbers)).toBe('eID: 610-1234567-89 / NRN: 15.06.21-123.45')
  expect(splitNumbers(joinNumbers(numbers))).toEqual(numbers)
  expect(splitNumbers('15062112345')).toEqual({ eid: '', nrn: '' })
})

test.each([
  ['15062112345', '610123456789', true],
  ['15062112345', '', true],
  ['15062112345', '6101234', false],
  ['150621', '610123456789', false],
])('a doctor can be booked for a child with the numbers "%s" and "%s": %s', (nrn, eid, isPossible) => {
  expect(areEnough({ nrn, eid })).toBe(isPossible)
})
