/*
 * Keeps one list of onboardings for the company and lets an administrator read, export, invite,
 * edit and cancel in it. The list is seeded from the people of `esFamilies`, then changed in
 * place, because onboardings.ts looks up tokens in the same array. An invitation made here is
 * therefore opened and confirmed there. Each route calls `check` before it touches the list.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { isEmailValid } from '../../../src/foundation/validation'
import { employeesPage, employeesPageQuery } from '../../common/employeesPage'
import { answer, body, checked, csv, day, randomToken, refuse } from '../../http'
import type { Area, World } from '../../world'
import { esFamilies } from '../families'
import { esAdministratorCheck } from './administration'

const lang = z.enum(['es', 'en'])

/**
 * One record follows a person from invitation to enrolment, so fields nobody has filled in yet are
 * null.
 */
interface EmployeeOnboarding {
  id: number
  /** Of the mail that invited them. */
  token: string
  email: string
  payrollId: string | null
  lang: z.infer<typeof lang>
  firstName: string | null
  lastName: string | null
  enrollmentStartDate: string
  /**
   * Confirming in onboardings.ts moves it to 'enrolled', after which the record can no longer be
   * cancelled.
   */
  status: 'invited' | 'enrolled'
}

/** Its holder's token opens the onboarding, so no answer shows it. */
export function withoutToken(onboarding: EmployeeOnboarding) {
  // Copies the rest instead of deleting the key, since the stored record must keep its token for
  // the later lookup.
  const { token: _, ...shown } = onboarding
  return shown
}

/** Whom Estudio Olmo employs or has invited: `const employees = world.state(esEmployees)`. */
export function esEmployees(world: World) {
  // Ids come from the families' counter, which starts above 60000, so they can't meet the fixed
  // 6501 below.
  const { people, nextId } = world.state(esFamilies)
  const all: EmployeeOnboarding[] = []

  function add(email: string, given: Partial<EmployeeOnboarding> = {}) {
    // `given` is spread last and wins over the defaults. The default id is drawn even when one is
    // given, so that leaves a gap in the numbering.
    const onboarding: EmployeeOnboarding = {
      id: nextId(),
      token: randomToken(),
      email,
      payrollId: null,
      lang: 'es',
      firstName: null,
      lastName: null,
      enrollmentStartDate: day(30),
      status: 'invited',
      ...given,
    }
    all.push(onboarding)
    return onboarding
  }

  // Runs once, when the list is made. People who sign up later already have their record from the
  // invitation.
  for (const { user, entry, contract, capabilities } of people) {
    const { email, firstName, lastName } = user
    // Family members have an entry that isn't 'primary', and a person without an email has no key
    // to be invited or found by.
    if (!email || entry.type !== 'primary' || !capabilities.employee) continue
    if (contract.companyName === 'Estudio Olmo') add(email, { firstName, lastName, status: 'enrolled' })
  }
  // A fixed id and token let this open invitation be used without reading the mailbox.
  add('nuria.campos@example.test', { id: 6501, token: 'es-employee-1' })
  return { all, add }
}

/**
 * `email` is a plain string on purpose of the route below: a malformed address ends up in
 * `errorEmails` and doesn't refuse the whole batch.
 */
const invitations = z.strictObject({
  lang,
  start_date: z.iso.date(),
  invitations: z.array(z.strictObject({ email: z.string(), payroll_id: z.string().optional() })).max(50),
})
const payrollChange = z.strictObject({ payroll_id: z.string() })

/** Administrators list, count, export and invite the company's employees. */
export const esCompanyEmployees: Area = (world) => {
  const check = esAdministratorCheck(world)
  const { all, add } = world.state(esEmployees)

  /** The one in the path, while the company knows them. */
  const employeeOf = (c: Context) =>
    all.find(({ id }) => String(id) === c.req.param('id')) ?? refuse(404, 901, 'EMPLOYEE_NOT_FOUND')

  world.api
    .get('/companies/employees', (c) => {
      // Parsed before the check, which needs the company ids from the query.
      const asked = checked(c.req.query(), employeesPageQuery)
      check(c, asked.company_ids)
      return answer(employeesPage(all.map(withoutToken), asked))
    })
    .get('/companies/employees_count', (c) => {
      check(c, c.req.query('company_ids')?.split(','))
      return answer({ count: all.length })
    })
    .get('/companies/employees/csv', (c) => {
      check(c, c.req.query('company_ids')?.split(','))
      return csv(['email', 'payroll_id'], ...all.map(({ email, payrollId }) => [email, payrollId ?? '']))
    })
    .get('/companies/auto-enrollment-template', (c) => {
      check(c)
      return csv(['email', 'payroll_id', 'start_date'])
    })
    .get('/companies/:companyId/employees/:id', (c) => {
      check(c)
      return answer(withoutToken(employeeOf(c)))
    })
    .patch('/companies/:companyId/employees/:id', async (c) => {
      check(c)
      // Looked up before the body is read, so an unknown id gives 404 whatever was sent.
      const employee = employeeOf(c)
      employee.payrollId = (await body(c, payrollChange)).payroll_id
      return answer(withoutToken(employee))
    })
    .post('/companies/:companyId/employee_onboardings', async (c) => {
      check(c)
      const sent = await body(c, invitations)
      const result = {
        alreadyInvitedEmails: [] as string[],
        invitedEmails: [] as string[],
        errorEmails: [] as string[],
      }
      for (const { email, payroll_id: payrollId = null } of sent.invitations) {
        // Each address lands in exactly one list. Because `add` pushes at once, an address sent
        // twice in a batch is invited the first time and reported as already invited the second.
        if (!isEmailValid(email)) result.errorEmails.push(email)
        else if (all.some((one) => one.email === email)) result.alreadyInvitedEmails.push(email)
        else {
          const invited = { payrollId, lang: sent.lang, enrollmentStartDate: sent.start_date }
          const { token } = add(email, invited)
          const link = `dorererodode://employee-onboarding?token=${token}`
          // The token leaves by this mail alone; the answer lists addresses only.
          world.mailbox.push({ to: email, subject: 'Tu empresa te invita a Kivo', link, country: 'es' })
          result.invitedEmails.push(email)
        }
      }
      return answer(result)
    })
    .patch('/employee_onboardings/cancel/:id', (c) => {
      check(c)
      const employee = employeeOf(c)
      if (employee.status !== 'invited') refuse(409, 409, 'ALREADY_ENROLLED')
      // Removed in place, as onboardings.ts holds the same array. No await lies between the lookup
      // and this line, so the index is still right.
      all.splice(all.indexOf(employee), 1)
      return answer({ id: employee.id })
    })
}
