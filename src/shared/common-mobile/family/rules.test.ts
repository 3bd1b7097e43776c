import { birthDateProblem, getDependentAge } from './ages'
import { computeDependentContribution } from './contribution'
import { tellApart } from './tellApart'

afterEach(() => jest.useRealTimers())
const setToday = (day: string) => jest.useFakeTimers({ now: new Date(`${day}T12:00`) })

test.each([
  ['percentage', 1001, 33, 670.67],
  ['percentage', 2600, null, 2600],
  ['cents', 5000, 2000, 3000],
  ['cents', 5000, 6000, -1000],
  ['cents', null, 100, undefined],
])('in %s, a price of %s less a share of %s leaves %s', (participationSchema, price, share, left) => {
  const others = { primaryPrice: 1, primaryParticipation: 1, childPrice: 1, childParticipation: 1 }
  const pricing = { ...others, participationSchema, partnerPrice: price, partnerParticipation: share }
  expect(computeDependentContribution('partner', pricing)).toBe(left)
})

test.each([
  ['2000-03-10', '2025-03-30', 24],
  ['2000-03-10', '2025-03-31', 25],
  ['2000-02-29', '2025-02-28', 25],
  ['2003-02-10', '2028-02-28', 24],
  ['2025-03-10', '2025-03-12', 0],
  [null, '2025-03-12', 25],
])('born on %s, on %s a person counts %i years', (birthDate, today, age) => {
  setToday(today)
  expect(getDependentAge(birthDate)).toBe(age)
})

test.each([
  ['2025-06-15', 'NoValidation', undefined],
  ['2025-06-16', 'NoValidation', 'Invalid'],
  [null, 'LessThan25', 'Invalid'],
  ['2007-06-15', 'MoreThan18', undefined],
  ['2007-06-16', 'MoreThan18', 'MoreThan18'],
  ['2000-05-01', 'LessThan25', 'LessThan25'],
  ['2000-06-01', 'MoreThan25', 'MoreThan25'],
] as const)('the birth date %s under %s: %s', (day, rule, problem) => {
  setToday('2025-06-15')
  expect(birthDateProblem(day, rule)).toBe(problem)
})

test('a parent and a child of one name are told apart by their years', () => {
  const family = [
    { firstName: 'Jan', birthDate: '1974-03-02' },
    { firstName: 'Lotte', birthDate: '1976-05-21' },
    { firstName: 'Jan', birthDate: '2009-11-30' },
    { firstName: 'Jan', birthDate: null },
  ]
  const names = tellApart(family, ({ firstName }) => firstName)
  expect(names).toEqual(['Jan (1974)', 'Lotte', 'Jan (2009)', 'Jan'])
})
