/*
 * Keeps the list of the company's employments and the routes by which administrators manage it.
 * `beEmployees` builds the list from the insured families and hands out `add` and `sendMail` with
 * it; the employee's own onboarding routes work on the same array. An employment starts as an
 * invitation, becomes enrolled when the employee confirms, and is ended or withdrawn by an
 * administrator. The routes check the administrator first, and answer employments through
 * `toEmployee`, without their tokens.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { employeesPage, employeesPageQuery } from '../../common/employeesPage'
import { answer, body, checked, day, found, randomToken, refuse } from '../../http'
import type { Area, World } from '../../world'
import { beFamilies } from '../families'
import { beAdministratorCheck, STUDIO_SCHELDE } from './administration'

const lang = z.enum(['nl', 'fr', 'en'])

interface Employment {
  /** Also that of the onboarding with which it begins. */
  id: number
  /** Of the mail that invited them. */
  token: string
  /**
   * Where the invitation is mailed, and how a repeated invitation is recognised. Signing up with
   * another address replaces it.
   */
  email: string
  payrollId: string | null
  lang: z.infer<typeof lang>
  /**
   * Null until the invitee fills it in. Signing up with a new account is refused while either name
   * is missing.
   */
  firstName: string | null
  lastName: string | null
  birthDate: string | null
  /**
   * Becomes the start of coverage when the invitee signs up with a new account.
   */
  startDate: string
  /**
   * A withdrawn invitation has no status of its own: it is removed from the list.
   */
  status: 'invited' | 'enrolled' | 'ended'
}

/** Whom Studio Schelde employs or has invited: `const employees = world.state(beEmployees)`. */
export function beEmployees(world: World) {
  const { people, nextId } = world.state(beFamilies)
  // Change this array in place. The onboarding routes hold on to it, so a replacement would go
  // unseen there.
  const all: Employment[] = []

  // What is given overrides the defaults, even the id and the token. A key given as undefined
  // would override too, so leave it out or pass null.
  function add(email: string, given: Partial<Employment> = {}) {
    const employment: Employment = {
      id: nextId(),
      token: randomToken(),
      email,
      payrollId: null,
      lang: 'nl',
      firstName: null,
      lastName: null,
      birthDate: null,
      startDate: day(30),
      status: 'invited',
      ...given,
    }
    all.push(employment)
    return employment
  }

  function sendMail({ email, token }: Employment) {
    // The token in the link is what opens the onboarding, so mailing again repeats the same link.
    const link = `zadizizavedi://employee-onboarding?token=${token}`
    world.mailbox.push({ to: email, subject: 'Je werkgever nodigt je uit bij Kivo', link, country: 'be' })
  }

  for (const { user, type, policy, startDate } of people) {
    const { email, firstName, lastName, birthDate } = user
    // Partners and children share the policy but aren't employees, so just primary members with an
    // email are taken over, as already enrolled.
    if (email && type === 'primary' && policy.contract.companyName === STUDIO_SCHELDE.displayName)
      add(email, { firstName, lastName, birthDate, startDate, status: 'enrolled' })
  }
  add('sofie.mertens@example.test', { id: 2501, token: 'be-employee-1' })
  return { all, add, sendMail }
}

/** Its holder's token opens the onboarding, so no answer shows it. */
export function toEmployee({ id, ...employment }: Employment) {
  const { token: _, ...shown } = employment
  // The same number goes out under three names: employment 2501 has `id`, `employmentId` and
  // `employeeOnboardingId` 2501.
  return { id, employmentId: id, employeeOnboardingId: id, ...shown }
}

const payrollId = z.string().min(1)
const invitations = z.strictObject({
  health_contract_id: z.int(),
  invitations: z.array(z.strictObject({ email: z.email(), payroll_id: payrollId.optional() })),
  lang,
  start_date: z.iso.date(),
})
const payrollChange = z.strictObject({ payroll_id: payrollId })
const addressChange = z.strictObject({ invite_email: z.email(), lang })
const withdrawal = z.strictObject({ employee_onboarding_id: z.int() })
const departure = z.strictObject({ employment_id: z.int(), end_date: z.iso.date() })
const addresses = z.strictObject({ invite_emails: z.array(z.email()).min(1) })
/**
 * Routes that need no input still expect an empty object and refuse any field.
 */
const nothing = z.strictObject({})

/** Administrators list a company's employees, invite them and end their employment. */
export const beCompanyEmployees: Area = (world) => {
  const check = beAdministratorCheck(world)
  const families = world.state(beFamilies)
  const { all, add, sendMail } = world.state(beEmployees)

  /** The one in the path, unless another is asked for. */
  const employeeOf = (c: Context, asked: string | number | undefined = c.req.param('id')) =>
    all.find(({ id }) => String(id) === String(asked)) ?? refuse(404, 901, 'EMPLOYEE_NOT_FOUND')

  // Guards resending, changing and withdrawing: once the employee has enrolled or left, these are
  // refused with 409.
  function invitedOf(c: Context, id?: number) {
    const employee = employeeOf(c, id)
    return employee.status === 'invited' ? employee : refuse(409, 409, 'ALREADY_ENROLLED')
  }

  world.api
    .get('/companies/employees', (c) => {
      // The query is parsed before the check because the companies to check are named in it.
      const asked = checked(c.req.query(), employeesPageQuery)
      check(c, asked.company_ids)
      return answer(employeesPage(all.map(toEmployee), asked))
    })
    .get('/companies/:companyId/employees/:id', (c) => {
      check(c)
      return answer(toEmployee(employeeOf(c)))
    })
    .patch('/companies/:companyId/employees/:id', async (c) => {
      check(c)
      const employee = employeeOf(c)
      employee.payrollId = (await body(c, payrollChange)).payroll_id
      return answer(toEmployee(employee))
    })
    .get('/companies/:companyId/employees/:insuredId/contract_info', (c) => {
      check(c)
      // The path holds the id of an insured person here, not that of an employment.
      const { policy } = found(families.byId(c.req.param('insuredId')))
      // For a contract with another company, `found` receives false instead of the contract.
      return answer(found(policy.contract.companyName === STUDIO_SCHELDE.displayName && policy.contract))
    })
    .post('/companies/:companyId/terminate_employment', async (c) => {
      check(c)
      const sent = await body(c, departure)
      // The employment stays in the list, so its address still counts as already invited.
      employeeOf(c, sent.employment_id).status = 'ended'
      return answer({ id: sent.employment_id })
    })
    .post('/companies/:companyId/check_employee_onboardings', async (c) => {
      check(c)
      const { invite_emails: emails } = await body(c, addresses)
      return answer({ alreadyInvited: emails.filter((email) => all.some((one) => one.email === email)) })
    })
    .post('/companies/:companyId/employee_onboardings', async (c) => {
      check(c)
      const sent = await body(c, invitations)
      // Checked for the whole batch before anything is added: if one of three addresses is known,
      // none of the three is invited.
      if (sent.invitations.some(({ email }) => all.some((one) => one.email === email)))
        refuse(409, 409, 'ALREADY_INVITED')
      const given = { lang: sent.lang, startDate: sent.start_date }
      // A missing payroll id has to become null here, or `add` would replace its own default with
      // undefined.
      const invited = sent.invitations.map(({ email, payroll_id: payrollId = null }) =>
        add(email, { ...given, payrollId }),
      )
      invited.forEach(sendMail)
      return answer(invited.map(toEmployee))
    })
    .post('/companies/:companyId/employee_onboardings/resend_email_invites', async (c) => {
      check(c)
      await body(c, nothing)
      // Employees who have enrolled or left get no second mail.
      all.filter(({ status }) => status === 'invited').forEach(sendMail)
      return answer({})
    })
    .post('/companies/:companyId/employee_onboardings/:id/resend_email_invite', async (c) => {
      check(c)
      await body(c, nothing)
      sendMail(invitedOf(c))
      return answer({})
    })
    .patch('/companies/:companyId/employee_onboardings/:id', async (c) => {
      check(c)
      const employee = invitedOf(c)
      // Both shapes are strict, so a request changes either the payroll id or the address with its
      // language, not both at once.
      const sent = await body(c, z.union([payrollChange, addressChange]))
      if ('payroll_id' in sent) employee.payrollId = sent.payroll_id
      else Object.assign(employee, { email: sent.invite_email, lang: sent.lang })
      return answer(toEmployee(employee))
    })
    .post('/companies/:companyId/terminate_invitation', async (c) => {
      check(c)
      const invited = invitedOf(c, (await body(c, withdrawal)).employee_onboarding_id)
      // Once removed, the token no longer has an entry to open, and the same address can be
      // invited again.
      all.splice(all.indexOf(invited), 1)
      return answer({ id: invited.id })
    })
}
