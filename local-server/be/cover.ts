/*
 * Answers what a family member is covered for, from when, and under which contract. The dates come
 * from `coverageOf`, which adapts the policy's coverage to one person; `isCovered` applies the
 * same dates for other code. The routes read the families' state and change nothing.
 */
import { answer } from '../http'
import type { Area } from '../world'
import { beFamilies } from './families'
import type { Insured } from './records'

/** Whoever joins a policy later is covered from then on. */
function coverageOf({ policy: { coverage }, startDate }: Insured) {
  // The later date wins: on a policy from 2024-01-01, someone who joined on 2024-06-15 is covered
  // from 2024-06-15. A policy without a start date gives null, whatever the person's own date.
  const { coverageStartDate: policyStart } = coverage
  return { ...coverage, coverageStartDate: policyStart && startDate > policyStart ? startDate : policyStart }
}

export function isCovered(person: Insured, date: string) {
  const { coverageStartDate: start, coverageEndDate: end } = coverageOf(person)
  // ISO dates sort as text, so plain comparison works. Both ends count as covered, a missing end
  // leaves the coverage open, and a missing start means not covered.
  return !!start && start <= date && date <= (end ?? date)
}

/** When a Belgian family is covered, for what, and on which contract. */
export const beCover: Area = (world) => {
  const families = world.state(beFamilies)

  world.api
    .get('/users/:userId/current_or_last_coverage', (c) =>
      answer({ ...coverageOf(families.self(c)), healthPlanBundlePrefix: 'G_2' }),
    )
    .get('/users/:userId/coverage_history', (c) => answer([coverageOf(families.self(c))]))
    .get('/users/:userId/current_or_last_health_coverage', (c) =>
      answer(families.familyUser(c).healthCoverage),
    )
    .get('/users/:userId/dependents/coverage_modules', (c) => {
      const { dependentCoverageModule, additionalCoverageModules } = families.self(c).policy.contract
      return answer([dependentCoverageModule, ...additionalCoverageModules])
    })
    .get('/users/:userId/coverage', (c) =>
      answer({ coverageStartDate: coverageOf(families.self(c)).coverageStartDate }),
    )
    .get('/users/:userId/selectable_hospitalization_declarations', (c) => {
      const { profile } = families.familyUser(c)
      // Narrowed to the hospital stays of the person in the path that are already accepted as
      // covered.
      const stays = families
        .allMine(c, families.declarations)
        .filter(({ insuranceProfileId, status }) => insuranceProfileId === profile.id && status === 'covered')
      return answer(stays.map(({ id, type, plannedAt }) => ({ id, type, plannedAt })))
    })
    .get('/users/:userId/health_coverage', (c) => answer(families.familyUser(c).healthCoverage))
    .get('/users/:userId/contract_info', (c) => answer(families.self(c).policy.contract))
    .get('/users/:userId/limits', (c) =>
      answer(
        Object.fromEntries(families.seenBy(families.self(c)).map(({ user, limits }) => [user.id, limits])),
      ),
    )
    .get('/users/:userId/flexben_info', (c) =>
      answer({ isFlexbenCoverageOnHold: families.familyUser(c).policy.isFlexbenCoverageOnHold }),
    )
    .get('/users/:userId/flexben_status', (c) => {
      // Without a flexben plan, the policy's empty value is answered as it is. The linking flag
      // follows the member's type, as `link_dependents` accepts just the primary member.
      const { type, policy } = families.self(c)
      return answer(policy.flexben && { ...policy.flexben, flexbenChoiceLinkingAllowed: type === 'primary' })
    })
}
