/*
 * Checks the tabs made from a team, written as a name and its members' ids. In the first case the
 * turns give g1 p1, then g2 p2, then g3.
 */
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { categoriesOf } from './categories'

/**
 * No tab is expected for x, so x1 appears only under all, at the end.
 */
const specialties = { g: 'general_practitioner', p: 'psychologist', d: 'dietitian', x: 'midwife' }
const person = (id: string) => ({ id, medicalSpecialty: specialties[id[0] as 'g'] }) as MedicalAdmin

test.each([
  [
    ['p1', 'g1', 'g2', 'g3', 'p2'],
    ['all: g1 p1 g2 p2 g3', 'general_practitioner: g1 g2 g3', 'psychologist: p1 p2'],
  ],
  [
    ['x1', 'd2', 'd1'],
    ['all: d2 d1 x1', 'dietitian: d2 d1'],
  ],
  [[], ['all: ']],
])('the team %j has the tabs %j', (ids, tabs) => {
  const categories = categoriesOf(ids.map(person))
  expect(categories.map(({ name, members }) => `${name}: ${members.map(({ id }) => id).join(' ')}`)).toEqual(
    tabs,
  )
})
