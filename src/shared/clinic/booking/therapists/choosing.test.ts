/*
 * Checks the filters, the values they offer and the order by availability on small made-up teams.
 * Therapists have one-letter ids, so a whole result can be compared as a short string.
 */
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { filterValues, matching, soonestFirst, type Filters } from './choosing'

const therapist = (id: string, traits: Partial<MedicalAdmin> = {}): MedicalAdmin => ({
  id,
  medicalSpecialty: 'psychologist',
  ...traits,
})
const idsOf = (therapists: MedicalAdmin[]) => therapists.map(({ id }) => id).join('')

const sleep = { slug: 'sleep', name: 'Sommeil' }
const couple = { slug: 'couple', name: 'Couple' }
/**
 * The second "sleep" has another name and the first therapist has an empty method, to show that
 * duplicates and blanks aren't offered. The third has no traits and passes only where nothing is
 * filtered.
 */
const team = [
  therapist('a', { languages: ['fr', 'en'], subspecialties: [sleep], therapyMethods: ['TCC', ''] }),
  therapist('b', { languages: ['nl', 'fr'], subspecialties: [couple, { ...sleep, name: 'Slaap' }] }),
  therapist('c'),
]

// With "nl" and "en", a passes by English and b by Dutch. With "nl" and "TCC" nobody is left, as
// each of them meets only one of the two.
test.each<[Filters, string]>([
  [{ languages: [] }, 'abc'],
  [{ languages: ['nl', 'en'] }, 'ab'],
  [{ languages: ['fr'], subspecialties: ['couple'] }, 'b'],
  [{ subspecialties: ['sleep'], therapyMethods: ['TCC'] }, 'a'],
  [{ languages: ['nl'], therapyMethods: ['TCC'] }, ''],
])('the filters %j leave "%s"', (filters, expected) => {
  expect(idsOf(matching(team, filters))).toBe(expected)
})

test('each value is offered once, under its first name', () => {
  expect(filterValues(team)).toEqual({
    availableLanguages: ['fr', 'en', 'nl'],
    availableSubspecialties: [sleep, couple],
    availableTherapyMethods: ['TCC'],
  })
})

test('the soonest comes first, equals keep their order, and who has no calendar comes last', () => {
  const free = (id: string, cachedNextAvailability: string | null) =>
    therapist(id, { booking: { cachedNextAvailability } })
  // The ids spell the expected order: b and c share a time, d has a calendar without a slot, and e
  // has no calendar.
  const therapists = [
    therapist('e'),
    free('d', null),
    free('b', '2027-01-05T09:00:00Z'),
    free('c', '2027-01-05T09:00:00Z'),
    free('a', '2026-12-28T17:30:00Z'),
  ]
  expect(idsOf(soonestFirst(therapists))).toBe('abcde')
})
