import { fitShape } from '@/api-sdk/core'
import { healthProfessionalShape, type HealthProfessional } from '@/api-sdk/fr/records/healthProfessional'
import { getOpenTimesUIConstraints } from './geometry'
import {
  getNextAvailabilityKey,
  getNextAvailableTime,
  getTypesOfAvailability,
  hasKnownOpeningTimes,
} from './openingTimes'

const slot = (startTime: string, endTime: string, availabilityType?: string) => ({
  startTime,
  endTime,
  availabilityType,
})
const [morning, afternoon] = [slot('08:30', '12:00'), slot('14:00', '19:15')]

test.each([
  [{ 1: [morning, afternoon] }, 8, 20],
  [{ 1: [slot('09:00', '12:00')] }, 6, 16],
  [{ 0: [slot('07:45', '19:00')] }, 6, 20],
  [{ 1: [slot('05:00', '05:20'), slot('05:00', '23:00', 'unknown'), slot('8:00', '24:00')] }, 7, 17],
])('%j spans from %d to %d', (openTimes, startHour, endHour) => {
  const { hourLabels } = getOpenTimesUIConstraints(openTimes)
  expect([hourLabels[0], hourLabels.at(-1)]).toEqual([`${startHour}`, `${endHour}`])
})

// The 2nd of March 2026 is a Monday.
test.each([
  ['02T08:00', { 1: [afternoon, morning] }, 'todayStarting', '08:30'],
  ['02T08:30', { 1: [morning] }, 'todayUntil', '08:30'],
  ['02T12:30', { 1: [morning, afternoon] }, 'todayStarting', '14:00'],
  ['02T12:30', { 1: [morning], 2: [afternoon] }, 'tomorrowStarting', '14:00'],
  ['02T12:30', { 1: [morning] }, 'availableDayTime.nextWeek', '08:30'],
  ['07T12:30', { 0: [afternoon], 1: [morning] }, 'availableDayTime.thisWeek', '14:00'],
])('on %s, %j is next open %s %s', (moment, openTimes, key, startTime) => {
  const now = new Date(`2026-03-${moment}`)
  const next = getNextAvailableTime(openTimes, now)!
  expect([getNextAvailabilityKey(next, now), next.startTime]).toEqual([key, startTime])
})

test('a malformed slot or day costs only itself', () => {
  const broken = [slot('8h', '12:00'), slot('15:00', '14:00'), slot('08:00', '12:00', 'unknown'), {}]
  expect(hasKnownOpeningTimes({ 1: broken })).toBe(false)

  const openTimes = { 1: [...broken, { startTime: 8 }, slot('08:00', '09:00', 'home_visit')], 2: 'closed' }
  const fit = fitShape<HealthProfessional>(
    { id: 1, placeOfPractices: [{ id: 'a', openTimes }] },
    healthProfessionalShape,
  )
  expect(fit.fits && getTypesOfAvailability(fit.value.placeOfPractices[0]?.openTimes)).toEqual(['home_visit'])
})
