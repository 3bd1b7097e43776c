import { z } from 'zod'
import type { FlexbenCoverage } from '../../src/api-sdk/be/records/contract'
import { body, day, found } from '../http'
import type { Area, World } from '../world'
import { beFamilies, type Families } from './families'
import type { Insured } from './records'
import { act, care } from './sampleCares'
import { child, insured } from './samplePeople'

const chosen = (coverageModuleName: string, dental: boolean): FlexbenCoverage => ({
  coverageModuleName,
  dailyCare: true,
  hospitalization: true,
  dental,
  ambulatoryYearlyLimitCents: 150_000,
})

/** Each changes the family of one member for a single case. */
const SWITCHES: Record<string, (member: Insured, families: Families, world: World) => void> = {
  'later-cover': (member, { household }) => {
    member.policy.coverage.coverageStartDate = day(20)
    for (const person of household(member)) person.startDate = day(20)
  },
  'ended-cover': ({ policy }) => (policy.coverage.coverageEndDate = day(-10)),
  'missing-cover': ({ policy }) => (policy.coverage.coverageStartDate = null),
  'not-onboarded': ({ policy }) => (policy.coverage.isOnboarded = false),
  'waiting-period': (member, { household }) => {
    for (const { healthCoverage } of household(member))
      healthCoverage.waitingPeriod = { endDate: day(30), durationInMonths: 3 }
  },
  'child-of-almost-25': ({ policy }, { people }) => {
    const birthDate = day(10).replace(/^\d+/, (year) => String(Number(year) - 25))
    people.push(
      insured(policy, 'child', child(2105, 'Jonas Peeters', 'M', birthDate.replace('02-29', '02-28'))),
    )
  },
  'baby-covered-later': ({ policy }, { people }) =>
    people.push(insured(policy, 'child', child(2106, 'Lina Benali', 'F', day(-5)), { startDate: day(20) })),
  'partner-without-email': (member, { household }, { accounts }) => {
    const { user } = found(household(member).find(({ type }) => type === 'partner'))
    user.email = null
    const index = accounts.findIndex(({ id }) => id === user.id)
    if (index >= 0) accounts.splice(index, 1)
  },
  'flexible-benefits': ({ policy, user }) =>
    (policy.flexben = {
      flexbenChoiceLinkingNeeded: true,
      flexbenChoiceLinkingAllowed: true,
      flexbenProviderName: 'FlexPlan',
      policyPrimaryUserFirstName: user.firstName,
      primaryCoverage: chosen('base', false),
      chosenCoverages: {
        adults: [chosen('base', false), chosen('plus', true)],
        children: [chosen('base', false)],
      },
      remainingAdults: 1,
      remainingChildren: 1,
    }),
  'affiliation-delay': ({ policy }) =>
    (policy.contract.affiliationDelay = {
      thresholdMonths: 3,
      durationMonths: 6,
      newDependentCoverageStartDate: day(183),
    }),
  'blocked-quote': ({ user }, { requests }) =>
    (found(requests.find(({ userId }) => userId === user.id)).requestType = 'quote'),
  'cover-on-hold': ({ policy }) => (policy.isFlexbenCoverageOnHold = true),
}

const many = z.strictObject({ count: z.int().positive().max(10_000) })

const CARE_TYPES = ['doctor_s_honorary', 'medicines', 'lab_tests', 'paramedical_treatments_if_prescribed']

/**
 * Controls under `/local/be/members/2101`: `POST …/switches/later-cover` and the others above,
 * and `POST …/many-care-events` with `{ count }`.
 */
export const beSwitches: Area = (world) => {
  const families = world.state(beFamilies)
  const member = (userId: string) => found(families.byId(userId))

  world.local
    .post('/be/members/:userId/switches/:name', (c) => {
      found(SWITCHES[c.req.param('name')])(member(c.req.param('userId')), families, world)
      return c.json({})
    })
    .post('/be/members/:userId/many-care-events', async (c) => {
      const household = families.household(member(c.req.param('userId')))
      const { count } = await body(c, many)
      for (let index = 0; index < count; index++) {
        const { policy, profile } = found(household[index % household.length])
        families.cares.push(
          care({
            id: families.nextId(),
            policyId: policy.id,
            careType: found(CARE_TYPES[index % CARE_TYPES.length]),
            startDate: day(-41 - index),
            insuranceProfileId: profile.id,
            careActsInfo: [act(families.nextId(), 'doctor_visit', [3200, 2500, 560])],
          }),
        )
      }
      return c.json({})
    })
}
