import { sampleDoctors } from '@local-server/es/network/sampleDoctors'
import { mapAlgoliaItem } from '@/api-sdk/es/doctorRecords'
import { parseBookingDates } from './bookingDates'
import { specialtyOptions } from './specialtyOptions'
import { afterRefusal, firstStep, isAskedFor, refusalOf } from './steps'

const doctor = { doctorId: 'zd-1' }
const activity = { ...doctor, activityId: 'act-1' }
const slot = { ...activity, slot: { start: '', end: '' } }

test.each([
  [doctor, true, 'BookingSpecialty'],
  [activity, true, 'DoctorCalendar'],
  [slot, true, 'BookingConfirmation'],
  [slot, false, 'BookingPatient'],
])('a booking from %j by somebody alone: %s, begins at %s', (entry, isAlone, step) => {
  expect(firstStep(entry, isAlone)).toBe(step)
})

test.each([
  ['no-availability', slot, false, undefined],
  ['member-conflict', doctor, false, 'DoctorCalendar'],
  ['age-limit-violation', slot, false, 'BookingPatient'],
  ['age-limit-violation', activity, true, undefined],
  ['generic', slot, false, 'BookingConfirmation'],
] as const)('"%s" after %j, for somebody alone: %s, leads back to %s', (result, entry, isAlone, step) => {
  expect(afterRefusal(result, entry, isAlone)).toBe(step)
})

test.each([
  [
    { error: 'member-conflict', message: 'Busy' },
    { result: 'member-conflict', message: 'Busy' },
  ],
  [
    { error: 'on-holiday', message: 'Away' },
    { result: 'generic', message: 'Away' },
  ],
  [{}, { result: 'generic' }],
  [null, { result: 'generic' }],
])('an answer without a booking is never a success: %j', (answer, refusal) => {
  expect(refusalOf(answer)).toEqual(refusal)
})

test('a specialty is offered once, and takes its activity’s name when the doctor’s record has none', () => {
  const bookableActivities = [
    { id: 'a', specialty: '01000', name: 'Consulta' },
    { id: 'b', specialty: '01000', name: 'Revisión' },
    { id: 'c', specialty: '17001', name: 'Extracción' },
  ]
  expect(
    specialtyOptions({ bookableActivities, specialtyCodes: ['01000'], specialties: ['General'] }),
  ).toEqual([
    { activityId: 'a', code: '01000', name: 'General' },
    { activityId: 'c', code: '17001', name: 'Extracción' },
  ])
})

test.each([
  ['2024-03-05 10:30', 1, '2024-03-05T09:30:00.000Z'],
  ['2024-03-05 10:30:45', -3, '2024-03-05T13:30:00.000Z'],
])('%s at an offset of %d reads 10:30 everywhere, and is the moment %s', (text, timezone, moment) => {
  const { local, utc } = parseBookingDates({ startLocaltime: text, endLocaltime: text, timezone }).start
  expect([local, utc.toISOString()]).toEqual([new Date(2024, 2, 5, 10, 30), moment])
})

test.each([
  ['ALCALÁ DE HENARES', true],
  [null, true],
  ['Toledo', false],
])('a visit to a clinic in %s is the one that is asked for in Alcalá: %s', (city, expected) => {
  const [record] = sampleDoctors
  const doctor = {
    ...mapAlgoliaItem(record!),
    professionalName: undefined,
    networkName: 'Lab',
    city: 'Alcala de Henares',
  }
  const booking = { id: 1, startLocaltime: '2027-03-05 09:00', endLocaltime: '2027-03-05 09:15', timezone: 1 }
  const start = new Date(2027, 2, 5, 9).toISOString()
  expect(isAskedFor({ booking, clinic: { name: 'Lab', city } }, { start, doctor })).toBe(expected)
})
