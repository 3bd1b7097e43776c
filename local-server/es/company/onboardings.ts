/*
 * Lets people without an account sign up, with the invitation's token in place of a session. An
 * employee opens the invitation, may correct names and language, creates an account together with
 * an insured person, and then confirms. Confirming needs that account and person to exist already.
 * Administrators and partners only get an account. The invitations are those of `esEmployees`, the
 * people those of `esFamilies`.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { openedOf } from '../../common/onboardings'
import { prehashed } from '../../common/signIn'
import { answer, body, found, refuse } from '../../http'
import { plainRoutes } from '../../plainRoutes'
import type { Area } from '../../world'
import { esFamilies } from '../families'
import { insured } from '../samplePeople'
import { esEmployees, withoutToken } from './employees'

/**
 * Trimmed before the length is measured, so a name of spaces alone is refused.
 */
const words = z.string().trim().min(1)
const token = words
const lang = z.enum(['es', 'en'])
const names = { first_name: words, last_name: words }
const newAccount = z.strictObject({ ...names, prehashed_password: prehashed })

const emailAsked = z.strictObject({ email: z.email(), active: z.boolean() })
const confirmation = z.strictObject({ onboarding_id: z.int(), token })

/** Whoever holds an invitation signs up on web pages: an employee, a company's first administrator, a partner. */
export const esOnboardings: Area = (world) => {
  const employees = world.state(esEmployees)
  const families = world.state(esFamilies)

  // Takes the live array that employees.ts pushes to and splices, not a copy.
  const opened = openedOf(employees.all)

  // `refuse` ends the request by throwing, so callers need not look at the result.
  const refuseIfTaken = (email: string) => world.accountOf(email) && refuse(409, 208, 'EMAIL_ALREADY_TAKEN')

  // The id is drawn only when none is passed. An employee's account must get the id of their
  // insured person, because confirming finds the person by the account's id.
  function openAccount(c: Context, email: string, sent: z.infer<typeof newAccount>, id = families.nextId()) {
    const person = { id, email, firstName: sent.first_name, lastName: sent.last_name }
    // Inside this function the name hides the outer `opened`, which looks up invitations.
    const opened = { ...person, country: 'es' as const, prehashedPassword: sent.prehashed_password }
    world.accounts.push(opened)
    return world.signIn(c, opened)
  }

  world.api
    .get('/employee_onboardings', (c) => answer(withoutToken(opened(c.req.query('token')))))
    .patch('/employee_onboardings/:id{\\d+}', async (c) => {
      // With `partial` every key may be missing, the token too, which then reaches `opened` as
      // undefined.
      const sent = await body(c, z.strictObject({ token, ...names }).partial())
      const onboarding = opened(sent.token, c.req.param('id'))
      // A name that isn't sent keeps its value: sending only `first_name` leaves `lastName` alone.
      onboarding.firstName = sent.first_name ?? onboarding.firstName
      onboarding.lastName = sent.last_name ?? onboarding.lastName
      return answer(withoutToken(onboarding))
    })
    .post('/employee_onboardings/:id{\\d+}/update_email_lang', async (c) => {
      const sent = await body(c, z.strictObject({ token, lang }))
      const onboarding = opened(sent.token, c.req.param('id'))
      onboarding.lang = sent.lang
      return answer(withoutToken(onboarding))
    })
    .post('/employee_onboardings/users', async (c) => {
      const sent = await body(c, newAccount.extend({ token }))
      // The address comes from the invitation. The strict schema has no `email`, so a body can't
      // choose another.
      const { email } = opened(sent.token)
      // Stands before the first change, so a refusal leaves no person without an account.
      refuseIfTaken(email)
      // The new employee takes over the contract of the first person found at the company, and
      // without one the request is refused.
      const colleague = found(families.people.find(({ contract }) => contract.companyName === 'Estudio Olmo'))
      const person = { id: families.nextId(), firstName: sent.first_name, lastName: sent.last_name, email }
      // `household` compares homes by identity, so a new home object makes this person a family of
      // one. The entry draws its own id, different from the user's.
      const added = insured(
        { ...person, gender: null, birthDate: null },
        {
          home: { address: { street: '', postalCode: '', city: '' } },
          entry: { id: families.nextId(), type: 'primary' },
          contract: colleague.contract,
        },
      )
      // Stays false until the confirmation, and while it is false members.ts agrees to resend the
      // invitation mail.
      added.capabilities.hasOnboarded = false
      families.people.push(added)
      return openAccount(c, email, sent, person.id)
    })
    .post('/company_onboardings/admins', async (c) => {
      const sent = await body(c, newAccount.extend({ email: z.email().toLowerCase() }))
      refuseIfTaken(sent.email)
      return openAccount(c, sent.email, sent)
    })
    .post('/partner_onboardings', async (c) => {
      const sent = await body(c, newAccount.extend({ token }))
      const email = `${sent.token}@example.test`
      refuseIfTaken(email)
      return openAccount(c, email, sent)
    })
    .post('/employee_onboardings/confirm', async (c) => {
      const sent = await body(c, confirmation)
      const onboarding = opened(sent.token, sent.onboarding_id)
      // Both lookups come before the status changes, so an invitation without an account, or whose
      // account has no insured person, stays 'invited'.
      const holder = world.accountOf(onboarding.email) ?? refuse(409, 409, 'NO_ACCOUNT')
      found(families.byId(holder.id)).capabilities.hasOnboarded = true
      onboarding.status = 'enrolled'
      return world.signIn(c, holder, { enrollment: { start_date: onboarding.enrollmentStartDate } })
    })
    .post('/users/check_email_does_not_exist', async (c) => {
      const { email } = await body(c, emailAsked)
      refuseIfTaken(email)
      return c.json({})
    })

  // The check does nothing, since these pages are read before anyone has signed in.
  plainRoutes(world.api, () => {}, {
    'GET /employee_onboardings/:id/products': {},
    'GET /company_onboardings/:id/products': {},
    'POST /company_onboardings/update_email_lang': z.strictObject({ lang }),
    'GET /partner_onboardings': {},
    'POST /partner_onboardings/phone': z.strictObject({ token, phone: words }),
  })
}
