/*
 * Takes an invited employee from the mailed token to an insured person with an account. The
 * invitations are the employments in `beEmployees`, the same objects that administrators see, so a
 * change made here shows in their lists at once. The order is: fill in the names, sign up, then
 * confirm. Signing up creates the policy, the insured person and the account; confirming marks the
 * coverage as onboarded and the employment as enrolled.
 */
import { z } from 'zod'
import { openedOf } from '../../common/onboardings'
import { prehashed } from '../../common/signIn'
import { answer, body, found, refuse } from '../../http'
import type { Area } from '../../world'
import { beFamilies } from '../families'
import { isEmailTaken } from '../profile'
import { insured, policy } from '../samplePeople'
import { STUDIO_SCHELDE } from './administration'
import { beEmployees, toEmployee } from './employees'

const token = z.string()
const name = z.string().trim().min(1)

const change = z.strictObject({
  token,
  first_name: name.optional(),
  last_name: name.optional(),
  birth_date: z.iso.date().optional(),
})
const onboardingAsked = z.strictObject({ token, onboarding_id: z.int() })
/**
 * Extending a strict object keeps it strict, so an email without a password fits neither this
 * shape nor the shorter one.
 */
const newAccount = onboardingAsked.extend({ email: z.email().toLowerCase(), prehashed_password: prehashed })

/** Whoever holds an invitation from Studio Schelde signs up on web pages. */
export const beEmployeeOnboardings: Area = (world) => {
  const employees = world.state(beEmployees)
  const families = world.state(beFamilies)
  type Employment = (typeof employees.all)[number]

  const opened = openedOf(employees.all)

  /** An invitation serves once. */
  function unused(sent: z.infer<typeof onboardingAsked>) {
    // The status changes at confirmation, not at signup, so an employee who has just signed up
    // still passes here to confirm.
    const onboarding = opened(sent.token, sent.onboarding_id)
    return onboarding.status === 'invited' ? onboarding : refuse(409, 409, 'ALREADY_ENROLLED')
  }

  // Missing names are refused before anyone is added to the families. The returned person becomes
  // the account, so the account and the insured person share one id; confirming relies on that to
  // find the policy.
  function insure({ firstName, lastName, birthDate, email, startDate }: Employment) {
    const own = policy(families.nextId(), STUDIO_SCHELDE.displayName, '', '', '')
    // The employment's start date becomes the start of coverage. `isOnboarded` stays false until
    // the employee confirms.
    Object.assign(own.coverage, { coverageStartDate: startDate, isOnboarded: false })
    const person = {
      id: families.nextId(),
      firstName: firstName ?? refuse(409, 409, 'NAME_MISSING'),
      lastName: lastName ?? refuse(409, 409, 'NAME_MISSING'),
      email,
    }
    families.people.push(insured(own, 'primary', { ...person, birthDate, gender: null }, { startDate }))
    return person
  }

  world.api
    .get('/employee_onboardings', (c) => answer(toEmployee(opened(c.req.query('token')))))
    .get('/employee_onboardings/:id{\\d+}', (c) =>
      answer(toEmployee(opened(c.req.query('token'), c.req.param('id')))),
    )
    .patch('/employee_onboardings/:id{\\d+}', async (c) => {
      const sent = await body(c, change)
      const onboarding = opened(sent.token, c.req.param('id'))
      // A field that isn't sent keeps its value, so the details can be filled in over several
      // requests.
      onboarding.firstName = sent.first_name ?? onboarding.firstName
      onboarding.lastName = sent.last_name ?? onboarding.lastName
      onboarding.birthDate = sent.birth_date ?? onboarding.birthDate
      return answer(toEmployee(onboarding))
    })
    .post('/employee_onboardings/:id{\\d+}/update_email_lang', async (c) => {
      const sent = await body(c, z.strictObject({ token, lang: z.enum(['nl', 'fr', 'en']) }))
      const onboarding = opened(sent.token, c.req.param('id'))
      onboarding.lang = sent.lang
      return answer(toEmployee(onboarding))
    })
    .post('/employee_onboardings/signup', async (c) => {
      const sent = await body(c, z.union([newAccount, onboardingAsked]))
      const onboarding = unused(sent)
      // Looked up by the address on the invitation, before a new account replaces that address
      // below.
      const holder = world.accountOf(onboarding.email)
      // Without an email in the body, the employee signs in with the account already held under
      // the invited address.
      if (!('email' in sent)) return world.signIn(c, holder ?? refuse(409, 409, 'NO_ACCOUNT'))

      if (isEmailTaken(world, sent.email)) refuse(400, 208, 'EMAIL_ALREADY_TAKEN')
      // Works on a copy with the new address, so a refusal over missing names leaves the
      // invitation's own address unchanged.
      const person = insure({ ...onboarding, email: sent.email })
      // Confirming finds the account through this address. If it kept the invited one, someone who
      // signed up under another address would get `NO_ACCOUNT`.
      onboarding.email = sent.email
      const account = { ...person, country: 'be' as const, prehashedPassword: sent.prehashed_password }
      world.accounts.push(account)
      return world.signIn(c, account)
    })
    .post('/employee_onboardings/confirm', async (c) => {
      const sent = await body(c, onboardingAsked)
      const onboarding = unused(sent)
      const holder = world.accountOf(onboarding.email) ?? refuse(409, 409, 'NO_ACCOUNT')
      // Comes before the status change: if no insured person is found, the invitation stays open.
      found(families.byId(holder.id)).policy.coverage.isOnboarded = true
      onboarding.status = 'enrolled'
      return answer({})
    })
}
