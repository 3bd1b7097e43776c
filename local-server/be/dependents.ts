/*
 * Lets the primary member of a policy add, invite, remove and link dependents. `admit` checks
 * newcomers and builds their records without storing them; `join` then adds them to the families
 * and enrols them at the clinic. Routes that add people do all their checks before `join`, so a
 * refusal leaves the family as it was. The coverage upgrade comes after it, because it has to
 * reach the new member too.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { openAccount } from '../common/signIn'
import { answer, body, day, found, refuse } from '../http'
import { forbidden, type Area } from '../world'
import { enrolAtClinic } from './clinic'
import { beFamilies, toDependent } from './families'
import { isEmailTaken, upgradeFamily } from './profile'
import type { Insured } from './records'
import { insured } from './samplePeople'

const name = z.string().trim().min(1)
const person = z.strictObject({
  type: z.enum(['partner', 'child']),
  gender: z.enum(['F', 'M']),
  first_name: name,
  last_name: name,
  birth_date: z.iso.date(),
})
type NewPerson = z.infer<typeof person>

const addition = person.extend({
  dependent_user_id: z.int().optional(),
  coverage_module_name: z.string().optional(),
})
const invitation = z.strictObject({ dependent_id: z.int(), invite_email: z.email() })
const removal = z.strictObject({ dependent_user_id: z.int() })
/**
 * A person is a strict object, so an entry with `user_id` can't match it and falls to the second
 * shape. That makes the presence of `user_id` a reliable test for someone already insured.
 */
const linking = z.strictObject({
  coverages: z.array(
    z.strictObject({
      coverage_module_name: z.string(),
      category: z.enum(['adult', 'child']),
      dependent: z.union([person, z.object({ user_id: z.int() })]),
    }),
  ),
})

const subjects: Record<string, string> = {
  nl: 'Maak je Kivo-account aan',
  fr: 'Créez votre compte Kivo',
  en: 'Create your Kivo account',
}

/**
 * Adds 18 to the year and compares as text. Born 2008-03-10 gives 2026-03-10, adult from that day
 * on. Born 2008-02-29 gives 2026-02-29, which isn't a real date but sorts before 2026-03-01, so
 * that person is adult from 1 March.
 */
const isAdult = (birthDate: string) => birthDate.replace(/^\d+/, (year) => String(Number(year) + 18)) <= day()

/** Who joins and leaves a Belgian policy. Only its primary member decides that. */
export const beDependents: Area = (world) => {
  const families = world.state(beFamilies)

  function primary(c: Context) {
    const member = families.self(c)
    return member.type === 'primary' ? member : forbidden()
  }

  /** Refuses all of them if one can't join. */
  function admit(member: Insured, newcomers: NewPerson[]) {
    const admitted: Insured[] = []
    for (const {
      type,
      gender,
      first_name: firstName,
      last_name: lastName,
      birth_date: birthDate,
    } of newcomers) {
      // Includes those admitted earlier in the same request, so two partners or the same child
      // twice are refused as well.
      const family = [...families.household(member), ...admitted]
      if (birthDate > day() || (type === 'partner' && !isAdult(birthDate)))
        refuse(400, 400, 'INVALID_BIRTH_DATE')
      // The last name plays no part: the same first name and birth date in one family count as the
      // same person.
      if (family.some(({ user }) => user.firstName === firstName && user.birthDate === birthDate))
        refuse(409, 409, 'ALREADY_INSURED')
      if (type === 'partner' && family.some((other) => other.type === type)) refuse(409, 409, 'HAS_PARTNER')

      const user = { id: families.nextId(), firstName, lastName, gender, birthDate, email: null }
      const { contract, coverage } = member.policy
      const wanted = contract.affiliationDelay?.newDependentCoverageStartDate ?? day()
      const familyStart = coverage.coverageStartDate ?? wanted
      // Coverage can't begin before the family's own. With a family start of 2025-09-01 and a
      // wanted date of 2025-07-10, it begins on 2025-09-01. Without an affiliation delay, the
      // wanted date is today.
      const startDate = familyStart > wanted ? familyStart : wanted
      admitted.push(insured(member.policy, type, user, { startDate }))
    }
    return admitted
  }

  function join(newcomers: Insured[]) {
    families.people.push(...newcomers)
    enrolAtClinic(world, newcomers)
  }

  world.api
    .post('/users/:userId/dependents', async (c) => {
      const member = primary(c)
      const { dependent_user_id: knownId, coverage_module_name: upgrade, ...fields } = await body(c, addition)
      // Everybody whom this server knows in a family is on its policy.
      if (knownId && families.familyUser(c, knownId)) refuse(409, 409, 'ALREADY_INSURED')
      const added = found(admit(member, [fields])[0])
      const { contract } = member.policy
      // Looked up before `join`, so an unknown module name refuses the request while the family is
      // still unchanged.
      const wider = upgrade && found(contract.additionalCoverageModules.find((one) => one.name === upgrade))

      join([added])
      const chosen = wider || contract.dependentCoverageModule
      // The household is read again after `join`, so the upgrade includes the newcomer. Without a
      // module asked for, the contract's module for dependents applies, if it has one.
      if (chosen) upgradeFamily(families.household(member), chosen)
      return answer(toDependent(added), 201)
    })
    .post('/users/:userId/invite_dependent', async (c) => {
      const member = primary(c)
      const { dependent_id: id, invite_email: email } = await body(c, invitation)
      const invited = families.familyUser(c, id)
      // A partner can be invited once: the address stored below makes a second invitation fail
      // here.
      if (invited.type !== 'partner' || invited.user.email) refuse(409, 409, 'CANNOT_BE_INVITED')
      if (isEmailTaken(world, email, invited)) refuse(400, 208, 'EMAIL_ALREADY_TAKEN')
      const to = email.toLowerCase()
      invited.user.email = to
      const { firstName, lastName } = invited.user
      const link = openAccount(world, { id, country: 'be', firstName, lastName, email: to })
      // Written in the language of the primary member who invites, with Dutch when none is set.
      world.mailbox.push({ to, subject: found(subjects[member.user.lang ?? 'nl']), link, country: 'be' })
      return answer({})
    })
    .post('/users/:userId/remove_dependent', async (c) => {
      const member = primary(c)
      const leaving = families.familyUser(c, (await body(c, removal)).dependent_user_id)
      // The primary member holds the policy and can't be removed from it.
      if (leaving === member) forbidden()
      families.people.splice(families.people.indexOf(leaving), 1)
      return answer({})
    })
    .post('/users/:userId/flexben/link_dependents', async (c) => {
      const member = primary(c)
      const plan = found(member.policy.flexben)
      const { coverages } = await body(c, linking)
      if (!plan.flexbenChoiceLinkingNeeded) refuse(409, 409, 'ALREADY_LINKED')

      const { adults, children } = plan.chosenCoverages
      // The primary member's own coverage counts as one of the adults. A plan with modules A for
      // the member, B for another adult and C for a child gives `adult A`, `adult B` and `child
      // C`.
      const wanted = [
        ...[plan.primaryCoverage, ...adults].map((one) => `adult ${one.coverageModuleName}`),
        ...children.map((one) => `child ${one.coverageModuleName}`),
      ]
      const given = coverages.map((one) => `${one.category} ${one.coverage_module_name}`)
      // Sorting both lists makes the order irrelevant but keeps the number: two children on the
      // same module must be given twice.
      if (given.sort().join() !== wanted.sort().join()) refuse(400, 400, 'NOT_THE_CHOSEN_COVERAGES')

      const people = coverages.map(({ dependent }) => dependent)
      const known = people.flatMap((one) => ('user_id' in one ? families.familyUser(c, one.user_id) : []))
      // Two entries for one person yield the same object twice, so the set comes out smaller than
      // the list.
      if (new Set(known).size < known.length) refuse(400, 400, 'LINKED_TWICE')
      join(
        admit(
          member,
          people.flatMap((one) => ('user_id' in one ? [] : one)),
        ),
      )
      // Clears the flag last, so a refused attempt can be repeated, while a second linking after
      // success gets 409.
      Object.assign(plan, { flexbenChoiceLinkingNeeded: false, remainingAdults: 0, remainingChildren: 0 })
      return answer({})
    })
}
