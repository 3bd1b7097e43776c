/*
 * Checks the rules for search results that need neither a screen nor a network: merging, naming,
 * ordering, time filters, wording and the area searched. The helpers at the top build index
 * records and pass them through the real mapping, so the tests also depend on how `mapAlgoliaItem`
 * reads raw fields. Ids double as labels, which lets a test state an expected order as a plain
 * list.
 */
import { mapAlgoliaItem, type DoctorRecord } from '@/api-sdk/es/doctorRecords'
import { filterDoctorByTimeFilters, placeLabel } from '../filters/filterRules'
import { bookingStartDateFromContractInfo } from './bookingStartDate'
import { buildAlgoliaRegion } from './doctorsIndex'
import { formatRating, nextAvailabilityWording } from './labels'
import { getDoctorsCountInClinic, mergeDoctorSearchResults, mergeDoctorsInSameClinic } from './merging'
import {
  getSortedDoctorsAndAvailabilitiesByDistanceToPosition,
  sortDoctorsByAvailabilities,
  type DoctorWithSlots,
} from './ordering'
import { formatDoctorNameWithPrefix } from './presentation'

const result = (objectID: string, fields: Partial<DoctorRecord> = {}) =>
  mapAlgoliaItem({ objectID, ...fields })

/**
 * The keys of `counts` serve as both specialties and codes, so `{ s1: 2 }` is a clinic with two
 * doctors in s1.
 */
const clinic = (id: string, name: string, phone: string | null, counts: Record<string, number>) =>
  result(id, {
    is_point_of_service: true,
    clinic_zir_id: id,
    network_name: name,
    address_phone_1: phone,
    specialties: Object.keys(counts),
    medical_specialties_with_counts: Object.entries(counts).map(([code, count]) => ({
      zir_code: code,
      zir_name: code,
      doctor_count: count,
    })),
  })

/**
 * Without `lat` the position is incomplete, which makes a doctor without coordinates. Hours are
 * local, on one fixed day.
 */
const withSlots = (id: string, hours: string[], lat?: number): DoctorWithSlots => [
  result(id, { _geoloc: { lat, lng: -3.7 } }),
  hours.map((hour) => ({ start: new Date(`2027-01-04T${hour}`), end: new Date('2027-01-04T23:00') })),
]
const idsOf = (items: DoctorWithSlots[]) => items.map(([{ kivoId }]) => kivoId)

// Text is read as numbers, but a zero longitude or an empty latitude makes the whole position
// null.
test.each([
  [
    { lat: '40.4', lng: '-3.7' },
    { lat: 40.4, lng: -3.7 },
  ],
  [{ lat: 40.4, lng: 0 }, null],
  [{ lat: '', lng: 3 }, null],
  [null, null],
])('the position %j is read as %j', (_geoloc, geoloc) => {
  expect(result('a', { _geoloc }).geoloc).toEqual(geoloc)
})

test('clinics that differ by accents become one, and the records that were given stay as they are', () => {
  const given = [
    result('doctor'),
    clinic('a', 'Clínica Sol', 'P1', { s1: 2 }),
    {
      ...clinic('b', 'Clinica Sol', 'P2', { s1: 3, s2: 1 }),
      bookableActivities: [{ id: 'act', specialty: 's2' }],
    },
    clinic('c', 'clinica sol', null, {}),
  ]
  // Taken before merging, to show at the end that folding wrote nothing into the given records.
  const before = JSON.stringify(given)
  const merged = mergeDoctorSearchResults(given)
  // `c` differs from the others by its capitals and so keeps its own row; the doctor was given
  // first but follows the clinics.
  expect(merged.map(({ kivoId }) => kivoId)).toEqual(['a', 'c', 'doctor'])
  expect(merged[0]).toMatchObject({
    networkName: 'Clínica Sol',
    mergedClinicZirIds: ['a', 'b'],
    bookableActivities: [{ id: 'act' }],
    phoneNumbersToSpecialties: [
      ['P2', ['s1', 's2']],
      ['P1', ['s1']],
    ],
  })
  // s1 adds 2 and 3 from the two records, s2 has 1 from the second alone, and s3 is in neither.
  expect(['s1', 's2', 's3'].map((code) => getDoctorsCountInClinic(merged[0]!, code))).toEqual([5, 1, 0])
  expect(JSON.stringify(given)).toBe(before)
})

test.each([
  [{ languages: [], topRated: false }, ['alone']],
  [{ languages: ['en'], topRated: false }, ['employed', 'alone']],
  [{ languages: [], topRated: true }, ['employed', 'alone']],
])('under %j the doctors %j keep a row of their own', (filters, ids) => {
  const doctors = [result('employed'), result('alone', { is_doctor_without_clinic: true })]
  expect(mergeDoctorsInSameClinic(doctors, filters).map(({ kivoId }) => kivoId)).toEqual(ids)
})

// One listed code among several is enough for the title, as with 01000 beside 64000. The clinic
// gets none despite its code, for it has no professional name.
test.each<[Partial<DoctorRecord>, string]>([
  [
    { professional_name: 'Gil Ruiz, Ana', ga_gender: 'female', specialty_codes: ['01000'] },
    'Dra. Ana Gil Ruiz',
  ],
  [{ professional_name: 'A, B, C', specialty_codes: ['64000', '01000'] }, 'Dr. B C A'],
  [{ professional_name: 'Gil, Ana', ga_gender: 'female', specialty_codes: ['64000'] }, 'Ana Gil'],
  [{ network_name: ' Clínica Sol ', specialty_codes: ['01000'] }, 'Clínica Sol'],
  [{ specialty_codes: ['01000'] }, ''],
])('%j is called "%s"', (fields, name) => {
  const prefixes = { defaultPrefix: 'Dr.', drAbbreviationsByGender: { male: 'Dr.', female: 'Dra.' } }
  expect(formatDoctorNameWithPrefix(result('a', fields), prefixes)).toBe(name)
})

test('both orders keep everybody: who has no slot or no coordinates comes last', () => {
  const items = [
    withSlots('nowhere', ['08:00']),
    withSlots('far', ['10:00'], 40.5),
    withSlots('none', [], 40.41),
    withSlots('near', ['09:00'], 40.41),
  ]
  expect(idsOf(sortDoctorsByAvailabilities(items))).toEqual(['nowhere', 'near', 'far', 'none'])
  // `near` and `none` lie at the same point, so the one slot of `near` decides.
  expect(
    idsOf(getSortedDoctorsAndAvailabilitiesByDistanceToPosition(items, { lat: 40.4, lng: -3.7 })),
  ).toEqual(['near', 'none', 'far', 'nowhere'])
})

test('the times of day part at noon and at six', () => {
  const items = ['11:59', '12:00', '17:59', '18:00'].map((hour) => withSlots(hour, [hour]))
  // The result keeps the order of the items, not that of the filters.
  expect(idsOf(filterDoctorByTimeFilters(items, ['evening', 'morning']))).toEqual(['11:59', '18:00'])
  expect(idsOf(filterDoctorByTimeFilters(items, ['afternoon']))).toEqual(['12:00', '17:59'])
})

// The 9th is the Saturday that ends the week. The 10th is only four days off, but a new week has
// begun.
test.each([
  ['01-06', 'today'],
  ['01-07', 'tomorrow'],
  ['01-09', 'onWeekDay'],
  ['01-10', 'inOneWeek'],
  ['01-21', 'inTwoWeeks'],
  ['01-31', 'inMonth'],
])('seen from Wednesday 6 January, %s is told as %s', (day, wording) => {
  expect(nextAvailabilityWording(new Date(`2027-${day}T17:00`), '2027-01-06')).toBe(wording)
})

// Ratings come in hundredths: 435 is 4.35, shown with one decimal.
test.each([
  [435, 12, '★ 4.4 (12)'],
  [400, null, '★ 4'],
  [null, 12, ''],
])('a rating of %s by %s people reads "%s"', (rating, ratingCount, text) => {
  expect(formatRating({ rating, ratingCount })).toBe(text)
})

test('a long place is cut', () => {
  // The limit of 25 counts the letters and spaces that are kept; the three dots come on top.
  expect(placeLabel({ label: 'Madrid', subLabel: 'Comunidad de Madrid' }, 25)).toBe(
    'Madrid Comunidad de Madri...',
  )
})

test('the map searches its whole width and the middle of its height', () => {
  expect(buildAlgoliaRegion({ latitude: 40, longitude: -3, latitudeDelta: 1, longitudeDelta: 2 })).toEqual([
    39.6, -4, 40.4, -2,
  ])
})

test('slots are asked for from the start of a cover that is still to come', () => {
  expect(bookingStartDateFromContractInfo({ coverageStartDate: '2027-03-01' }, '2027-02-28')).toBe(
    '2027-03-01',
  )
  expect(bookingStartDateFromContractInfo({ coverageStartDate: '2027-03-01' }, '2027-03-02')).toBe(
    '2027-03-02',
  )
  // Without a contract the answer is null, not today.
  expect(bookingStartDateFromContractInfo(undefined, '2027-03-02')).toBeNull()
})
