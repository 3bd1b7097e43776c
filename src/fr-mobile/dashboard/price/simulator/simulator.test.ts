import type { UserState } from '@/api-sdk/fr/records/user'
import { getReferenceState } from './getReferenceState'
import { getInitialFields, processData } from './simulatorFields'

const inputs = [
  { fieldType: 'monthly_salary', currentValue: 310_050 },
  { fieldType: 'option', currentValue: '2' },
  { fieldType: 'partner_age', currentValue: 40 },
  {
    fieldType: 'children_age',
    ageRanges: [
      { min: 0, max: 3, currentCount: 2 },
      { min: 4, max: 10, currentCount: 1 },
    ],
  },
]
const present = getInitialFields(inputs)

test.each([
  [{}, 310_050, ['primary 42, 2', 'partner 40, 2', 'children 0, 2', 'children 0, 2', 'children 4, 2']],
  [{ hasPartner: false, childrenCounts: [0, 1], optionName: '' }, 310_050, ['primary 42', 'children 4']],
  [
    { monthlySalary: '', primaryAge: '55', childrenCounts: [0, 0] },
    undefined,
    ['primary 55, 2', 'partner 40, 2'],
  ],
])('the present situation with %j', (changes, salary, people) => {
  const { beneficiaries, monthlySalaryInCents } = processData({ ...present, ...changes }, inputs)
  expect(monthlySalaryInCents).toBe(salary)
  expect(
    beneficiaries.map(
      ({ type, age, policyOptionNumber: option }) => `${type} ${age}${option ? `, ${option}` : ''}`,
    ),
  ).toEqual(people)
})

const state = (id: number, type: UserState['type'], isStarted = true) =>
  ({ id, type, isStarted, isEnded: false, startDate: '2026-01-01' }) as UserState

test.each([
  [[state(1, 'pending_individual'), state(2, 'individual')], 2],
  [[state(1, 'employee'), state(2, 'individual', false)], 2],
  [[state(1, 'beneficiary'), state(2, 'employee')], 2],
  [[state(1, 'beneficiary')], undefined],
])('the cover that is priced, case %#', (states, id) => expect(getReferenceState(states)?.id).toBe(id))
