/*
 * Tests the small rules around onboarding: the shares an employer may pay, when a member's or a
 * company's onboarding is over, the style class of a product's colour, and the answers a visitor
 * has left in storage. Only the last group touches shared state.
 */
import { storage } from '@/foundation/storage'
import { LOCAL_STORAGE_FRENCH_QUALIFICATION } from '../client/storageKeys'
import { getParticipationChoices } from './getParticipationChoices'
import { getProductColorClass } from './getProductColorClass'
import { getQualificationData } from './getQualificationData'
import {
  hasCompletedIndividualOnboarding,
  hasFinishedOnboardingCompany,
  isCurrentlyOnboarding,
} from './status'

// The first list holds the present share and, if there is one, the extra share. 40 and 120 lie
// outside 50 to 100, so the whole list is offered. An extra 20 widens the range: 30 then lies
// inside it and starts the list, whereas 10 is still below it and leaves the list whole.
test.each([
  [[65], [65, 70, 80, 90, 100]],
  [[100], [100]],
  [[40], [50, 60, 70, 80, 90, 100]],
  [[120], [50, 60, 70, 80, 90, 100]],
  [
    [65, 75],
    [65, 70, 75, 80, 90, 100],
  ],
  [
    [30, 20],
    [30, 50, 60, 70, 80, 90, 100],
  ],
  [
    [10, 20],
    [20, 50, 60, 70, 80, 90, 100],
  ],
] as const)('an employer with the shares %j may choose %j', ([current, extra], choices) => {
  expect(getParticipationChoices(current, extra)).toEqual(choices)
})

// 'completed_by_admin' is the telling value: it ends an exemption, but an employee with it still
// counts as onboarding.
test('an onboarding ends by other values than an exemption does', () => {
  const statuses = [undefined, 'identity', 'completed', 'completed_without_proof', 'completed_by_admin']
  expect(statuses.map(isCurrentlyOnboarding)).toEqual([false, true, false, false, true])
  expect(hasCompletedIndividualOnboarding({ exemptionOnboardingStatus: 'completed_by_admin' })).toBe(true)
  expect(hasCompletedIndividualOnboarding({ employeeOnboardingStatus: 'completed_by_admin' })).toBe(false)
})

// In the first case the user's own company is completed, yet they look after another one only, so
// the answer is no. In the third there is no own company, and one ready company among those looked
// after is enough. In the last the own company has no status, so it isn't ready.
test('only a company’s administrator has finished its onboarding', () => {
  const user = {}
  const company = { id: 1, onboardingStatus: 'completed' } as const
  const signed = { id: 2, onboardingStatus: 'missing_signature_callback' } as const
  expect(hasFinishedOnboardingCompany({ user, company, adminedCompanies: [signed] })).toBe(false)
  expect(hasFinishedOnboardingCompany({ user, company, adminedCompanies: [company] })).toBe(true)
  expect(hasFinishedOnboardingCompany({ user, adminedCompanies: [{ id: 3 }, signed] })).toBe(true)
  expect(hasFinishedOnboardingCompany({ user, company: { id: 3 }, adminedCompanies: [{ id: 3 }] })).toBe(
    false,
  )
})

// An unknown colour such as violet falls back to 'positive', and an empty prefix also drops the
// hyphen.
test.each([
  ['pink', undefined, 'text-negative'],
  ['built', 'bg', 'bg-indigo'],
  ['violet', '', 'positive'],
])('a product in %s, with the prefix "%s", has the class "%s"', (color, prefix, name) => {
  expect(getProductColorClass(color, prefix)).toBe(name)
})

// JSON that is cut off counts the same as nothing stored.
test.each([
  ['{"employees":12}', { employees: 12 }],
  ['{"employees":', {}],
  [undefined, {}],
])('a company’s visitor who has left %s is known by %j', (kept, data) => {
  // The last row stores nothing, so without this it would read what an earlier row left behind.
  storage.remove(LOCAL_STORAGE_FRENCH_QUALIFICATION)
  if (kept) storage.setString(LOCAL_STORAGE_FRENCH_QUALIFICATION, kept)
  expect(getQualificationData()).toEqual(data)
})
